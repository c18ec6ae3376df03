import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

type HeaderPart = (props: { canGoBack: boolean }) => ReactNode;

/** The route options that the headers use. */
export interface HeaderOptions {
  headerLeft?: HeaderPart;
  headerRight?: HeaderPart;
  headerStyle?: StyleProp<ViewStyle>;
  title?: string;
  /** Despite its name, makes the header solid: true once the content has scrolled under it. */
  headerTransparent?: boolean;
}

export interface HeaderSides {
  goBackCallback?: () => void;
  noHeaderLeft?: boolean;
  noHeaderRight?: boolean;
  isOffline?: boolean;
  options?: HeaderOptions;
}
