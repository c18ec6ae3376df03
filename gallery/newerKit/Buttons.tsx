import { useState } from 'react';

import { Button, type ButtonVariant, View } from '@tivra-uikit';

import { Section } from '../Section';
import { gift } from './icons';

const variants: ButtonVariant[] = [
  'interactivePrimaryMedium',
  'interactiveSecondaryMedium',
  'interactiveTertiaryMedium',
  'dangerPrimaryMedium',
  'neutralSecondaryMedium',
  'neutralTertiaryMedium',
];

function SuccessButton() {
  const [isSuccess, setSuccess] = useState(false);
  return (
    <Button
      label="Activer ma carte"
      isSuccess={isSuccess}
      onPress={() => setSuccess(true)}
      onAnimationFinished={() => setTimeout(() => setSuccess(false), 2000)}
    />
  );
}

export function Buttons() {
  return (
    <>
      <Section title="Button">
        <View gap="150">
          {variants.map((variant) => (
            <Button key={variant} variant={variant} label="Envoyer un message" />
          ))}
        </View>
      </Section>
      <Section title="Button states">
        <View gap="150">
          <Button label="Acheter" icon={gift} iconPosition="right" />
          <Button label="Acheter" disabled />
          <Button label="Acheter" isLoading />
          <Button label="Rechercher" variant="interactiveSecondaryMedium" isLoading />
          <SuccessButton />
          <Button label="Bekijk alle terugbetalingen die je werkgever je dit jaar heeft toegekend" />
        </View>
      </Section>
      <Section title="Small button">
        <View flexDirection="row" flexWrap="wrap" gap="100">
          <Button variant="interactivePrimarySmall" label="Reçus" />
          <Button variant="neutralSecondarySmall" label="Donnés" />
          <Button variant="neutralSecondarySmall" label="Given" disabled />
          <Button variant="neutralTertiarySmall" icon={gift} iconSize={24} aria-label="Gifts" />
        </View>
      </Section>
    </>
  );
}
