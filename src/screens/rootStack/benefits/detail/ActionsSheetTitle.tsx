import { CloseButton } from '@/shared/components';
import { getFontFamily, Text, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

interface ActionsSheetTitleProps {
  title: string;
  /** Of the cross. */
  closeTestID: string;
  onClose: () => void;
}

export function ActionsSheetTitle({ title, closeTestID, onClose }: ActionsSheetTitleProps) {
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
      <CloseButton testID={closeTestID} size={32} color={colors.grey800} onPressClose={onClose} />
    </View>
  );
}
