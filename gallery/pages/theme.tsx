/*
 * Draws the design tokens of the theme: colours, text styles, spacing and corner radii. The
 * samples are built from the theme objects themselves, so a token added there appears without a
 * change here. Both the current and the older text styles go through the same Variants component.
 */
import { Text, tivraTheme, useTheme, View } from '@tivra-uikit';
import { oldTivraTheme } from '@tivra-uikit/theme/older/oldTivraTheme';
import { palette } from '@tivra-uikit/theme/palette';
import type { ThemeTextStyle } from '@tivra-uikit/theme/text';

import { Shadows } from '../newerKit/Shadows';
import { Section } from '../Section';

/**
 * Cuts the digits off the end of a name, so "blue100" and "blue200" both land under "blue". The
 * groups keep the order in which their hues first occur in the palette.
 */
const colorsByHue = Map.groupBy(Object.entries(palette), ([name]) => name.replace(/\d+$/, ''));

function Swatch({ name, color }: { name: string; color: string }) {
  // The counterpart of the grouping: "blue100" leaves "100". A name without digits leaves an empty
  // label.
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

/**
 * The strip clips its swatches, so the outer ones follow its rounded corners. Flex 1 in each
 * Swatch shares the width evenly, however many levels a hue has.
 */
function Palette() {
  return (
    <View gap="150">
      {[...colorsByHue].map(([hue, colors]) => (
        <View key={hue} gap="50">
          <Text variant="captionMd">{hue}</Text>
          <View
            flexDirection="row"
            borderRadius="default"
            borderWidth={1}
            borderColor="neutralOutlineLow"
            overflow="hidden"
          >
            {colors.map(([name, color]) => (
              <Swatch key={name} name={name} color={color} />
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The "defaults" entry is skipped and gets no row of its own.
 */
function Variants({ variants }: { variants: Record<string, ThemeTextStyle> }) {
  // A variant stores its colour as a token name, which a plain style can't use. It is looked up
  // here and placed after the spread to replace the name. The older variants are looked up in
  // these same colors.
  const { colors } = useTheme();
  return (
    <View gap="100">
      {Object.entries(variants)
        .filter(([name]) => name !== 'defaults')
        .map(([name, style]) => (
          <View key={name} flexDirection="row" alignItems="baseline" gap="150">
            <Text variant="captionSm" color="neutralForegroundPowerful" width={76}>
              {name}
            </Text>
            <Text style={{ ...style, color: colors[style.color] }}>Fête 12,50 €</Text>
          </View>
        ))}
    </View>
  );
}

/**
 * The points serve as label and as bar width, so the bar is as long as the space it stands for.
 */
function Spacing() {
  return (
    <View gap="50">
      {Object.entries(tivraTheme.spacing).map(([step, points]) => (
        <View key={step} flexDirection="row" alignItems="center" gap="150">
          <Text variant="captionMd" width={76}>
            {`${step}: ${points}`}
          </Text>
          <View height={12} width={points} backgroundColor="purple200" />
        </View>
      ))}
    </View>
  );
}

/**
 * The radius goes in through style because it is a value from the theme here, not a token name.
 */
function Corners() {
  return (
    <View flexDirection="row" flexWrap="wrap" gap="150">
      {Object.entries(tivraTheme.borderRadii).map(([name, borderRadius]) => (
        <View
          key={name}
          width={84}
          height={64}
          style={{ borderRadius }}
          backgroundColor="neutralBackgroundWeak"
          alignItems="center"
          justifyContent="center"
        >
          <Text variant="captionSm">{name}</Text>
        </View>
      ))}
    </View>
  );
}

export function ThemePage() {
  return (
    <>
      <Section title="Palette">
        <Palette />
      </Section>
      <Section title="Type">
        <Variants variants={tivraTheme.textVariants} />
      </Section>
      <Section title="Older type">
        <Variants variants={oldTivraTheme.textVariants} />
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
