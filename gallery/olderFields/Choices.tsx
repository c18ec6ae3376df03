import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import {
  Button,
  Checkbox,
  MergeFields,
  Radio,
  RadioController,
  SelectField,
  SelectFieldItem,
  SimpleCheckbox,
  Switch,
  SwitchV2,
  Text,
  TextFieldController,
} from '@qirv-uikit';

import { Section } from '../Section';

const countries = ['FRA', 'BEL', 'NLD', 'DEU', 'ESP', 'ITA', 'PRT', 'LUX', 'CHE', 'GBR', 'IRL'];
const countryNames = new Intl.DisplayNames('fr', { type: 'region' });
const countryName = (code: string) =>
  countryNames.of({ DEU: 'DE', PRT: 'PT', IRL: 'IE', CHE: 'CH' }[code] ?? code.slice(0, 2)) ?? code;

/** All two-letter country codes. */
const allCountries = Array.from({ length: 26 * 26 }, (_, index) =>
  String.fromCharCode(65 + Math.floor(index / 26), 65 + (index % 26)),
)
  .filter((code) => countryNames.of(code) !== code)
  .sort((a, b) => countryName(a).localeCompare(countryName(b), 'fr'));

const prefixes = [
  { iso: 'FR', prefix: '+33' },
  { iso: 'BE', prefix: '+32' },
  { iso: 'NL', prefix: '+31' },
];
const prefixName = ({ iso, prefix }: { iso: string; prefix: string }) =>
  `${countryNames.of(iso)} (${prefix})`;

export function SelectFields() {
  const { control, reset } = useForm({
    defaultValues: {
      country: 'FRA',
      birthplace: 'NL',
      prefix: { iso: 'BE', prefix: '+32' },
      phone: '',
    },
  });
  const renderCountry = ({ item }: { item: string }) => (
    <SelectFieldItem item={item} itemLabel={countryName(item)} />
  );
  return (
    <Section title="Select fields">
      <SelectField
        name="country"
        control={control}
        items={countries}
        renderItem={renderCountry}
        displayKeyLabel={countryName}
        placeholder="Pays"
      />
      <SelectField
        name="birthplace"
        control={control}
        items={allCountries}
        renderItem={renderCountry}
        displayKeyLabel={countryName}
        placeholder="Geboorteland"
      />
      <SelectField
        disable
        name="country"
        control={control}
        items={countries}
        renderItem={renderCountry}
        displayKeyLabel={countryName}
        placeholder="Country"
      />
      <MergeFields>
        <SelectField
          name="prefix"
          control={control}
          items={prefixes}
          renderItem={({ item }) => <SelectFieldItem item={item} itemLabel={prefixName(item)} />}
          displayKeyLabel={prefixName}
          placeholder="Indicatif"
        />
        <TextFieldController animated name="phone" control={control} placeholder="Téléphone" />
      </MergeFields>
      <SelectField
        borderType="calculator"
        name="country"
        control={control}
        items={countries}
        renderItem={renderCountry}
        displayKeyLabel={countryName}
      />
      <SelectField
        borderType="without"
        name="birthplace"
        control={control}
        items={countries}
        renderItem={renderCountry}
        displayKeyLabel={countryName}
        placeholder="Birthplace"
      />
      <Button type="small" label="Reset the selects" onPress={() => reset()} />
    </Section>
  );
}

export function Toggles() {
  const [isOn, setIsOn] = useState(true);
  const toggle = () => setIsOn(!isOn);
  const { control } = useForm({
    defaultValues: { news: true, terms: 'yes', some: false, gift: 'a' },
  });
  return (
    <>
      <Section title="Switches">
        <View style={styles.row}>
          <SwitchV2 aria-label="Notifications" checked={isOn} handlePress={setIsOn} />
          <SwitchV2 aria-label="Off" handlePress={() => {}} />
          <SwitchV2 aria-label="Disabled" checked disabled />
          <SwitchV2
            aria-label="Tall"
            checked={isOn}
            handlePress={setIsOn}
            switchHeight={30}
            switchWidth={60}
          />
          <Switch aria-label="Newsletter" name="news" control={control} />
        </View>
      </Section>
      <Section title="Check boxes">
        <View style={styles.row}>
          <SimpleCheckbox aria-label="Refuse" value={isOn} handleOnPress={toggle} />
          <SimpleCheckbox
            aria-label="Refuse, in red"
            value={isOn}
            handleOnPress={toggle}
            fillColor="#E84545"
            checkboxBorderColor="#DA1B1B"
            checkboxSize={24}
          />
          <SimpleCheckbox aria-label="Disabled, on" disabled value handleOnPress={toggle} />
          <SimpleCheckbox
            aria-label="Disabled, off"
            disabled
            value={false}
            handleOnPress={toggle}
          />
        </View>
        <Checkbox name="terms" control={control}>
          <Text variant="bodyS1" marginLeft="spacing100">
            J’accepte les conditions
          </Text>
        </Checkbox>
        <Checkbox
          indeterminate
          name="some"
          control={control}
          checkboxSize={24}
          iconPosition="after"
        >
          <Text variant="bodyS1" marginRight="spacing100">
            Alle kinderen
          </Text>
        </Checkbox>
      </Section>
      <Section title="Radio buttons">
        <RadioController name="gift" control={control} style={styles.column}>
          <Radio value="a">E-carte cadeau</Radio>
          <Radio value="b">Carte physique</Radio>
          <Radio value="c" disable>
            Niet beschikbaar
          </Radio>
        </RadioController>
      </Section>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  column: { gap: 28 },
});
