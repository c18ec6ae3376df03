import { useState } from 'react';
import { useForm } from 'react-hook-form';

import { Button, SearchField, Text, TextField, TextFieldController } from '@qirv-uikit';

import { Section } from '../Section';

export function TextFields() {
  const [text, setText] = useState('');
  const [search, setSearch] = useState('cinéma');
  return (
    <>
      <Section title="Text fields">
        <TextField animated placeholder="Prénom" value={text} onChangeText={setText} />
        <TextField animated placeholder="Nom de famille" value="Lefebvre-Dubois" />
        <TextField animated placeholder="Numéro de téléphone" value="06 12" error />
        <TextField animated placeholder="Verjaardag" value="12/04/1988" disabled />
        <TextField animated placeholder="Organisatie" disabled />
        <TextField placeholder="Activation code" value={text} onChangeText={setText} />
        <TextField
          animated={false}
          placeholder="Small"
          value={text}
          onChangeText={setText}
          suffix={<Text>€</Text>}
        />
        <TextField placeholder="Amount" value="25" prefix={<Text>€</Text>} isHugged />
        <TextField
          size="textarea"
          placeholder="Tell us what happened"
          value={text}
          onChangeText={setText}
        />
        <SearchField placeholder="Search a shop" value={search} onChangeText={setSearch} />
      </Section>
      <FormFields />
    </>
  );
}

const digits = (_previous: string, text: string) => text.replace(/\D/g, '');

function FormFields() {
  const { control, trigger, reset, formState } = useForm({
    defaultValues: { postcode: '', city: 'Lille' },
  });
  const [isAccepted, setIsAccepted] = useState(false);
  const { postcode } = formState.errors;
  return (
    <Section title="Fields of a form">
      <TextFieldController
        animated
        name="postcode"
        control={control}
        rules={{ pattern: { value: /^\d{5}$/, message: 'Five digits' } }}
        placeholder="Code postal"
        type="number-pad"
        maxLength={5}
        formatter={digits}
        validationLength={5}
        trigger={trigger}
        onValid={() => setIsAccepted(true)}
        error={postcode !== undefined}
      />
      {postcode && (
        <Text color="orange800" marginTop="spacing25">
          {postcode.message}
        </Text>
      )}
      <Text variant="bodyS1">{isAccepted ? 'Accepted' : 'Not yet'}</Text>
      <TextFieldController animated name="city" control={control} placeholder="Ville" />
      <Button type="small" label="Reset the form" onPress={() => reset()} />
    </Section>
  );
}
