import type { ViewProps } from 'react-native';

/** The container of a carousel's pages, with keyboard and screen reader support. */
export interface AccessiblePagesProps extends ViewProps {
  turnPage: (by: 1 | -1) => void;
  /** Such as "2 of 4"; undefined if there is only one page. */
  positionLabel?: string;
  isPlaying: boolean;
}
