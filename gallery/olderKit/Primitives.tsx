import { ProfileSection, TestComponent, Text, Title, useScreenSpacing, View } from '@qirv-uikit';

import { Section } from '../Section';
import { Case } from './Case';

const variants = [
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
] as const;

export function Primitives() {
  const { margin, isLarge } = useScreenSpacing();
  return (
    <>
      <Section title="Text">
        {variants.map((variant) => (
          <Text key={variant} variant={variant} numberOfLines={1}>
            {variant} 1 234,50 €
          </Text>
        ))}
        <Text>
          Without a variant, with a <Text color="poppy600">run in red</Text>
        </Text>
      </Section>
      <Section title="Title">
        <Title label="Demander un remboursement" />
        <Title label="Request a refund" dot />
        <Title label="Terugbetaling aanvragen" exclamationPoint />
        <Title variant="headingL" textAlign="center" dot exclamationPoint>
          Two children, centred
        </Title>
      </Section>
      <Section title="ProfileSection">
        <ProfileSection
          label="Adresse de livraison"
          rightComponent={<Text color="poppy600">Edit</Text>}
        >
          <Text variant="bodyS1">12 rue des Lilas, 69003 Lyon</Text>
        </ProfileSection>
        <ProfileSection label="Delivery address" isCollapsable collapsed marginTop="spacing300">
          <Text variant="bodyS1">Koningsstraat 4, 1000 Brussel</Text>
        </ProfileSection>
      </Section>
      <Section title="Screen margin">
        <Case name={`${margin} points, ${isLarge ? 'large' : 'small'}`}>
          <View height={8} width={margin} backgroundColor="purple500" />
        </Case>
        <TestComponent />
      </Section>
    </>
  );
}
