import type { ReactNode } from 'react';

import { TextSizeContext, type TextSize } from '../../utils/largerText';

/** Keeps nested text from scaling further than its parent. */
export const limitNestedFontScale = (children: ReactNode, size: TextSize, maxFontScale?: number) =>
  maxFontScale && maxFontScale < size.fontScale && typeof children === 'object' ? (
    <TextSizeContext value={{ ...size, fontScale: maxFontScale }}>{children}</TextSizeContext>
  ) : (
    children
  );
