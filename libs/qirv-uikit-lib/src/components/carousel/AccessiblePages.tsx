import { View, type KeyDownEvent } from 'react-native';

import type { AccessiblePagesProps } from './AccessiblePages.types';

/** The arrow keys change the page. Screen readers announce the new one, except during auto-play. */
export function AccessiblePages({
  turnPage,
  positionLabel,
  isPlaying,
  ...rest
}: AccessiblePagesProps) {
  const pagerProps = positionLabel && {
    role: 'group' as const,
    'aria-label': positionLabel,
    'aria-live': isPlaying ? ('off' as const) : ('polite' as const),
    tabIndex: 0 as const,
    onKeyDown({ nativeEvent: { key } }: KeyDownEvent) {
      if (key === 'ArrowRight') turnPage(1);
      if (key === 'ArrowLeft') turnPage(-1);
    },
  };
  return <View {...pagerProps} {...rest} />;
}
