import type { ReactNode } from 'react';

import { TextSizeContext, type TextSize } from '../../utils/largerText';

/** Keeps nested text from scaling further than its parent. */
export const limitNestedFontScale = (children: ReactNode, size: TextSize, limit?: number) =>
  limit && limit < size.fontScale && typeof children === 'object' ? (
    <TextSizeContext value={{ ...size, fontScale: limit }}>{children}</TextSizeContext>
  ) : (
    children
  );
