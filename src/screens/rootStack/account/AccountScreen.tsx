import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import {
  BottomModalV2,
  Button,
  getFontFamily,
  MenuItem,
  Text,
  useScreenSpacing,
} from '@qirv-uikit';
import { globeIcon, userIcon } from '@qirv-uikit/icons';
import { IllustrationType, InfoBanner, useTheme } from '@tivra-uikit';
import type { SheetRef } from '@tivra-uikit/components/sheet';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { track } from '@/core/analytics';
import { useCurrentConnectivity } from '@/core/connectivity';
import { useLocalization } from '@/core/localization';
import { CURRENT_USER, useAuth } from '@/core/session';
import { useProfileHandlerInfos } from '@/data/profile';
import { tapLightly } from '@/platform/haptics';
import { Divider, ErrorTypeAnimation, GenericErrorComponent } from '@/shared/components';
import { useOpenLink } from '@/shared/hooks';
import { useCustomQuery } from '@/shared/query';
import type { AccountStackParams } from '@/shared/routes';

import { findSites } from './findSites';
import { LogoutModal } from './LogoutModal';
import { useDeveloperEntry } from './useDeveloperEntry';

/** Lets the press be felt before the whole screen goes. */
const SIGN_OUT_DELAY = 300;

export function AccountScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<AccountStackParams, 'Account'>>();
  const { i18n } = useLocalization();
  const { colors, fontFamily, fontSize } = useTheme();
  const { margin } = useScreenSpacing();
  const { bottom } = useSafeAreaInsets();
  const { signOut } = useAuth();
  const { profileHandlerInfos } = useProfileHandlerInfos();
  const { isDeveloper, takesPart } = useDeveloperEntry();
  const [openLink] = useOpenLink();
  const siteSheet = useRef<SheetRef>(null);
  const [isAsking, setIsAsking] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);
  const { data, networkStatus, error } = useCustomQuery(CURRENT_USER);
  const connectivityState = useCurrentConnectivity(networkStatus, error);
  const sites = findSites(data?.authenticatedUser?.kalumsitesInfo);
  const isIncomplete = profileHandlerInfos.profileStatus === 'INCOMPLETE';

  const openSite = () => {
    if (sites.length > 1) siteSheet.current?.present();
    else if (sites[0]) void openLink(sites[0].url);
  };

  const openFromLink = useEffectEvent(openSite);
  const isOpenedByLink = Boolean(params?.fromQuickActions) && sites.length > 0;
  useEffect(() => {
    if (isOpenedByLink) openFromLink();
  }, [isOpenedByLink]);

  const leave = () => {
    void track('disconnectionModalLogOff');
    void track('signOut');
    tapLightly();
    setIsAsking(false);
    setIsLeaving(true);
    setTimeout(() => void signOut(), SIGN_OUT_DELAY);
  };

  if (connectivityState === 'API_PROBLEM') {
    return (
      <GenericErrorComponent
        noCTA
        errorTypeAnimation={ErrorTypeAnimation.MAINTENANCE_ANIMATION}
        title={i18n.t('genericErrorScreen.apiProblem.title')}
        content={i18n.t('genericErrorScreen.apiProblem.content')}
      />
    );
  }

  const sectionTitle = {
    ...getFontFamily(fontFamily.inter, 'medium'),
    fontSize: fontSize.fontSize75,
  };
  return (
    <View style={[styles.screen, { backgroundColor: colors.neutralBackgroundBase }]}>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom + 16 }}
      >
        {isIncomplete && (
          <InfoBanner
            largeBanner
            title={i18n.t('account.banner.title')}
            description={i18n.t('account.banner.description')}
            illustrationType={IllustrationType.comment}
          />
        )}
        <View style={{ paddingHorizontal: margin }}>
          <Text role="heading" color="grey500" style={[styles.section, sectionTitle]}>
            {i18n.t('account.titleProfile').toLocaleUpperCase()}
          </Text>
          <MenuItem
            icon={userIcon}
            title={i18n.t('account.profile')}
            description={i18n.t('account.profileDescription')}
            highlight={isIncomplete}
            disabled={isLeaving}
            testID="tivra-account-profile"
            onPress={() => navigation.navigate('AccountStack', { screen: 'Profile' })}
            {...takesPart('profile')}
          />
          {sites.length > 0 && (
            <>
              <Text role="heading" color="grey500" style={[styles.section, sectionTitle]}>
                {i18n.t('account.titleOrganization').toLocaleUpperCase()}
              </Text>
              <MenuItem
                hideArrow
                icon={globeIcon}
                title={i18n.t('account.myCSE')}
                description={i18n.t('account.myCSEDescription')}
                disabled={isLeaving}
                testID="tivra-account-site"
                onPress={openSite}
              />
              <Divider />
            </>
          )}
          <MenuItem
            hideArrow
            title={i18n.t('account.about')}
            disabled={isLeaving}
            testID="tivra-account-about"
            onPress={() => navigation.navigate('AccountStack', { screen: 'About' })}
            {...takesPart('about')}
          />
          <MenuItem
            hideArrow
            title={i18n.t('account.help')}
            disabled={isLeaving}
            testID="tivra-account-help"
            onPress={() => navigation.navigate('AccountStack', { screen: 'Help' })}
            {...takesPart('help')}
          />
          <MenuItem
            hideArrow
            title={i18n.t('account.logout')}
            titleStyle={{ color: colors.brand }}
            disabled={isLeaving}
            testID="tivra-account-logout"
            onPress={() => setIsAsking(true)}
          />
          {isDeveloper && (
            <Button
              type="secondary"
              label="Devtools"
              testID="tivra-account-devtools"
              onPress={() => navigation.navigate('DevMenu')}
            />
          )}
        </View>
      </ScrollView>
      {isLeaving && <ActivityIndicator size="large" color={colors.brand} style={styles.leaving} />}
      {isAsking && (
        <LogoutModal
          onClose={() => setIsAsking(false)}
          onCancel={() => {
            void track('disconnectionModalCancel');
            setIsAsking(false);
          }}
          onConfirm={leave}
        />
      )}
      <BottomModalV2 ref={siteSheet} accessibilityLabel={i18n.t('account.siteModalTitle')}>
        <Text variant="headingS" textAlign="center" marginBottom="spacing200">
          {i18n.t('account.siteModalTitle')}
        </Text>
        {sites.map(({ url, name }) => (
          <Button key={url} type="tertiary" label={name} onPress={() => void openLink(url)} />
        ))}
        <Button
          type="tertiary"
          label={i18n.t('account.siteModalButton')}
          onPress={() => siteSheet.current?.dismiss()}
        />
      </BottomModalV2>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  section: { marginTop: 24, marginBottom: 8, letterSpacing: 0.4 },
  leaving: { position: 'absolute', top: 24, alignSelf: 'center' },
});
