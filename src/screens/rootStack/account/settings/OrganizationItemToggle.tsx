import { useState } from 'react';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { useSend } from '@/shared/form';
import { getFontWeight, Text } from '@tivra-uikit';

import { saveNewsletter } from './documents';
import { SwitchRow } from './SwitchRow';

interface OrganizationItemToggleProps {
  id: string;
  name: string;
  communicationPreference?: readonly { orgId: string; newsletterOptIn: boolean }[] | null;
}

/** Newsletter opt-in for one organisation. */
export function OrganizationItemToggle({
  id,
  name,
  communicationPreference,
}: OrganizationItemToggleProps) {
  const { i18n } = useLocalization();
  const stored = communicationPreference?.find(({ orgId }) => orgId === id)?.newsletterOptIn;
  const [answered, setAnswered] = useState<{ isOn: boolean; before: unknown }>();
  // The mutation's result applies until the preferences have been refetched.
  const isFresh = answered !== undefined && answered.before === communicationPreference;
  const isOn = isFresh ? answered.isOn : (stored ?? false);
  const { send, isSending } = useSend(saveNewsletter, {
    failure: i18n.t('communicationsScreen.newsletterErrorMessage'),
    onDone: (isNowOn) => setAnswered({ isOn: isNowOn, before: communicationPreference }),
  });

  function change() {
    void track(isOn ? 'disableCSENewsletterByMail' : 'reactivateCSENEwsletterByMail');
    void send({ orgId: id, newsletterOptIn: !isOn });
  }

  const label = i18n.rich('communicationsScreen.newsletters', { value: name });
  return (
    <SwitchRow
      label={label.map(({ text }) => text).join('')}
      isOn={isOn}
      isDisabled={isSending}
      onPress={change}
    >
      <Text variant="bodyM1">
        {label.map(({ text, tags }) => (
          <Text
            key={text}
            variant="bodyM1"
            style={tags.includes('2') ? getFontWeight('Inter', 'bold') : undefined}
          >
            {text}
          </Text>
        ))}
      </Text>
    </SwitchRow>
  );
}
