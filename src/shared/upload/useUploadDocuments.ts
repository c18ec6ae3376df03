import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';

import { createUploads } from './createUploads';
import { uploadDocument } from './uploadDocument';

/**
 * Stores documents before the form that needs them is sent. `getPresignedUrls` fails when one of
 * them could not be stored; called again, it sends what is missing. `presignedUrls` holds the keys
 * for the form: of all the documents chosen last, or none.
 */
export function useUploadDocuments() {
  const client = useApolloClient();
  const [presignedUrls, setPresignedUrls] = useState<readonly string[]>([]);
  const [getPresignedUrls] = useState(() =>
    createUploads((file) => uploadDocument(client, file), setPresignedUrls),
  );
  return { getPresignedUrls, presignedUrls };
}
