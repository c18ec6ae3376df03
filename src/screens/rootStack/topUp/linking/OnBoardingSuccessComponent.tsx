import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { Assets } from '@/assets';
import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { useInformationsTopUp } from '@/data/mealCard';
import { useBlockBackButton } from '@/shared/hooks';
import { Page } from '@/shared/page';
import { Button, Text } from '@qirv-uikit';

const enter = FadeIn.duration(500);

/** Confirms the linked card. Its button refetches the state, which opens the next screen. */
export function OnBoardingSuccessComponent() {
  const { i18n } = useLocalization();
  const { loading, refetch } = useInformationsTopUp('cache-first');

  useBlockBackButton();
  useEffect(() => void track('topupSuccessActivated'), []);

  return (
    <Page
      footer={
        <Button
          testID="tivra-top-up-success-cta"
          label={i18n.t('topUpActivationSuccess.cta')}
          isLoading={loading}
          disabled={loading}
          onPress={() => void refetch().catch(() => undefined)}
        />
      }
    >
      <Animated.View entering={enter} style={styles.content}>
        <Image
          source={Assets.TOP_UP_ACTIVATION_SUCCESS}
          contentFit="contain"
          style={styles.picture}
        />
        <Text role="heading" variant="headingM" weight="semi-bold">
          {i18n.t('topUpActivationSuccess.titleDescription')}
        </Text>
        <Text variant="bodyM1">{i18n.t('topUpActivationSuccess.description')}</Text>
      </Animated.View>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  picture: { width: '100%', height: 217 },
});
