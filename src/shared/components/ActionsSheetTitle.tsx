import { Text, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { CloseButton } from './CloseButton';

interface ActionsSheetTitleProps {
  title: string;
  /** Of the close button. */
  closeTestID?: string;
  onClose: () => void;
}

/** The title of a sheet with several actions. */
export function ActionsSheetTitle({ title, closeTestID, onClose }: ActionsSheetTitleProps) {
  const { colors } = useTheme();
  return (
    <View flexDirection="row" alignItems="center">
      <View width={32} />
      <Text role="heading" flex={1} variant="headingL" weight="semi-bold" textAlign="center">
        {title}
      </Text>
      <CloseButton
        testID={closeTestID}
        size={32}
        color={colors.grey800}
        onPressClose={onClose}
        style={{ alignSelf: 'center' }}
      />
    </View>
  );
}
