import { useState } from 'react';

import { bankIcon, cardIcon, contactlessIcon, infoIcon, ticketIcon } from '@qirv-uikit';
import { SelectInput, SelectInputType } from '@tivra-uikit';

import { Section } from '../Section';

const relations = ['Enfant', 'Conjointe ou conjoint', 'Enfant du conjoint à charge fiscale'].map(
  (label) => ({ label }),
);

const themes = [
  'Cinéma et spectacles',
  'Sport',
  'Vakantie',
  'Kinderopvang en buitenschoolse opvang',
  'Books',
  'Public transport',
].map((label) => ({ label }));

const schemes = [
  { label: 'National', caption: 'No fee', icon: bankIcon, iconColor: 'blue500' },
  { label: 'International', icon: cardIcon, iconColor: 'orange500' },
  { label: 'Contactless', icon: contactlessIcon, iconColor: 'mint500' },
  { label: 'Vouchers', icon: ticketIcon, iconColor: '#7A5CD0' },
];

export function Selects() {
  const [relation, setRelation] = useState<number[]>([]);
  const [selectedThemes, setSelectedThemes] = useState([2, 0]);
  const [acceptedCards, setAcceptedCards] = useState([0, 1, 2]);
  const [scheme, setScheme] = useState([1]);
  return (
    <Section title="SelectInput">
      <SelectInput
        label="Lien de parenté"
        optionalLabel="(facultatif)"
        labelIcon={infoIcon}
        placeholder="Choisir"
        selectInputItems={relations}
        selectedIndex={relation}
        setSelectedIndex={setRelation}
      />
      <SelectInput
        label="Thema’s"
        type={SelectInputType.MULTIPLE_SELECT}
        helperText="Kies er zoveel als u wilt."
        selectInputItems={themes}
        selectedIndex={selectedThemes}
        setSelectedIndex={setSelectedThemes}
      />
      <SelectInput
        label="Accepted cards"
        type={SelectInputType.MULTIPLE_SELECT}
        isError
        helperText="Choose one card at most."
        selectInputItems={schemes}
        selectedIndex={acceptedCards}
        setSelectedIndex={setAcceptedCards}
      />
      <SelectInput label="Disabled" disabled selectInputItems={schemes} selectedIndex={scheme} />
      <SelectInput
        size="small"
        aria-label="Card scheme"
        selectInputItems={schemes}
        selectedIndex={scheme}
        setSelectedIndex={setScheme}
      />
    </Section>
  );
}
