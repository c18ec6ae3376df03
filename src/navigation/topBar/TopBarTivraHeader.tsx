import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { BounceIn } from 'react-native-reanimated';

import { track } from '@/core/analytics';
import { useCurrentConnectivity } from '@/core/connectivity';
import { useCustomQuery } from '@/core/gateway';
import { useLocalization, useUserLanguage } from '@/core/localization';
import { CURRENT_USER } from '@/core/session';
import { useProfileHandlerInfos, useProfileState } from '@/data/profile';
import { useAsyncPurchaseProvider } from '@/data/purchase';
import { getFirstPage, PURCHASED_CARDS } from '@/data/purchasedCards';
import { Deferred } from '@/shared/Deferred';
import { TivraHeaderSubTitle, TivraHeaderTitle, type StackHeaderProps } from '@/shared/headers';
import { useScreenSpacing } from '@qirv-uikit';
import { Badge, Button, Header, useTheme } from '@tivra-uikit';

import { accountIcon, giftIcon } from './icons';

type TopBarTivraHeaderProps = StackHeaderProps & {
  title?: string;
  subTitle?: string;
  subTitleComponent?: ReactNode;
  shouldShowPurchases?: boolean;
};

const enter = BounceIn.delay(300).duration(600);

/** The home's header: the focused tab's title, with buttons for orders and account. */
export function TopBarTivraHeader({
  title,
  subTitle,
  subTitleComponent,
  shouldShowPurchases = false,
  options,
  route: _route,
  navigation: _navigation,
  back: _back,
  ...rest
}: TopBarTivraHeaderProps) {
  const { colors } = useTheme();
  const { margin, isLarge } = useScreenSpacing();
  const routeTitle = typeof options?.headerTitle === 'string' ? options.headerTitle : '';
  const shownTitle = title ?? routeTitle;

  return (
    <Header
      divider
      noHeaderLeft
      style={{ backgroundColor: colors.neutralBackgroundBase, paddingLeft: margin }}
      centralComponent={
        shownTitle ? (
          <TivraHeaderTitle
            title={shownTitle}
            style={[styles.title, !isLarge && styles.smallTitle]}
          />
        ) : undefined
      }
      options={{
        headerRight: () => (
          <Deferred>
            <TopBarButtons shouldShowPurchases={shouldShowPurchases} />
          </Deferred>
        ),
        ...options,
      }}
      {...rest}
    >
      {subTitle && <TivraHeaderSubTitle subTitle={subTitle} />}
      {subTitleComponent}
    </Header>
  );
}

function TopBarButtons({ shouldShowPurchases }: { shouldShowPurchases: boolean }) {
  const navigation = useNavigation();
  const { i18n } = useLocalization();
  const { spacing } = useTheme();
  const { isBadgeShown, numberOfPurchaseNotViewed } = useAsyncPurchaseProvider();
  const { profileHandlerInfos } = useProfileHandlerInfos();
  useProfileState();
  const cards = useCustomQuery(PURCHASED_CARDS, {
    variables: getFirstPage('active', useUserLanguage()),
    fetchPolicy: 'cache-first',
    returnPartialData: true,
  });
  const { networkStatus, error } = useCustomQuery(CURRENT_USER, { fetchPolicy: 'cache-first' });
  const connectivityState = useCurrentConnectivity(networkStatus, error);
  const hasCards = Boolean(cards.data?.authenticatedUser?.purchasedCards?.items?.length);

  const open = (label: 'orders' | 'account', route: 'MyPurchases' | 'AccountStack') => {
    void track('topBarClicked', { label });
    navigation.navigate(route);
  };

  return (
    <View style={styles.buttons}>
      {(shouldShowPurchases || hasCards) && (
        <Animated.View entering={enter}>
          <Badge
            active={isBadgeShown}
            value={numberOfPurchaseNotViewed ?? undefined}
            size="MEDIUM"
            badgeStyle={{ top: numberOfPurchaseNotViewed?.length === 1 ? -9 : -12 }}
          >
            <Button
              variant="neutralTertiarySmall"
              icon={giftIcon}
              iconSize={24}
              aria-label={i18n.t('wallet.giftCardsAndTickets.title')}
              testID="tivra-top-bar-purchases"
              onPress={() => open('orders', 'MyPurchases')}
            />
          </Badge>
        </Animated.View>
      )}
      <Animated.View entering={enter}>
        {connectivityState !== 'API_PROBLEM' && (
          <Badge
            active={profileHandlerInfos.profileStatus === 'INCOMPLETE'}
            size="SMALL"
            right={spacing['100']}
          >
            <Button
              variant="neutralTertiarySmall"
              icon={accountIcon}
              iconSize={24}
              aria-label={i18n.t('account.title')}
              testID="tivra-top-bar-account"
              onPress={() => open('account', 'AccountStack')}
            />
          </Badge>
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'left' },
  smallTitle: { fontSize: 18 },
  // The touch targets are taller than the title.
  buttons: { flexDirection: 'row', alignItems: 'flex-end', marginVertical: -10 },
});
