import { Pressable, StyleSheet, View } from 'react-native';

import { useLocalization } from '@/core/localization';
import type { ShippingAddress } from '@/data/address';
import { formatFoodAddress } from '@/shared/format';
import { Icon, OptionCard, pencilIcon } from '@qirv-uikit';

interface FoodAddressCardProps {
  address: ShippingAddress;
  isSelected: boolean;
  onSelect: () => void;
  /** Only for the user's own address. */
  onEdit?: () => void;
}

/** A delivery address to choose. */
export function FoodAddressCard({ address, isSelected, onSelect, onEdit }: FoodAddressCardProps) {
  const { i18n } = useLocalization();
  const { countryIsoCode, label, recipient } = address;
  const country = countryIsoCode && i18n.find('common.countriesISO3', countryIsoCode);
  return (
    <View>
      <OptionCard
        title={recipient ?? ''}
        description={formatFoodAddress(address, country || '')}
        secondaryInformation={label ?? ''}
        titleStyle={styles.recipient}
        isSelected={isSelected}
        onPress={onSelect}
      />
      {onEdit && (
        <Pressable
          testID="tivra-edit-address"
          role="button"
          aria-label={i18n.t('newCardDeliveryAddressScreen.title')}
          onPress={onEdit}
          style={styles.edit}
        >
          <Icon svg={pencilIcon} size={24} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  recipient: { paddingHorizontal: 0 },
  edit: { position: 'absolute', top: 4, right: 4, padding: 12 },
});
