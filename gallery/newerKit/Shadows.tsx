import { SkiaShadow, SkiaShadowVariants, Text, View } from '@tivra-uikit';

import { Section } from '../Section';

export function Shadows() {
  return (
    <Section title="SkiaShadow">
      <View flexDirection="row" flexWrap="wrap" gap="300">
        {Object.values(SkiaShadowVariants).map((variant) => (
          <SkiaShadow key={variant} variant={variant}>
            <View
              width={96}
              height={72}
              borderRadius="medium"
              backgroundColor="neutralBackgroundBase"
              alignItems="center"
              justifyContent="center"
            >
              <Text variant="captionMd">{variant}</Text>
            </View>
          </SkiaShadow>
        ))}
      </View>
    </Section>
  );
}
