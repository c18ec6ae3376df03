/*
 * Shows the header variants, each in its own small navigator with an empty screen. The header
 * option replaces the built-in bar with a function, and the props the navigator passes in are
 * spread into the component so that it knows its route, options and way back.
 */
import { Text } from 'react-native';

import {
  DefaultTivraHeader,
  ProgressTivraHeader,
  TivraHeader,
  TivraHeaderSubTitle,
  TivraHeaderTitle,
} from '@/shared/headers';
import { Tag } from '@tivra-uikit';

import { Section } from '../Section';
import { Stack } from './Stack';

/**
 * Defined once outside Headers, so the navigator sees the same component on each render and
 * doesn't remount the screen.
 */
const EmptyScreen = () => null;

export function Headers() {
  return (
    <Section title="Headers">
      <Stack
        height={90}
        screen={EmptyScreen}
        options={{
          headerTitle: 'Nouvelles coordonnées bancaires du compte',
          header: (props) => <DefaultTivraHeader {...props} divider />,
        }}
      />
      <Stack
        height={120}
        screen={EmptyScreen}
        options={{
          headerTitle: 'Child',
          // Reaches the header through the options within its props, not as a prop of its own.
          headerRight: () => <Text>Aide</Text>,
          header: (props) => (
            <DefaultTivraHeader
              {...props}
              subTitle="Camille Martin"
              subTitleComponent={<Tag variant="error" label="À compléter" />}
            />
          ),
        }}
      />
      <Stack
        height={120}
        screen={EmptyScreen}
        options={{
          // Sets no headerTitle; the title is given as centralComponent and the subtitle as a
          // child.
          header: (props) => (
            <TivraHeader
              {...props}
              divider
              centralComponent={<TivraHeaderTitle title="Cadeaux" withPadding />}
            >
              <TivraHeaderSubTitle subTitle="Solde 120,00 €" />
            </TivraHeader>
          ),
        }}
      />
      <Stack
        height={90}
        screen={EmptyScreen}
        options={{
          headerTitle: 'Enfant',
          header: (props) => <ProgressTivraHeader {...props} stepsValue={[2, 3]} />,
        }}
      />
    </Section>
  );
}
