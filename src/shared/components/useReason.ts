import { useId } from 'react';

/**
 * Ties what is wrong with a field to it: screen readers tell it again when one comes back. A browser
 * needs the message's own place for it, a phone its words.
 */
export function useReason(message: string | undefined) {
  const id = useId();
  const reason = message ? { accessibilityHint: message, 'aria-describedby': id } : undefined;
  return { id, reason };
}
