import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

type HeaderPart = (props: { canGoBack: boolean }) => ReactNode;

/** What the headers read of their route's options. */
export interface HeaderOptions {
  headerLeft?: HeaderPart;
  headerRight?: HeaderPart;
  headerStyle?: StyleProp<ViewStyle>;
  title?: string;
  /** The screen's content has scrolled under the header. */
  headerTransparent?: boolean;
}

export interface HeaderSides {
  goBackCallback?: () => void;
  noHeaderLeft?: boolean;
  noHeaderRight?: boolean;
  isOffline?: boolean;
  options?: HeaderOptions;
}
