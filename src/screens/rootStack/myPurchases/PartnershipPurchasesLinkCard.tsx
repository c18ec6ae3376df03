import { useLazyQuery } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { GET_FRANCE_BILLET_SSO_LINK } from '@/data/shops';
import { links } from '@/platform/links';
import { externalLinkIcon } from '@qirv-uikit';
import { useIsTextLarge, LinkCard, useSnackbars, useTheme, View } from '@tivra-uikit';

/** Opens the ticket office's site, where users order their tickets and find them again. */
export function PartnershipPurchasesLinkCard() {
  const isTextLarge = useIsTextLarge();
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { showSnackbar } = useSnackbars();
  // The link signs the user in and only works once: never cache it.
  const [fetchLink, { loading }] = useLazyQuery(GET_FRANCE_BILLET_SSO_LINK, {
    fetchPolicy: 'no-cache',
  });

  async function open() {
    const { data } = await fetchLink({ variables: { path: '' } });
    const response = data?.authenticatedUser?.franceBilletSsoLink;
    if (!response || !('url' in response)) throw new Error('The ticket office returned no URL');
    if (!(await links.canOpen(response.url))) return;
    void track('FranceBilletShortcutPurchasesClicked');
    await links.open(response.url);
  }

  function showFailure() {
    // Leaving the screen aborts the request, which is not worth an error message.
    if (!navigation.isFocused()) return;
    showSnackbar(i18n.t('partnershipScreen.snackbarError'), {
      type: 'error',
      bottomOffset: bottom + spacing['200'],
    });
  }

  return (
    <View paddingHorizontal="200" paddingTop="200">
      <LinkCard
        title={i18n.t('partnershipPurchasesLinkCard.title')}
        // Large text leaves too little room for the orders below.
        description={isTextLarge ? undefined : i18n.t('partnershipPurchasesLinkCard.description')}
        iconRight={externalLinkIcon}
        isLoading={loading}
        onPress={() => void open().catch(showFailure)}
      />
    </View>
  );
}
