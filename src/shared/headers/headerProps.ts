import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import type { HeaderOptions, HeaderProps } from '@tivra-uikit';

/** What our headers read of a route's options. */
export interface StackHeaderOptions extends HeaderOptions {
  headerTitle?: string | ((props: { children: string }) => ReactNode);
  headerTitleStyle?: StyleProp<TextStyle>;
}

/** A navigator hands these to a route's header, which is then drawn with all of them. */
export interface StackHeaderProps extends Omit<HeaderProps, 'options' | 'children'> {
  options?: StackHeaderOptions;
  route?: { name: string; params?: object };
  navigation?: object;
  back?: object;
}
