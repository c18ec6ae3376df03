import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { CURRENT_USER, useAuth } from '@/core/session';
import { useCustomQuery } from '@/shared/query';
import { MenuItem } from '@qirv-uikit';
import { Text, useTheme, View } from '@tivra-uikit';

import { LogoutConfirmation } from './LogoutConfirmation';

/** Long enough for the confirmation to be seen closing. */
const SIGN_OUT_DELAY = 300;

export function AccountScreen() {
  const { i18n } = useLocalization();
  const { colors } = useTheme();
  const { signOut } = useAuth();
  const { data } = useCustomQuery(CURRENT_USER, { fetchPolicy: 'cache-first' });
  const [isAsking, setIsAsking] = useState(false);
  const [isSigningOut, setIsSigningOut] = useState(false);
  const user = data?.authenticatedUser;

  const cancel = () => {
    void track('disconnectionModalCancel');
    setIsAsking(false);
  };

  const confirm = () => {
    void track('disconnectionModalLogOff');
    void track('signOut');
    setIsAsking(false);
    setIsSigningOut(true);
    setTimeout(() => void signOut(), SIGN_OUT_DELAY);
  };

  return (
    <ScrollView
      style={{ backgroundColor: colors.neutralBackgroundBase }}
      contentContainerStyle={styles.content}
    >
      <View style={styles.user}>
        <Text variant="headingMd">{[user?.firstName, user?.lastName].join(' ')}</Text>
        <Text color="neutralForegroundBalanced">{user?.mail}</Text>
      </View>
      <MenuItem
        testID="tivra-account-logout"
        hideArrow
        title={i18n.t('account.logout')}
        titleStyle={{ color: colors.brand }}
        disabled={isSigningOut}
        onPress={() => setIsAsking(true)}
      />
      <LogoutConfirmation isVisible={isAsking} onCancel={cancel} onConfirm={confirm} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, padding: 24 },
  user: { gap: 4 },
});
