import { useApolloClient } from '@apollo/client/react';
import { getActionFromState, getStateFromPath } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { OPENED_NOTIFICATION_KEY } from '@/core/notifications';
import { markInitialLinkRead } from '@/core/session';
import { customerEngagement } from '@/platform/customerEngagement';
import { fastStore } from '@/platform/fastStore';
import { incomingLinks } from '@/platform/incomingLinks';
import { links } from '@/platform/links';
import { push } from '@/platform/push';
import { settings } from '@/platform/settings';
import { useOpenLink } from '@/shared/hooks';
import { navigationRef } from '@/shared/routes';
import { closePanels } from '@tivra-uikit';

import { DeepLinkEnum, useDeepLinkContext } from './DeepLinkContext';
import { lacksMealCard } from './lacksMealCard';
import { linkConfig } from './linkConfig';
import { linkSources } from './linkSources';
import { readLink } from './readLink';
import { useDeepLinkAuthRedirection } from './useDeepLinkAuthRedirection';

/** Stacks that need a meal card. */
const mealCardStacks: readonly string[] = ['FoodStack', 'OrderNewCardStack'];

/** Returns the link that launched the app. Stores the notification that did, if any. */
async function getInitialLink() {
  const message = await push.getInitialMessage();
  if (message?.data.redirectURL) {
    fastStore.set(OPENED_NOTIFICATION_KEY, JSON.stringify(message.data));
  }
  customerEngagement.logEvent('pushNotificationEvent');
  return incomingLinks.getInitial();
}

/**
 * Queues the screen for each of our links. Android sends the app every link to our sites, so pages
 * without a screen open in the in-app browser. All other links are ignored.
 */
export function useIncomingLinks() {
  const client = useApolloClient();
  const { addDeepLink } = useDeepLinkContext();
  const { redirectToTivraAuth, ...signInLink } = useDeepLinkAuthRedirection();
  const [openLink] = useOpenLink();

  async function showPage(page: string) {
    // The sandbox has no website. Without an in-app browser, Android would reopen the app.
    if (settings.webLinkOrigins && (await links.hasInAppBrowser())) await openLink(page);
  }

  const follow = useEffectEvent((url: string | null | undefined) => {
    const link = url && readLink(url, linkSources);
    if (!link) return;
    if (link.authParameter) {
      redirectToTivraAuth(link.authParameter);
      return;
    }
    const state = getStateFromPath(link.path, linkConfig);
    const action = state && getActionFromState(state, linkConfig);
    if (action?.type !== 'NAVIGATE') {
      if (link.page) void showPage(link.page);
      return;
    }
    // If the screen is already in the stack, pop back to it instead of pushing it again.
    const { params } = action.payload;
    const isNested = params && 'screen' in params;
    const payload = {
      ...action.payload,
      params: isNested ? { ...params, pop: true } : params,
      pop: true,
    };
    addDeepLink({
      id: link.path,
      type: DeepLinkEnum.NAVIGATION,
      action: async () => {
        // Ignore the link if there is no meal card. Any other problem is reported by the screen.
        const isUnavailable =
          mealCardStacks.includes(payload.name) && (await lacksMealCard(client).catch(() => false));
        if (isUnavailable) return;
        closePanels();
        navigationRef.dispatch({ ...action, payload });
      },
    });
  });

  useEffect(() => {
    getInitialLink()
      .then(follow)
      .catch((error: unknown) =>
        console.warn('The link that started the app could not be read: ', error),
      )
      .finally(markInitialLinkRead);
    return incomingLinks.subscribe(follow);
  }, []);

  return { signInLink };
}
