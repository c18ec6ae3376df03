import { graphql } from '@/graphql/graphql';

/** A document uploaded by the user. */
export const DOWNLOAD_DOCUMENT = graphql(`
  query DownloadDocument($orgaUuid: ID!, $userUuid: ID!, $docUuid: ID!) {
    downloadFile(orgaUuid: $orgaUuid, userUuid: $userUuid, docUuid: $docUuid) {
      file
      metadata {
        key
        value
      }
    }
  }
`);

/** A receipt or credit note. */
export const DOWNLOAD_DOCUMENT_VOUCHER = graphql(`
  query DownloadVoucher($orgaUuid: ID!, $userUuid: ID!, $docUuid: ID!) {
    downloadVoucherFile(orgaUuid: $orgaUuid, userUuid: $userUuid, docUuid: $docUuid) {
      file
      metadata {
        key
        value
      }
    }
  }
`);
