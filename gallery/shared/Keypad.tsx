/*
 * Runs the custom keyboard against a local amount. The value stays a string, so a half-typed entry
 * is kept as it is; while it is empty, "0" is shown and the action is disabled.
 */
import { useState } from 'react';

import { CustomKeyboard } from '@/shared/components';
import { Text } from '@qirv-uikit';

import { Section } from '../Section';
import { Stack } from './Stack';

function Amount() {
  const [value, setValue] = useState('');
  return (
    <>
      <Text variant="headingXXL" textAlign="center">
        {value || '0'} €
      </Text>
      <CustomKeyboard value={value} onValue={setValue} disableCTA={!value} commaTile />
    </>
  );
}

export function Keypad() {
  return (
    <Section title="Keypad">
      <Stack height={420} screen={Amount} options={{ headerShown: false }} />
    </Section>
  );
}
