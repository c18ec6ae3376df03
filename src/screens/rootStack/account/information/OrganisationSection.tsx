import { Divider } from '@/shared/components';
import { getRowKeys } from '@/shared/getRowKeys';
import { Text, View } from '@qirv-uikit';

import type { AdditionalDataItem, OrganisationAdditionalData } from './additionalData';
import { AdditionalDataDisplayFiled } from './AdditionalDataDisplayFiled';

interface OrganisationSectionProps {
  organisation: OrganisationAdditionalData;
  /** Shows the employer's name, needed when there are several. */
  hasHeading: boolean;
  onEdit: (item: AdditionalDataItem) => void;
  onShowReason: (item: AdditionalDataItem) => void;
}

/** All questions from one employer. */
export function OrganisationSection({
  organisation,
  hasHeading,
  onEdit,
  onShowReason,
}: OrganisationSectionProps) {
  const { additionalDatas, organisationName } = organisation;
  const keys = getRowKeys(additionalDatas, ({ id }) => id);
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
          onPressRefusalReason={() => onShowReason(item)}
        />
      ))}
    </View>
  );
}
