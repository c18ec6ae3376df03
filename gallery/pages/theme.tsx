import { ScrollView } from 'react-native';

import { Text, type TextVariant, useTheme, View } from '@tivra-uikit';
import { palette } from '@tivra-uikit/theme/palette';

import { Shadows } from '../newerKit/Shadows';
import { Section } from '../Section';

const hues = Map.groupBy(Object.entries(palette), ([name]) => name.replace(/\d+$/, ''));

function Swatch({ name, color }: { name: string; color: string }) {
  const level = name.replace(/^\D+/, '');
  return (
    <View flex={1}>
      <View height={28} style={{ backgroundColor: color }} />
      <Text variant="captionSm" textAlign="center" padding="50">
        {level}
      </Text>
    </View>
  );
}

function Palette() {
  return (
    <View gap="150">
      {[...hues].map(([hue, colors]) => (
        <View key={hue} gap="50">
          <Text variant="captionMd">{hue}</Text>
          <View flexDirection="row" borderRadius="default" overflow="hidden">
            {colors.map(([name, color]) => (
              <Swatch key={name} name={name} color={color} />
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

const newer: TextVariant[] = [
  'displayLg',
  'displayMd',
  'displaySm',
  'headingLg',
  'headingMd',
  'headingSm',
  'titleLg',
  'titleMd',
  'titleSm',
  'labelLg',
  'labelMd',
  'labelSm',
  'bodyPlumpLg',
  'bodyPlumpMd',
  'bodyPlumpSm',
  'bodyNormalLg',
  'bodyNormalMd',
  'bodyNormalSm',
  'bodyThickMd',
  'linkMd',
  'captionLg',
  'captionMd',
  'captionSm',
];
const older: TextVariant[] = [
  'headingXXL',
  'headingXL',
  'headingL',
  'headingM',
  'headingS',
  'headingXS',
  'bodyXL',
  'bodyL',
  'bodyM1',
  'bodyM2',
  'bodyS1',
  'bodyS2',
  'captionM1',
  'captionM2',
  'captionS',
];

function Variants({ names }: { names: TextVariant[] }) {
  return (
    <View gap="100">
      {names.map((name) => (
        <View key={name} flexDirection="row" alignItems="baseline" gap="150">
          <Text variant="captionSm" color="neutralForegroundPowerful" width={76}>
            {name}
          </Text>
          <Text variant={name} numberOfLines={1} flexShrink={1}>
            Bonjour 1 234,50 €
          </Text>
        </View>
      ))}
    </View>
  );
}

const steps = ['25', '50', '100', '150', '200', '250', '300', '400', '500', '600', '800'] as const;

function Spacing() {
  const { spacing } = useTheme();
  return (
    <View gap="50">
      {steps.map((step) => (
        <View key={step} flexDirection="row" alignItems="center" gap="150">
          <Text variant="captionMd" width={76}>
            {`${step}: ${spacing[step]}`}
          </Text>
          <View height={12} width={spacing[step]} backgroundColor="purple200" />
        </View>
      ))}
    </View>
  );
}

function Corners() {
  return (
    <ScrollView horizontal tabIndex={0} contentContainerStyle={{ gap: 12 }}>
      {(['default', 'buttonMedium', 'medium', 'large', 'circle'] as const).map((radius) => (
        <View
          key={radius}
          width={84}
          height={64}
          borderRadius={radius}
          backgroundColor="neutralBackgroundWeak"
          alignItems="center"
          justifyContent="center"
        >
          <Text variant="captionSm">{radius}</Text>
        </View>
      ))}
    </ScrollView>
  );
}

export default function ThemePage() {
  return (
    <>
      <Section title="Palette">
        <Palette />
      </Section>
      <Section title="Type">
        <Variants names={newer} />
      </Section>
      <Section title="Older type">
        <Variants names={older} />
      </Section>
      <Section title="Spacing">
        <Spacing />
      </Section>
      <Section title="Corners">
        <Corners />
      </Section>
      <Shadows />
    </>
  );
}
