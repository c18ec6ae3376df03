import { Fragment, type RefObject } from 'react';

import { useLocalization } from '@/core/localization';
import type { Recipient } from '@/data/distributions';
import { CloseButton, Divider } from '@/shared/components';
import { formatMoney } from '@/shared/format';
import { BottomModalV2, Link, Text, View, type BottomModalV2Ref } from '@qirv-uikit';

interface RecipientsListModalProps {
  ref: RefObject<BottomModalV2Ref | null>;
  recipients: readonly Recipient[];
  onEdit: () => void;
}

/** The recipients and their amounts. */
export function RecipientsListModal({ ref, recipients, onEdit }: RecipientsListModalProps) {
  const { i18n } = useLocalization();
  const title = i18n.t('sharedDistribution.balanceSharingSummary.recipientListText');
  return (
    <BottomModalV2 ref={ref} accessibilityLabel={title}>
      <View gap="spacing150">
        <CloseButton onPressClose={() => ref.current?.dismiss()} />
        <View
          flexDirection="row"
          flexWrap="wrap"
          alignItems="center"
          justifyContent="space-between"
          columnGap="spacing150"
        >
          <Text role="heading" variant="headingXS">
            {title}
          </Text>
          <Link
            text={i18n.t('sharedDistribution.balanceSharingSummary.updateModalText')}
            onPress={onEdit}
          />
        </View>
        {recipients.map(({ firstName, lastName, mail, sharedAmount }, index) => (
          <Fragment key={mail}>
            {index > 0 && <Divider />}
            <View flexDirection="row" alignItems="center" gap="spacing150">
              <View flex={1}>
                <Text variant="bodyM1">
                  {firstName} {lastName}
                </Text>
                <Text variant="bodyS1" color="grey700">
                  {mail}
                </Text>
              </View>
              <Text variant="bodyM1">{formatMoney(sharedAmount)}</Text>
            </View>
          </Fragment>
        ))}
      </View>
    </BottomModalV2>
  );
}
