import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useGraphqlInfo } from '@/core/gateway';
import { OpenIdConnectTools } from '@/core/session';
import { useAppFeatures, type AppFeatures } from '@/core/state';
import { crashReporter } from '@/platform/crashReporter';
import { plainStore } from '@/platform/plainStore';
import { Divider } from '@/shared/components';
import { Button, SwitchV2, Text, useScreenSpacing } from '@qirv-uikit';

type Flag = {
  [Name in keyof AppFeatures]: AppFeatures[Name] extends boolean ? Name : never;
}[keyof AppFeatures];

const flags: { label: string; hint?: string; name: Flag }[] = [
  {
    label: 'user Feedback Modal :',
    hint: 'Appear only after a purchase flow',
    name: 'userFeedbackModal',
  },
  { label: 'notification Modal :', name: 'notificationModal' },
  { label: 'archive Feature Modal :', name: 'showArchiveFeatureModal' },
  { label: 'share and remember Feature Modal :', name: 'showRememberFeatureModal' },
  { label: 'update AppModal :', name: 'updateAppModal' },
  { label: 'Offline :', hint: 'fake offline', name: 'isOffline' },
];

/** For testing UI states manually on a device. Not translated. */
export function DevMenuScreen() {
  const navigation = useNavigation();
  const { margin } = useScreenSpacing();
  const { bottom } = useSafeAreaInsets();
  const { appFeatures, setAppFeatures } = useAppFeatures();
  const { client, clearCache } = useGraphqlInfo();

  const resetCache = () => {
    void client?.clearStore();
    void clearCache();
  };

  const actions: [string, () => void][] = [
    ['<3', () => navigation.navigate('TivraBird')],
    ['See GraphQL cache', () => navigation.navigate('DevCache')],
    ['See App infos', () => navigation.navigate('DevInfos')],
    ['Reset plain store', () => void plainStore.clear()],
    ['Revoke token', () => void OpenIdConnectTools.getInstance().revoke()],
    ['Reset GraphQL cache', resetCache],
    ['Crash App', () => crashReporter.crash()],
  ];

  return (
    <ScrollView
      contentContainerStyle={{ padding: margin, paddingBottom: bottom + 200 }}
      testID="tivra-dev-menu"
    >
      <Text variant="headingM">ACTION MENU</Text>
      <Text variant="bodyM1">Use only for check UI, not for functional flow</Text>
      {flags.map(({ label, hint, name }) => (
        <View key={name} style={styles.row}>
          <View style={styles.label}>
            <Text variant="bodyM1">{label}</Text>
            {hint && <Text variant="bodyS1">{hint}</Text>}
          </View>
          <SwitchV2
            aria-label={label}
            checked={appFeatures[name]}
            handlePress={(isOn) => setAppFeatures({ [name]: isOn })}
          />
        </View>
      ))}
      <Divider />
      {actions.map(([label, action]) => (
        <Button key={label} label={label} marginTop="spacing200" onPress={action} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8, minHeight: 52 },
  label: { flex: 1 },
});
