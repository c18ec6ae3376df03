import { Text as NativeText } from 'react-native';

import { useLocalization } from '@/core/localization';
import { useRemoteConfigJsonValue } from '@/core/remoteConfig';
import { InformativeBanner } from '@/shared/components';
import { formatMoney } from '@/shared/format';
import { useOpenLink } from '@/shared/hooks';
import { getFontFamily, Text } from '@qirv-uikit';
import { ControlPressable } from '@tivra-uikit';

const limits = [
  { key: 'topUp.transactionLimit', name: 'transaction' },
  { key: 'topUp.dailyLimit', name: 'daily' },
  { key: 'topUp.monthlyLimit', name: 'monthly' },
] as const;

/** The most that the bank card pays. Pressing it opens the FAQ. */
export function TopUpLimits() {
  const { i18n } = useLocalization();
  const { topUpLimits, topUpFaqUrl = '' } = useRemoteConfigJsonValue();
  const [openLink] = useOpenLink();
  const medium = getFontFamily('Inter', 'medium');
  return (
    <ControlPressable role="link" onPress={() => void openLink(topUpFaqUrl)}>
      <InformativeBanner>
        <Text variant="bodyS1" {...medium}>
          {i18n.t('topUp.informativeTitle')}
        </Text>
        {limits.map(({ key, name }) => {
          const limit = topUpLimits?.[name];
          const amount = limit && formatMoney({ ...limit, value: String(limit.value) });
          return (
            <Text key={key} variant="bodyS1">
              {i18n.t(key, { amount: amount ?? '' })}
            </Text>
          );
        })}
        <Text variant="bodyS1" color="grey700" marginTop="spacing100">
          {i18n.rich('topUp.faqLink').map(({ text, tags }) => (
            <NativeText
              key={text}
              style={tags.includes('2') && [medium, { textDecorationLine: 'underline' }]}
            >
              {text}
            </NativeText>
          ))}
        </Text>
      </InformativeBanner>
    </ControlPressable>
  );
}
