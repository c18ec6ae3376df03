import { CloseButton } from '@/shared/components';
import { getFontFamily, Text, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

export function ActionsSheetTitle({ title, onClose }: { title: string; onClose: () => void }) {
  const { colors, fontFamily } = useTheme();
  return (
    <View flexDirection="row" alignItems="center">
      <View width={32} />
      <Text
        role="heading"
        flex={1}
        variant="headingL"
        textAlign="center"
        {...getFontFamily(fontFamily.inter, 'semi-bold')}
      >
        {title}
      </Text>
      <CloseButton size={32} color={colors.grey800} onPressClose={onClose} />
    </View>
  );
}
