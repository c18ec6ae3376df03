import type { ReactNode } from 'react';

import { TextSizeContext, type TextSize } from '../../utils/largerText';

/** Texts inside a text grow no further than it does. */
export const growTogether = (children: ReactNode, size: TextSize, limit?: number) =>
  limit && limit < size.growth && typeof children === 'object' ? (
    <TextSizeContext value={{ ...size, growth: limit }}>{children}</TextSizeContext>
  ) : (
    children
  );
