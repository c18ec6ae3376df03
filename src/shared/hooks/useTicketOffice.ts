import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalization } from '@/core/localization';
import { GET_FRANCE_BILLET_SSO_LINK } from '@/data/shops';
import { links } from '@/platform/links';
import { useSnackbars, useTheme } from '@tivra-uikit';

/** Leaves time to see the success state. */
const OPENING_DELAY = 2000;

type Opening = { control: number; isSuccess: boolean };

/**
 * Opens the partner's site with the user signed in. Each button passes a `control` number of its
 * own: pressing it again does nothing, pressing another one cancels the first. Everything is
 * cancelled once the buttons are hidden.
 */
export function useTicketOffice({ isShown = true } = {}) {
  const client = useApolloClient();
  const { i18n } = useLocalization();
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { showSnackbar } = useSnackbars();
  const [opening, setOpening] = useState<Opening>();
  const current = useRef<{ control: number; cancel: () => void }>(undefined);

  useEffect(() => {
    if (!isShown) return undefined;
    return () => {
      current.current?.cancel();
      current.current = undefined;
      setOpening(undefined);
    };
  }, [isShown]);

  async function fetchUrl(path: string): Promise<string> {
    const { data } = await client.query({
      query: GET_FRANCE_BILLET_SSO_LINK,
      variables: { path },
      fetchPolicy: 'no-cache',
    });
    const link = data?.authenticatedUser?.franceBilletSsoLink;
    if (!link || !('url' in link) || !(await links.canOpen(link.url))) {
      throw new Error('The ticket office has no usable URL.');
    }
    return link.url;
  }

  async function handleRedirection(control: number, path = '/') {
    if (current.current?.control === control) return;
    current.current?.cancel();
    const pendingPage = links.openLater();
    const request = { control, cancel: pendingPage.cancel };
    current.current = request;
    const isCurrent = () => current.current === request;
    setOpening({ control, isSuccess: false });
    try {
      const url = await fetchUrl(path);
      if (!isCurrent()) return;
      setOpening({ control, isSuccess: true });
      await new Promise((resolve) => setTimeout(resolve, OPENING_DELAY));
      if (isCurrent()) await pendingPage.open(url);
    } catch (error) {
      console.warn('The ticket office could not be opened: ', error);
      if (!isCurrent()) return;
      pendingPage.cancel();
      showSnackbar(i18n.t('partnershipScreen.snackbarError'), {
        type: 'error',
        bottomOffset: bottom + spacing['200'],
      });
    } finally {
      if (isCurrent()) {
        current.current = undefined;
        setOpening(undefined);
      }
    }
  }

  const getButtonState = (control: number) => ({
    isLoading: opening?.control === control && !opening.isSuccess,
    isSuccess: opening?.control === control && opening.isSuccess,
  });

  return { handleRedirection, getButtonState };
}
