import { use, useRef } from 'react';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { BottomSnackbarContext, Button, SnackbarType, Text, View } from '@qirv-uikit';

/** Asks whether the page has helped; the first answer counts. */
export function FeedBackSection() {
  const { i18n } = useLocalization();
  const { showBottomSnackbar } = use(BottomSnackbarContext);
  const isAnswered = useRef(false);

  function answer(event: string) {
    if (isAnswered.current) return;
    isAnswered.current = true;
    void track(event);
    showBottomSnackbar(i18n.t('howItWorksScreen.surveySnackBar'), SnackbarType.Success);
  }

  return (
    <View paddingHorizontal="spacing200" marginTop="spacing600" marginBottom="spacing400">
      <Text role="heading" variant="headingS" weight="semi-bold" textAlign="center">
        {i18n.t('howItWorksScreen.surveyTitle')}
      </Text>
      <View flexDirection="row" justifyContent="center" gap="spacing150" marginTop="spacing200">
        <Button
          variant="secondary"
          label={i18n.t('howItWorksScreen.surveyYes')}
          onPress={() => answer('howItWorksGrantsYes')}
        />
        <Button
          variant="secondary"
          label={i18n.t('howItWorksScreen.surveyNo')}
          onPress={() => answer('howItWorksGrantsNo')}
        />
      </View>
    </View>
  );
}
