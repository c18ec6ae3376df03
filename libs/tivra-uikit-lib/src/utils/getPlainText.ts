import { Children, isValidElement, type PropsWithChildren, type ReactNode } from 'react';

/** The plain text of a node, including nested text. */
export const getPlainText = (text: ReactNode): string =>
  Children.toArray(text)
    .map((part) =>
      isValidElement<PropsWithChildren>(part) ? getPlainText(part.props.children) : String(part),
    )
    .join('');
