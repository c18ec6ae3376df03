import { createContext, use } from 'react';

import type { Recipient, Share } from '@/data/distributions';

interface SharedDistributionsStack {
  /** Stays when the user goes back and chooses another distribution. */
  recipients: readonly Recipient[];
  setRecipients: (recipients: readonly Recipient[]) => void;
  /** One at a time, whichever step the user is at. */
  send: (share: Share) => Promise<void>;
  isSending: boolean;
  /** What was given away, once it was. */
  sent?: Share;
}

/** What the steps of one share have in common. */
export const SharedDistributionsStackContext = createContext<SharedDistributionsStack>({
  recipients: [],
  setRecipients: () => undefined,
  send: () => Promise.resolve(),
  isSending: false,
});

export const useSharing = () => use(SharedDistributionsStackContext);
