import { useId } from 'react';

/**
 * Links an error message to its field, so that screen readers repeat it when the field gets the
 * focus. Browsers need the message's id, phones its text.
 */
export function useErrorAccessibility(message: string | undefined) {
  const id = useId();
  const errorProps = message ? { accessibilityHint: message, 'aria-describedby': id } : undefined;
  return { id, errorProps };
}
