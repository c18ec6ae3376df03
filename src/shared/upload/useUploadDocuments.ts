import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';

import { createUploads } from './createUploads';
import { storeDocuments } from './uploadDocument';

/**
 * Stores documents before the form that needs them is sent. `getPresignedUrls` fails when one of
 * them could not be stored; called again, it sends what is missing. `presignedUrls` holds the keys
 * for the form: of all the documents chosen last, or none.
 */
export function useUploadDocuments() {
  const client = useApolloClient();
  const [presignedUrls, setPresignedUrls] = useState<readonly string[]>([]);
  const [getPresignedUrls] = useState(() =>
    createUploads((files) => storeDocuments(client, files), setPresignedUrls),
  );
  return { getPresignedUrls, presignedUrls };
}
