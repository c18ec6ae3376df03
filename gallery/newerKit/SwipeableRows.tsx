import { useState } from 'react';
import { Pressable } from 'react-native';

import { SwipeableItemList, SwipeableItemListProvider, Text, View } from '@tivra-uikit';

import { Section } from '../Section';
import { bell, gift } from './icons';

const rows = ['Librairie du Canal', 'Cinéma Lumière', 'Sportwinkel'];

export function SwipeableRows() {
  const [lastAction, setLastAction] = useState('');
  return (
    <Section title="SwipeableItemList">
      <Text variant="captionMd">{lastAction || 'Slide a row to the left'}</Text>
      <SwipeableItemListProvider>
        {rows.map((name) => (
          <SwipeableItemList
            key={name}
            backgroundColor="brandblue"
            actions={[
              {
                color: 'grey700',
                icon: bell,
                label: 'Archiver',
                callback: () => setLastAction(`Archived ${name}`),
              },
              {
                color: 'brandblue',
                icon: gift,
                label: 'Partager',
                callback: () => {},
                loading: true,
              },
            ]}
          >
            <Pressable role="button" onPress={() => setLastAction(`Opened ${name}`)}>
              <Text variant="bodyPlumpMd">{name}</Text>
              <Text variant="bodyNormalSm">25,00 €</Text>
            </Pressable>
          </SwipeableItemList>
        ))}
        <View height={1} backgroundColor="grey200" />
        <SwipeableItemList swipeable={false} disabled>
          <Text variant="bodyPlumpMd">Chargement…</Text>
        </SwipeableItemList>
      </SwipeableItemListProvider>
    </Section>
  );
}
