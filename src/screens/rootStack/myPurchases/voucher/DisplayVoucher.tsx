import { useState } from 'react';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { toCardEvent, type PurchasedCard } from '@/data/purchasedCards';
import { Button } from '@qirv-uikit/components/button';

import { CodeBar } from './CodeBar';
import { CodeBarFrame } from './CodeBarFrame';
import { RenderCardCodeInformation } from './RenderCardCodeInformation';
import { useCardBarcode } from './useCardBarcode';
import { getVoucherParts } from './voucherRules';

export interface DisplayVoucherProps {
  card: PurchasedCard;
  getPdf: () => Promise<boolean>;
  loadingPdf: boolean;
}

export function DisplayVoucher({ card, getPdf, loadingPdf }: DisplayVoucherProps) {
  const { i18n } = useLocalization();
  const { state, file } = useCardBarcode(card);
  const [hasFailed, setHasFailed] = useState(false);
  const { first, hasPdfButton } = getVoucherParts(card, state, hasFailed);

  async function openVoucher() {
    setHasFailed(!(await getPdf()));
  }

  function showPdf() {
    void track('voucherPdfClicked', { item: toCardEvent(card) });
    void openVoucher();
  }

  return (
    <>
      {first === 'barcode' && file && <CodeBar barCodeUriImage={file} card={card} />}
      {first === 'loader' && <CodeBarFrame isLoading />}
      {first === 'codes' && (
        <CodeBarFrame>
          <RenderCardCodeInformation codes={card.codes} />
        </CodeBarFrame>
      )}
      {first === 'pageButton' && (
        <Button
          marginTop="spacing400"
          label={i18n.t('purchaseTabInShop.externalLinkButtonLabel')}
          onPress={() => void openVoucher()}
        />
      )}
      {hasPdfButton && (
        <Button
          testID="tivra-purchase-tab-in-shop-pdf-cta"
          type={first ? 'secondary' : 'primary'}
          marginTop="spacing400"
          label={i18n.t('purchaseTabInShop.pdfButtonLabel')}
          isLoading={loadingPdf}
          disabled={loadingPdf}
          onPress={showPdf}
        />
      )}
    </>
  );
}
