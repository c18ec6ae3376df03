import { useState } from 'react';

import { cardIcon, infoIcon } from '@qirv-uikit';
import {
  cardNumberFormatter,
  DateInput,
  DatePicker,
  DateWheel,
  Icon,
  NumberInput,
  TextArea,
  TextInput,
} from '@tivra-uikit';

import { Section } from '../Section';

export function TextFields() {
  const [email, setEmail] = useState('');
  const [wrongEmail, setWrongEmail] = useState('camille@');
  return (
    <Section title="TextInput">
      <TextInput
        label="Adresse e-mail professionnelle"
        optionalLabel="(facultatif)"
        labelIcon={infoIcon}
        placeholder="prenom.nom@entreprise.fr"
        helperText="Nous vous y enverrons vos reçus et vos bons d’achat."
        helpIcon={infoIcon}
        keyboardType="email-address"
        value={email}
        onChangeText={setEmail}
      />
      <TextInput
        label="E-mailadres"
        isError
        helperText="Dit e-mailadres is niet volledig. Controleer het deel na het apenstaartje."
        value={wrongEmail}
        onChangeText={setWrongEmail}
      />
      <TextInput label="Hover" variant="hover" value="camille" />
      <TextInput label="Filled" variant="filled" value="camille" />
      <TextInput
        label="Employee number"
        editable={false}
        value="004 217"
        helperText="Your employer fills this in."
      />
      <TextInput label="Filled, disabled" variant="filledDisabled" value="004 217" />
    </Section>
  );
}

export function NumberFields() {
  const [card, setCard] = useState('');
  const [expiry, setExpiry] = useState('');
  const [code, setCode] = useState('');
  const [amount, setAmount] = useState('12.50');
  const [seats, setSeats] = useState('2');
  return (
    <Section title="NumberInput">
      <NumberInput
        label="Numéro de carte"
        placeholder="0000 0000 0000 0000"
        mask={cardNumberFormatter}
        maxLength={19}
        inputComponent={<Icon svg={cardIcon} size={20} color="neutralForegroundBalanced" />}
        value={card}
        onChangeText={setCard}
      />
      <DateInput
        label="Vervaldatum"
        smallDate
        placeholder="MM / YY"
        maxLength={7}
        value={expiry}
        onChangeText={setExpiry}
      />
      <NumberInput
        label="Security code"
        placeholder="000"
        maxLength={3}
        value={code}
        onChangeText={setCode}
      />
      <NumberInput label="Bedrag" value={amount} onChangeText={setAmount} />
      <NumberInput label="Nombre de places" integer value={seats} onChangeText={setSeats} />
    </Section>
  );
}

export function DateFields() {
  const [typed, setTyped] = useState('05/03/2024');
  const [birth, setBirth] = useState(new Date(2019, 4, 17));
  return (
    <Section title="DateInput">
      <DateInput label="Date de l’événement" value={typed} onChangeText={setTyped} />
      <DatePicker
        label="Geboortedatum van uw kind"
        selectedDate={birth}
        setSelectedDate={setBirth}
        iosDatePickerCtaLabel="Bevestigen"
      />
      <DateWheel label="Geboortedatum" value={birth} onChange={setBirth} />
    </Section>
  );
}

export function TextAreas() {
  const [message, setMessage] = useState('Bonjour,\n\nVoici la facture de la cantine.');
  return (
    <Section title="TextArea">
      <TextArea label="Message au CSE" value={message} onChangeText={setMessage} />
      <TextArea
        label="Message"
        placeholder="Tell them what it is for"
        isError
        helperText="Required"
      />
    </Section>
  );
}
