import { Children, isValidElement, type PropsWithChildren, type ReactNode } from 'react';

/** What a text says, its inner texts included. */
export const wordsOf = (text: ReactNode): string =>
  Children.toArray(text)
    .map((part) =>
      isValidElement<PropsWithChildren>(part) ? wordsOf(part.props.children) : String(part),
    )
    .join('');
