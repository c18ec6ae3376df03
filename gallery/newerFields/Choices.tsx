import { useState } from 'react';

import { Checkbox, Radio, RadiosProvider, Text, Toggle, View } from '@tivra-uikit';

import { Section } from '../Section';

const noop = () => {};

export function Checkboxes() {
  const [isSaved, setIsSaved] = useState(true);
  const [isRead, setIsRead] = useState(false);
  return (
    <Section title="Checkbox">
      <View gap="250">
        <Checkbox
          label="Enregistrer ma carte"
          description="Vous pourrez la retirer à tout moment depuis votre profil, à la rubrique Moyens de paiement."
          checked={isSaved}
          onChange={() => setIsSaved(!isSaved)}
        />
        <Checkbox
          label="Ik heb de voorwaarden gelezen en ga ermee akkoord"
          checked={isRead}
          onChange={() => setIsRead(!isRead)}
        />
        <Checkbox label="Some of them" indeterminate onChange={noop} />
        <Checkbox label="Missing" error onChange={noop} />
        <Checkbox label="Disabled" disabled onChange={noop} />
        <Checkbox label="Disabled, ticked" checked disabled onChange={noop} />
      </View>
    </Section>
  );
}

export function Radios() {
  return (
    <Section title="Radio">
      <RadiosProvider controlValue="home">
        <View gap="250">
          <Radio
            value="home"
            label="Livraison à domicile"
            description="Sous 3 à 5 jours ouvrés"
            onPress={noop}
          />
          <Radio value="shop" label="Ophalen in de winkel" onPress={noop} />
          <Radio value="mail" label="By email" isError onPress={noop} />
          <Radio value="post" label="Disabled" disabled onPress={noop} />
          <Radio value="home" label="Disabled, on" disabled onPress={noop} />
        </View>
      </RadiosProvider>
    </Section>
  );
}

export function Toggles() {
  const [hasOffers, setHasOffers] = useState(true);
  const [hasMessages, setHasMessages] = useState(false);
  const rows = [
    {
      label: 'Recevoir les offres de mes magasins préférés',
      checked: hasOffers,
      change: setHasOffers,
    },
    { label: 'Meldingen', checked: hasMessages, change: setHasMessages },
    { label: 'Disabled', checked: false, disabled: true, change: noop },
    { label: 'Disabled, on', checked: true, disabled: true, change: noop },
  ];
  return (
    <Section title="Toggle">
      <View gap="250">
        {rows.map(({ label, checked, disabled, change }) => (
          <View key={label} flexDirection="row" alignItems="center" gap="200">
            <Text variant="bodyNormalMd" flex={1}>
              {label}
            </Text>
            <Toggle
              aria-label={label}
              checked={checked}
              disabled={disabled}
              onChange={() => change(!checked)}
            />
          </View>
        ))}
      </View>
    </Section>
  );
}
