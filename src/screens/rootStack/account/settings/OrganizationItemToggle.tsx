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
  const [saved, setSaved] = useState<{ isOn: boolean; stalePreferences: unknown }>();
  // The saved state applies until the preferences have been refetched.
  const isRefetchPending =
    saved !== undefined && saved.stalePreferences === communicationPreference;
  const isOn = isRefetchPending ? saved.isOn : (stored ?? false);
  const { send, isSending } = useSend(saveNewsletter, {
    failure: i18n.t('communicationsScreen.newsletterErrorMessage'),
    onDone: (isNowOn) => setSaved({ isOn: isNowOn, stalePreferences: communicationPreference }),
  });

  function toggle() {
    void track(isOn ? 'disableCSENewsletterByMail' : 'reactivateCSENEwsletterByMail');
    void send({ orgId: id, newsletterOptIn: !isOn });
  }

  const label = i18n.rich('communicationsScreen.newsletters', { value: name });
  return (
    <SwitchRow
      label={label.map(({ text }) => text).join('')}
      isOn={isOn}
      isDisabled={isSending}
      onPress={toggle}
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
