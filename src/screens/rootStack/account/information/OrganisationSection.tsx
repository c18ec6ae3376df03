import { Divider } from '@/shared/components';
import { keysOf } from '@/shared/keysOf';
import { Text, View } from '@qirv-uikit';

import type { AdditionalDataItem, OrganisationAdditionalData } from './additionalData';
import { AdditionalDataDisplayFiled } from './AdditionalDataDisplayFiled';

interface OrganisationSectionProps {
  organisation: OrganisationAdditionalData;
  /** Tells who asks, where several do. */
  hasHeading: boolean;
  onEdit: (item: AdditionalDataItem) => void;
  onAskReason: (item: AdditionalDataItem) => void;
}

/** Everything that one employer asks for. */
export function OrganisationSection({
  organisation,
  hasHeading,
  onEdit,
  onAskReason,
}: OrganisationSectionProps) {
  const { additionalDatas, organisationName } = organisation;
  const keys = keysOf(additionalDatas, ({ id }) => id);
  if (additionalDatas.length === 0) return null;
  return (
    <View gap="spacing200">
      {hasHeading && (
        <View marginTop="spacing100">
          <Text role="heading" variant="bodyM1" weight="medium">
            {organisationName}
          </Text>
          <Divider />
        </View>
      )}
      {additionalDatas.map((item, index) => (
        <AdditionalDataDisplayFiled
          key={keys[index]}
          adData={item}
          onPressEdit={() => onEdit(item)}
          onPressRefusalReason={() => onAskReason(item)}
        />
      ))}
    </View>
  );
}
