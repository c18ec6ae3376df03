import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import type { HeaderOptions, HeaderProps } from '@tivra-uikit';

/** The route options that our headers use. */
export interface StackHeaderOptions extends HeaderOptions {
  headerTitle?: string | ((props: { children: string }) => ReactNode);
  headerTitleStyle?: StyleProp<TextStyle>;
}

/** The props that a navigator passes to a route's header. */
export interface StackHeaderProps extends Omit<HeaderProps, 'options' | 'children'> {
  options?: StackHeaderOptions;
  route?: { name: string; params?: object };
  navigation?: object;
  back?: object;
}
