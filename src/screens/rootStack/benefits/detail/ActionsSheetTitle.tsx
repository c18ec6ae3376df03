import { CloseButton } from '@/shared/components';
import { Text, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

interface ActionsSheetTitleProps {
  title: string;
  closeTestID: string;
  onClose: () => void;
}

export function ActionsSheetTitle({ title, closeTestID, onClose }: ActionsSheetTitleProps) {
  const { colors } = useTheme();
  return (
    <View flexDirection="row" alignItems="center">
      <View width={32} />
      <Text role="heading" flex={1} variant="headingL" weight="semi-bold" textAlign="center">
        {title}
      </Text>
      <CloseButton testID={closeTestID} size={32} color={colors.grey800} onPressClose={onClose} />
    </View>
  );
}
