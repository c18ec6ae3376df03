import { useEffect, useState, type ReactNode } from 'react';
import { PixelRatio, ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

import { NotificationTools } from '@/core/notifications';
import { OpenIdConnectTools } from '@/core/session';
import { plainStore } from '@/platform/plainStore';
import { secureStore } from '@/platform/secureStore';
import { system } from '@/platform/system';
import { getFontFamily, Text, useScreenSpacing } from '@qirv-uikit';

import { maskStoredText } from './maskSecrets';

type Infos = { pushToken?: string | null; hasRefreshToken?: boolean; storage?: string };

const readStorage = async () =>
  JSON.stringify(
    (await plainStore.getAll()).map(([key, value]) => [key, maskStoredText(value)]),
    null,
    2,
  );

export function DevInfosScreen() {
  const { margin } = useScreenSpacing();
  const { width, height } = useWindowDimensions();
  const [infos, setInfos] = useState<Infos>({});

  useEffect(() => {
    const add = (part: Infos) => setInfos((previous) => ({ ...previous, ...part }));
    const { REFRESH_TOKEN_KEY } = OpenIdConnectTools;
    void NotificationTools.getUserFcmToken().then((pushToken) => add({ pushToken }));
    void secureStore
      .get(REFRESH_TOKEN_KEY)
      .then((token) => add({ hasRefreshToken: token !== null }));
    readStorage().then(
      (storage) => add({ storage }),
      () => undefined,
    );
  }, []);

  return (
    <ScrollView contentContainerStyle={{ padding: margin, paddingBottom: 200 }}>
      <Heading>Device Info :</Heading>
      <Text>{`OS: ${system.name} ${system.osVersion}`}</Text>
      <Text>{`Ecran: ${width} x ${height}`}</Text>
      <Text>{`Densité: x${PixelRatio.get()}`}</Text>
      {infos.pushToken && (
        <>
          <Heading>FcmToken :</Heading>
          <Text>{`•••• ${infos.pushToken.slice(-4)}`}</Text>
        </>
      )}
      <Heading>Storage :</Heading>
      <Text>{infos.storage}</Text>
      <Heading>Keychains :</Heading>
      <Text>
        {`${OpenIdConnectTools.REFRESH_TOKEN_KEY}: ${infos.hasRefreshToken ? 'stored' : 'none'}`}
      </Text>
      <Heading>GraphQL cache : see DevCache</Heading>
    </ScrollView>
  );
}

const Heading = ({ children }: { children: ReactNode }) => (
  <Text style={[styles.heading, getFontFamily('Inter', 'bold')]}>{children}</Text>
);

const styles = StyleSheet.create({ heading: { fontSize: 16, marginTop: 16 } });
