import { View } from 'react-native';

import { useLocalization, useTranslationApi } from '@/core/localization';
import { Divider } from '@/shared/components';
import { DisplayInputText } from '@qirv-uikit';

import { EditableHeading } from '../EditableHeading';
import type { CardOwner, Ticket } from './holders';
import { NominativeForm } from './NominativeForm';

interface NominativeDetailProps {
  shopName: string;
  ticket: Ticket;
  /** Undefined until saved. */
  owner: CardOwner | undefined;
  isEditMode: boolean;
  onSubmit: (owner: CardOwner) => void;
  onEdit: () => void;
}

/** One ticket and its holder, as a form until it is saved. */
export function NominativeDetail({
  shopName,
  ticket,
  owner,
  isEditMode,
  onSubmit,
  onEdit,
}: NominativeDetailProps) {
  const { i18n } = useLocalization();
  const translate = useTranslationApi();
  const title = translate(ticket.labelStock.label.titles)?.text ?? '';
  const isReadOnly = owner && !isEditMode;
  return (
    <View testID="tivra-ticket-holder" style={{ gap: 12, marginTop: 16 }}>
      <EditableHeading lines={[`${shopName} :`, title]} onEdit={isReadOnly ? onEdit : undefined} />
      <Divider />
      {isReadOnly ? (
        (['civility', 'firstName', 'lastName'] as const).map((name) => (
          <DisplayInputText
            key={name}
            labelText={i18n.t(`common.form.${name}`)}
            inputText={owner[name]}
          />
        ))
      ) : (
        <NominativeForm formData={owner} onSubmit={onSubmit} />
      )}
    </View>
  );
}
