import { graphql } from '@/graphql/graphql';

/** The card's barcode as a JPEG, for shops that scan it from the phone. */
export const GENERATE_CARD_BAR_CODE = graphql(`
  query GenerateCardBarcode($cardId: Long!) {
    generateCardBarcode(cardId: $cardId) {
      ... on GiftError {
        code
        message
      }
      ... on GiftFile {
        file
      }
    }
  }
`);

/** The voucher that a shop reads, as a PDF. */
export const DOWNLOAD_CARD_VOUCHER = graphql(`
  query DownloadCardVoucher($cardId: Long!, $beneficiaryId: ID) {
    downloadCardVoucher(cardId: $cardId, beneficiaryId: $beneficiaryId) {
      ... on GiftError {
        code
        message
      }
      ... on GiftFile {
        file
      }
    }
  }
`);

export const GET_CARD_CODES = graphql(`
  query GetCardCodes($beneficiaryId: ID!, $cardId: Long!) {
    purchasedCard(beneficiaryId: $beneficiaryId, cardId: $cardId) {
      id
      ... on StandardCard {
        codes {
          primary
          secondary
          locationUrl
        }
      }
    }
  }
`);
