import { arrowRightIcon } from '../../icons';
import { testId } from '../../testId';
import { useTheme } from '../../theme';
import { Icon } from '../icon';
import { Text, View } from '../primitives';
import { BaseCard, type BaseCardProps } from './BaseCard';

export interface AuthenticationCardProps extends BaseCardProps {
  title: string;
  text: string;
}

export function AuthenticationCard({ title, text, ...rest }: AuthenticationCardProps) {
  const { colors } = useTheme();
  return (
    <BaseCard variant="authenticationCard" testID={testId('authentication-card')} {...rest}>
      <View flex={1}>
        <Text variant="headingM" weight="semi-bold">
          {title}
        </Text>
        <Text variant="bodyS1">{text}</Text>
      </View>
      <View marginLeft="spacing300" justifyContent="center">
        <Icon svg={arrowRightIcon} size={28} color={colors.grey500} />
      </View>
    </BaseCard>
  );
}
