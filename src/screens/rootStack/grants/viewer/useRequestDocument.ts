import { useCustomQuery } from '@/core/gateway';
import type { ExportedFile } from '@/platform/fileExport.types';
import type { Loadable } from '@/shared/page';

import type { GrantScreensParams } from '../routes';
import { DOWNLOAD_DOCUMENT, DOWNLOAD_DOCUMENT_VOUCHER } from './documents';

type Metadata = readonly { key: string; value: string }[] | null | undefined;

/** Timeout (ms), allowing for the largest document on a slow connection. */
const TIMEOUT = 120_000;

/** The last entry counts. */
const getMetadata = (metadata: Metadata, key: string) =>
  metadata?.findLast((entry) => entry.key === key)?.value ?? '';

/** A request's document. Never cached, as it is personal. */
export function useRequestDocument({
  isVoucher = false,
  ...variables
}: GrantScreensParams['MySubventionRequestAttachmentDisplay']): Loadable<ExportedFile> {
  const options = {
    variables,
    fetchPolicy: 'no-cache',
    context: { timeLimit: TIMEOUT },
  } as const;
  const document = useCustomQuery(DOWNLOAD_DOCUMENT, { ...options, skip: isVoucher });
  const voucher = useCustomQuery(DOWNLOAD_DOCUMENT_VOUCHER, { ...options, skip: !isVoucher });
  const { error, loading, refetch } = isVoucher ? voucher : document;
  const { file, metadata } = document.data?.downloadFile ?? voucher.data?.downloadVoucherFile ?? {};
  const type = getMetadata(metadata, 'content-type');
  // The file name may contain a path.
  const name = getMetadata(metadata, 'filename').split(/[\\/]/).at(-1) || 'document';
  const isEmpty = !loading && !(file && type);
  return {
    data: file && type ? { name, type, content: file } : undefined,
    loading,
    error: error ?? (isEmpty ? new Error('The document has no content') : undefined),
    refetch,
  };
}
