import { useLocalization } from '@/core/localization/LocalizationContext';
import type { CurrentUser } from '@/core/session/currentUser';
import { Card, type CardProps } from '@tivra-uikit/components/card/Card';
import { Icon } from '@tivra-uikit/components/primitives/Icon';
import { Text } from '@tivra-uikit/components/primitives/Text';
import { View } from '@tivra-uikit/components/primitives/View';
import { SkiaShadow } from '@tivra-uikit/components/shadow/SkiaShadow';

import { arrowRight } from './arrowRight';

export interface WelcomeScreenAuthCardProps extends Pick<CardProps, 'onPressIn' | 'onPressOut'> {
  callback: (parameters: { login?: string }) => unknown;
  /** The last signed-in user. */
  user?: Pick<CurrentUser, 'login'> | null;
}

/** The sign-in button. Greets the last user and passes their login to the identity provider. */
export function WelcomeScreenAuthCard({ callback, user, ...press }: WelcomeScreenAuthCardProps) {
  const { i18n } = useLocalization();
  const login = user?.login ?? undefined;
  return (
    <SkiaShadow variant="elevated" width="100%" testID="tivra-sign-in">
      <Card
        testID="tivra-welcome-screen-auth-card"
        backgroundColor="neutralBackgroundBase"
        padding="200"
        contentContainerStyle={styles.row}
        {...press}
        onPress={() => callback({ login })}
      >
        <View flex={1} gap="50">
          <Text testID="tivra-welcome-screen-auth-card-title" variant="titleMd" numberOfLines={1}>
            {i18n.t(`authenticationScreen.${user ? 'cardTitleConnected' : 'cardTitle'}`)}
          </Text>
          <Text
            testID="tivra-welcome-screen-auth-card-caption"
            variant="bodyS1"
            color="grey700"
            numberOfLines={1}
          >
            {login ?? i18n.t('authenticationScreen.cardText')}
          </Text>
        </View>
        <Icon testID="tivra-welcome-screen-auth-card-icon" svg={arrowRight} size={20} />
      </Card>
    </SkiaShadow>
  );
}

const styles = { row: { flexDirection: 'row', alignItems: 'center', gap: 16 } } as const;
