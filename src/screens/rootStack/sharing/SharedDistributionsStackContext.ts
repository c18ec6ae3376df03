import { createContext, use } from 'react';

import type { Recipient, Share } from '@/data/distributions';

interface SharedDistributionsStack {
  /** Stays when the user goes back and chooses another distribution. */
  recipients: readonly Recipient[];
  setRecipients: (recipients: readonly Recipient[]) => void;
  /** Only one share can be in flight, whichever step the user is on. */
  send: (share: Share) => Promise<void>;
  isSending: boolean;
  /** Set once the share has gone through. */
  sent?: Share;
}

/** State shared by the steps of the sharing flow. */
export const SharedDistributionsStackContext = createContext<SharedDistributionsStack>({
  recipients: [],
  setRecipients: () => undefined,
  send: () => Promise.resolve(),
  isSending: false,
});

export const useSharing = () => use(SharedDistributionsStackContext);
