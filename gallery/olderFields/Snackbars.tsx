import { useContext, useState } from 'react';

import { BottomSnackbarContext, Button, SnackbarContext, SnackbarType, View } from '@qirv-uikit';

import { Section } from '../Section';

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
  const [offlineSnackbarId, setOfflineSnackbarId] = useState<number>();

  function toggleOffline() {
    if (offlineSnackbarId === undefined) {
      const offline = { permanent: true, numberOfLines: 1 };
      setOfflineSnackbarId(
        showBottomSnackbar('Vous êtes hors ligne', SnackbarType.Error, offline, null, <></>),
      );
      return;
    }
    hideBottomSnackbar(offlineSnackbarId);
    setOfflineSnackbarId(undefined);
  }

  return (
    <Section title="Snackbars">
      <View flexDirection="row" flexWrap="wrap" gap="spacing100">
        <Button
          type="small"
          label="Success"
          onPress={() => showBottomSnackbar('Your changes are saved', SnackbarType.Success)}
        />
        <Button
          type="small"
          label="Error, three lines"
          onPress={() =>
            showBottomSnackbar(
              'Une erreur est survenue lors de l’enregistrement de vos informations. ' +
                'Veuillez réessayer dans quelques instants ou contacter notre support.',
              SnackbarType.Error,
            )
          }
        />
        <Button
          type="small"
          label="Info"
          onPress={() => showBottomSnackbar('Het bankpasje is verwijderd', SnackbarType.Info)}
        />
        <Button
          type="small"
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
        <Button
          type="small"
          label="Warning"
          onPress={() => showBottomSnackbar('Uw kaart verloopt binnenkort', SnackbarType.Warning)}
        />
        <Button
          type="small"
          label={offlineSnackbarId === undefined ? 'Go offline' : 'Go online'}
          onPress={toggleOffline}
        />
        <Button
          type="small"
          label={isScreenWithTab ? 'Without tab bar' : 'With tab bar'}
          onPress={() => setIsScreenWithTab(!isScreenWithTab)}
        />
        <Button
          type="small"
          label={isSmall ? 'Wide' : 'Small'}
          onPress={() => setIsSmall(!isSmall)}
        />
        <Button
          type="small"
          label="From the top"
          onPress={() => showSnackbar('Message du haut', SnackbarType.Info)}
        />
      </View>
    </Section>
  );
}
