import { useRef, useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';

import { BottomModal, BottomModalV2, type BottomModalV2Ref } from '@qirv-uikit/components/overlays';
import { Section } from '../Section';
import { Opener } from './Opener';

export function Sheets() {
  const confirmation = useRef<BottomModalV2Ref>(null);
  const tall = useRef<BottomModalV2Ref>(null);
  const form = useRef<BottomModalV2Ref>(null);
  const floating = useRef<BottomModalV2Ref>(null);
  const strict = useRef<BottomModalV2Ref>(null);
  const [lines, setLines] = useState(1);
  const [notices, setNotices] = useState<string[]>([]);
  const [isPanelVisible, setIsPanelVisible] = useState(false);
  const hear = (notice: string) => setNotices((heard) => [...heard, notice]);

  return (
    <Section title="Bottom sheets">
      <View style={styles.openers}>
        <Opener label="Confirmation" onPress={() => confirmation.current?.present()} />
        <Opener label="Tall sheet" onPress={() => tall.current?.present()} />
        <Opener label="Sheet with a field" onPress={() => form.current?.present()} />
        <Opener label="Floating sheet" onPress={() => floating.current?.present()} />
        <Opener label="Closed by its button only" onPress={() => strict.current?.present()} />
        <Opener label="Simple panel" onPress={() => setIsPanelVisible(true)} />
      </View>
      <Text style={styles.text}>The tall sheet told: {notices.join(', ')}</Text>

      <BottomModalV2
        ref={confirmation}
        onDismiss={() => setLines(1)}
        contentContainerStyle={styles.content}
      >
        <Text style={styles.title}>Supprimer le RIB ?</Text>
        {Array.from({ length: lines }, (_, line) => (
          <Text key={line} style={styles.text}>
            Vous ne recevrez plus vos remboursements sur ce compte.
          </Text>
        ))}
        <Opener label="One more line" onPress={() => setLines(lines + 1)} />
        <Opener label="Done" onPress={() => confirmation.current?.dismiss()} />
      </BottomModalV2>

      <BottomModalV2
        ref={tall}
        snapPoints={['95%']}
        onRequestClose={() => hear('request')}
        onChange={(index) => hear(`${index}`)}
        onDismiss={() => hear('dismissed')}
      >
        <Text style={styles.title}>Kies een organisatie</Text>
        <Opener label="Close" onPress={() => tall.current?.close()} />
      </BottomModalV2>

      <BottomModalV2 ref={form}>
        <Text style={styles.title}>Name this card</Text>
        <TextInput aria-label="Name" placeholder="Name" style={styles.input} />
      </BottomModalV2>

      <BottomModalV2 ref={floating} detached bottomInset={24} style={styles.floating}>
        <Text style={styles.title}>Nouveau : archivez vos cartes</Text>
        <Text style={styles.text}>Glissez une carte vers la gauche pour la ranger.</Text>
      </BottomModalV2>

      <BottomModalV2 ref={strict} enablePanDownToClose={false}>
        <Text style={styles.title}>Votre demande est envoyée</Text>
        <Opener label="Understood" onPress={() => strict.current?.dismiss()} />
      </BottomModalV2>

      <BottomModal isVisible={isPanelVisible} onRequestClose={() => setIsPanelVisible(false)}>
        <Text style={styles.title}>Simple panel</Text>
        <Opener label="Close it" onPress={() => setIsPanelVisible(false)} />
      </BottomModal>
    </Section>
  );
}

const styles = StyleSheet.create({
  openers: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  title: { fontFamily: 'BricolageGrotesque-Bold', fontSize: 22, color: '#1A1B1D', marginBottom: 8 },
  text: { fontFamily: 'Inter-Regular', fontSize: 15, color: '#61666B', marginBottom: 8 },
  input: { borderWidth: 1, borderColor: '#CCCCCC', borderRadius: 12, padding: 14, fontSize: 16 },
  content: { gap: 8 },
  floating: { marginHorizontal: 12 },
});
