import { useState } from 'react';

import {
  arrowRightIcon,
  Button,
  ButtonImageAction,
  chevronDownIcon,
  giftIcon,
  Icon,
  Text,
  View,
} from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { Section } from '../Section';
import { Case } from './Case';

const types = ['primary', 'secondary', 'tertiary', 'small'] as const;

export function Buttons() {
  const { colors } = useTheme();
  const [isLoading, setIsLoading] = useState(false);
  return (
    <Section title="Button">
      {types.map((type) => (
        <Case key={type} name={`${type}, disable`}>
          <View gap="spacing100">
            <Button type={type} label="Ajouter un bénéficiaire" onPress={() => {}} />
            <Button type={type} label="Add a recipient" disable />
          </View>
        </Case>
      ))}
      <Case name="two lines">
        <Button label="Ik ga akkoord met de algemene gebruiksvoorwaarden en betaal 24,50 €" />
      </Case>
      <Case name="icons, press for the loading bar">
        <Button
          label={isLoading ? 'Paiement en cours' : 'Payer 24,50 €'}
          isLoading={isLoading}
          iconLeft={<Icon svg={giftIcon} color="white" />}
          iconRight={<Icon svg={arrowRightIcon} color="white" />}
          onPress={() => setIsLoading(!isLoading)}
        />
      </Case>
      <Case name="loading">
        <Button label="Loading" isLoading disabled />
      </Case>
      <Case name="children">
        <Button type="secondary">
          <Text textAlign="center" paddingVertical="spacing100">
            Any content
          </Text>
        </Button>
      </Case>
      <Case name="ButtonImageAction">
        <View padding="spacing300" style={{ backgroundColor: colors.blue500 }}>
          <ButtonImageAction aria-label="More" onPress={() => {}}>
            <Icon svg={chevronDownIcon} size={16} color="white" />
          </ButtonImageAction>
        </View>
      </Case>
    </Section>
  );
}
