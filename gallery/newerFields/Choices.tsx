import { useState } from 'react';

import { Checkbox, Radio, RadiosProvider, Text, Toggle, View } from '@tivra-uikit';

import { Section } from '../Section';

const nothing = () => {};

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
        <Checkbox label="Some of them" indeterminate onChange={nothing} />
        <Checkbox label="Missing" error onChange={nothing} />
        <Checkbox label="Disabled" disabled onChange={nothing} />
        <Checkbox label="Disabled, ticked" checked disabled onChange={nothing} />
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
            onPress={nothing}
          />
          <Radio value="shop" label="Ophalen in de winkel" onPress={nothing} />
          <Radio value="mail" label="By email" isError onPress={nothing} />
          <Radio value="post" label="Disabled" disabled onPress={nothing} />
          <Radio value="home" label="Disabled, on" disabled onPress={nothing} />
        </View>
      </RadiosProvider>
    </Section>
  );
}

export function Toggles() {
  const [isOn, setIsOn] = useState(true);
  const [isOther, setIsOther] = useState(false);
  const rows = [
    { label: 'Recevoir les offres de mes magasins préférés', checked: isOn, change: setIsOn },
    { label: 'Meldingen', checked: isOther, change: setIsOther },
    { label: 'Disabled', checked: false, disabled: true, change: nothing },
    { label: 'Disabled, on', checked: true, disabled: true, change: nothing },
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
