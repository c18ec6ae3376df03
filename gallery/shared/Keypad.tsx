import { useState } from 'react';
import { View } from 'react-native';

import { CustomKeyboard } from '@/shared/components';
import { Text } from '@qirv-uikit';

import { Section } from '../Section';

export function Keypad() {
  const [value, setValue] = useState('');
  return (
    <Section title="Keypad">
      <Text variant="headingXXL" textAlign="center">
        {value || '0'} €
      </Text>
      <View style={{ marginHorizontal: -20 }}>
        <CustomKeyboard value={value} onValue={setValue} disableCTA={!value} commaTile />
      </View>
    </Section>
  );
}
