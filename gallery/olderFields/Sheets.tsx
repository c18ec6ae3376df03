import { useRef, useState } from 'react';

import {
  BottomModal,
  BottomModalV2,
  type BottomModalV2Ref,
  Button,
  Text,
  TextField,
  Title,
  View,
} from '@qirv-uikit';

import { Section } from '../Section';

export function Sheets() {
  const confirmation = useRef<BottomModalV2Ref>(null);
  const tall = useRef<BottomModalV2Ref>(null);
  const form = useRef<BottomModalV2Ref>(null);
  const floating = useRef<BottomModalV2Ref>(null);
  const strict = useRef<BottomModalV2Ref>(null);
  const [lines, setLines] = useState(1);
  const [name, setName] = useState('');
  const [events, setEvents] = useState<string[]>([]);
  const [isPanelVisible, setIsPanelVisible] = useState(false);
  const log = (event: string) => setEvents((logged) => [...logged, event]);

  return (
    <Section title="Bottom sheets">
      <View flexDirection="row" flexWrap="wrap" gap="spacing100">
        <Button type="small" label="Confirmation" onPress={() => confirmation.current?.present()} />
        <Button type="small" label="Tall sheet" onPress={() => tall.current?.present()} />
        <Button type="small" label="Sheet with a field" onPress={() => form.current?.present()} />
        <Button type="small" label="Floating sheet" onPress={() => floating.current?.present()} />
        <Button
          type="small"
          label="Closed by its button only"
          onPress={() => strict.current?.present()}
        />
        <Button type="small" label="Simple panel" onPress={() => setIsPanelVisible(true)} />
      </View>
      <Text variant="bodyS1">Events of the tall sheet: {events.join(', ')}</Text>

      <BottomModalV2 ref={confirmation} onDismiss={() => setLines(1)}>
        <Title variant="headingL" label="Supprimer le RIB ?" marginBottom="spacing100" />
        {Array.from({ length: lines }, (_, line) => (
          <Text key={line} color="grey700" marginBottom="spacing100">
            Vous ne recevrez plus vos remboursements sur ce compte.
          </Text>
        ))}
        <Button label="One more line" marginTop="spacing200" onPress={() => setLines(lines + 1)} />
        <Button type="tertiary" label="Done" onPress={() => confirmation.current?.dismiss()} />
      </BottomModalV2>

      <BottomModalV2
        ref={tall}
        snapPoints={['95%']}
        onRequestClose={() => log('request')}
        onChange={(index) => log(`${index}`)}
        onDismiss={() => log('dismissed')}
      >
        <Title variant="headingL" label="Kies een organisatie" marginBottom="spacing200" />
        <Button type="secondary" label="Close" onPress={() => tall.current?.close()} />
      </BottomModalV2>

      <BottomModalV2 ref={form}>
        <Title variant="headingL" label="Name this card" marginBottom="spacing200" />
        <TextField animated placeholder="Name" value={name} onChangeText={setName} />
      </BottomModalV2>

      <BottomModalV2 ref={floating} detached bottomInset={24} style={{ marginHorizontal: 12 }}>
        <Title variant="headingL" label="Nouveau : archivez vos cartes" marginBottom="spacing100" />
        <Text color="grey700">Glissez une carte vers la gauche pour la ranger.</Text>
      </BottomModalV2>

      <BottomModalV2 ref={strict} enablePanDownToClose={false}>
        <Title variant="headingL" label="Votre demande est envoyée" marginBottom="spacing200" />
        <Button label="Understood" onPress={() => strict.current?.dismiss()} />
      </BottomModalV2>

      <BottomModal isVisible={isPanelVisible} onRequestClose={() => setIsPanelVisible(false)}>
        <Title variant="headingL" label="Simple panel" marginBottom="spacing200" />
        <Button label="Close it" onPress={() => setIsPanelVisible(false)} />
      </BottomModal>
    </Section>
  );
}
