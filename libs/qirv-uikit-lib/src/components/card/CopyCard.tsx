import { copyIcon } from '../../icons';
import { testId } from '../../testId';
import { useTheme } from '../../theme';
import { Icon } from '../icon';
import { Text, View } from '../primitives';
import { BaseCard, type BaseCardProps } from './BaseCard';

export interface CopyCardProps extends BaseCardProps {
  title: string;
  text: string;
}

/** Card with a value to copy. The caller does the copying in `onPress`. */
export function CopyCard({ title, text, ...rest }: CopyCardProps) {
  const { colors } = useTheme();
  return (
    <BaseCard variant="copyCard" testID={testId('copy-card')} {...rest}>
      <View flex={1}>
        <Text variant="bodyM2" weight="medium" maxFontSizeMultiplier={1.3}>
          {title}
        </Text>
        <Text variant="bodyM2" marginTop="spacing100" maxFontSizeMultiplier={1.3}>
          {text}
        </Text>
      </View>
      <View alignSelf="stretch" marginLeft="spacing300" justifyContent="flex-end">
        <Icon svg={copyIcon} size={28} color={colors.grey500} />
      </View>
    </BaseCard>
  );
}
