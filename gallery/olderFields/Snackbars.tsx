import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  BottomSnackbarContext,
  SnackbarContext,
  SnackbarType,
} from '@qirv-uikit/components/overlays';
import { Section } from '../Section';
import { Opener } from './Opener';

export function Snackbars() {
  const {
    showBottomSnackbar,
    hideBottomSnackbar,
    isScreenWithTab,
    setIsScreenWithTab,
    isSmall,
    setIsSmall,
  } = useContext(BottomSnackbarContext);
  const { showSnackbar } = useContext(SnackbarContext);
  const [notice, setNotice] = useState<number>();

  function toggleNotice() {
    if (notice === undefined) {
      const offline = { permanent: true, numberOfLines: 1 };
      setNotice(
        showBottomSnackbar('Vous êtes hors ligne', SnackbarType.Error, offline, null, <></>),
      );
      return;
    }
    hideBottomSnackbar(notice);
    setNotice(undefined);
  }

  return (
    <Section title="Snackbars">
      <View style={styles.openers}>
        <Opener
          label="Success"
          onPress={() => showBottomSnackbar('Your changes are saved', SnackbarType.Success)}
        />
        <Opener
          label="Error, three lines"
          onPress={() =>
            showBottomSnackbar(
              'Une erreur est survenue lors de l’enregistrement de vos informations. ' +
                'Veuillez réessayer dans quelques instants ou contacter notre support.',
              SnackbarType.Error,
            )
          }
        />
        <Opener
          label="Info"
          onPress={() => showBottomSnackbar('Het bankpasje is verwijderd', SnackbarType.Info)}
        />
        <Opener
          label="Archive"
          onPress={() =>
            showBottomSnackbar(
              'Carte archivée',
              SnackbarType.Archive,
              undefined,
              undefined,
              undefined,
              () => showBottomSnackbar('Carte restaurée', SnackbarType.Success),
              'Annuler',
            )
          }
        />
        <Opener
          label="Warning"
          onPress={() => showBottomSnackbar('Uw kaart verloopt binnenkort', SnackbarType.Warning)}
        />
        <Opener label={notice === undefined ? 'Go offline' : 'Go online'} onPress={toggleNotice} />
        <Opener
          label={isScreenWithTab ? 'Without tab bar' : 'With tab bar'}
          onPress={() => setIsScreenWithTab(!isScreenWithTab)}
        />
        <Opener label={isSmall ? 'Wide' : 'Small'} onPress={() => setIsSmall(!isSmall)} />
        <Opener
          label="From the top"
          onPress={() => showSnackbar('Message du haut', SnackbarType.Info)}
        />
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  openers: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
