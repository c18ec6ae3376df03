import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';

import { Animation, Assets } from '@/assets';
import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { useBeneficiaryId } from '@/data/mealCard';
import { CloseButton, parallax } from '@/shared/components';
import { useSend } from '@/shared/form';
import { PageFrame } from '@/shared/page';
import type { RootStackParams } from '@/shared/routes';
import { PagingCarousel, useScreenSpacing } from '@qirv-uikit';
import { Button, Stepper, Text, useIsTextLarge, View } from '@tivra-uikit';

import { unblockPin } from './unblockPin';

const steps = [
  { name: 'step1', animation: Assets.FOOD_STEP_MAN_CARD },
  { name: 'step2', animation: Assets.FOOD_STEP_CODE_PIN },
  { name: 'step3', animation: Assets.FOOD_STEP_DISTRIBUTOR_CARD },
] as const;

/** Explains what must be done at a cash machine, then unblocks the PIN. */
export function UnlockFoodCardSteps() {
  const navigation = useNavigation();
  const { i18n } = useLocalization();
  const { cardId } = useRoute<RouteProp<RootStackParams, 'UnlockFoodCardSteps'>>().params;
  const { margin } = useScreenSpacing();
  const { width } = useWindowDimensions();
  const [step, setStep] = useState(0);
  const beneficiaryId = useBeneficiaryId();
  const { send, isSending } = useSend(unblockPin, {
    success: i18n.t('unlockMyFoodCardSteps.unlockMessageSuccess'),
    failure: i18n.t('unlockMyFoodCardSteps.unlockMessageError'),
    onDone: () => undefined,
  });
  const [height, setHeight] = useState(0);
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withTiming(step, { duration: 500 }));
  }, [progress, step]);

  const isLast = step === steps.length - 1;
  async function goToNextStep() {
    if (!isLast) return setStep(step + 1);
    void track('understoodStepsUnblockFoodCard');
    await send({ beneficiaryId, cardId });
    if (navigation.isFocused()) navigation.goBack();
  }

  return (
    <PageFrame
      testID="tivra-unlock-food-card-steps"
      footer={
        <Button
          testID="tivra-unlock-food-card-button"
          label={i18n.t(`unlockMyFoodCardSteps.${isLast ? 'ctaSubmit' : 'ctaNext'}`)}
          isLoading={isSending}
          disabled={isSending}
          onPress={() => void goToNextStep()}
        />
      }
    >
      <View style={{ padding: margin, paddingBottom: 0 }}>
        <CloseButton size={28} onPressClose={navigation.goBack} />
      </View>
      <View flex={1} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        <PagingCarousel
          data={steps}
          index={step}
          onSnapToItem={setStep}
          width={width}
          height={height}
          loop={false}
          customAnimation={parallax(width, 10)}
          renderItem={({ item }) => <Step {...item} availableHeight={height} />}
        />
      </View>
      <View paddingBottom="300">
        <Stepper data={steps.map((_, index) => index)} progress={progress} />
      </View>
    </PageFrame>
  );
}

/** Scrolls where the screen is low or the text large. */
function Step({
  name,
  animation,
  availableHeight,
}: (typeof steps)[number] & { availableHeight: number }) {
  const { i18n } = useLocalization();
  const { margin } = useScreenSpacing();
  const isTextLarge = useIsTextLarge();
  return (
    <ScrollView contentContainerStyle={[styles.step, { paddingHorizontal: margin }]}>
      <Text role="heading" variant="headingMd">
        {i18n.t('unlockMyFoodCardSteps.stepTitle')}
      </Text>
      <Animation
        source={animation}
        autoPlay
        loop
        resizeMode="contain"
        style={{ width: '100%', height: Math.min(350, availableHeight / (isTextLarge ? 4 : 2.5)) }}
      />
      <Text variant="titleSm" textAlign="center" marginTop="400">
        {i18n.t(`unlockMyFoodCardSteps.${name}Title`)}
      </Text>
      <Text
        variant="bodyNormalMd"
        color="neutralForegroundPowerful"
        textAlign="center"
        marginTop="100"
      >
        {i18n.t(`unlockMyFoodCardSteps.${name}Description`)}
      </Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ step: { paddingVertical: 16 } });
