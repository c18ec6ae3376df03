import { ActivityIndicator, StyleSheet } from 'react-native';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { toCardEvent, type PurchasedCard } from '@/data/purchasedCards';
import { Button, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { CodeBar } from './CodeBar';
import { CodeBarFrame } from './CodeBarFrame';
import { RenderCardCodeInformation } from './RenderCardCodeInformation';
import { useCardBarcode } from './useCardBarcode';
import { useVoucher } from './useVoucher';
import { getVoucherParts } from './voucherRules';

/** What to show at the till: the barcode, the codes or a button that opens the voucher. */
export function DisplayVoucher({ card }: { card: PurchasedCard }) {
  const { i18n } = useLocalization();
  const { colors } = useTheme();
  const { state, file } = useCardBarcode(card);
  const { getSourcePDF, loadingPDF, hasFailed } = useVoucher(card);
  const { content, button } = getVoucherParts(card, state, hasFailed);
  const openVoucher = () => void getSourcePDF({ isBarcodeShown: content === 'barcode' });

  function showPdf() {
    void track('voucherPdfClicked', { item: toCardEvent(card) });
    openVoucher();
  }

  return (
    <View gap="spacing200">
      {content === 'barcode' && file && <CodeBar barCodeUriImage={file} card={card} />}
      {(content === 'loader' || content === 'codes') && (
        <CodeBarFrame isLoading={content === 'loader'}>
          <RenderCardCodeInformation codes={card.codes} />
        </CodeBarFrame>
      )}
      {button === 'page' && (
        <Button
          type={content ? 'secondary' : 'primary'}
          label={i18n.t('purchaseTabInShop.externalLinkButtonLabel')}
          disabled={loadingPDF}
          onPress={openVoucher}
        />
      )}
      {button === 'pdf' && (
        <Button
          testID="tivra-purchase-tab-in-shop-pdf-cta"
          type={content ? 'secondary' : 'primary'}
          label={i18n.t('purchaseTabInShop.pdfButtonLabel')}
          iconRight={
            loadingPDF && (
              <ActivityIndicator
                color={content ? colors.grey800 : colors.white}
                style={styles.spinner}
              />
            )
          }
          isLoading={loadingPDF}
          disabled={loadingPDF}
          onPress={showPdf}
        />
      )}
    </View>
  );
}

// Positioned absolutely, so that the label does not move.
const styles = StyleSheet.create({ spinner: { position: 'absolute', right: 0 } });
