import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType, ReactNode } from 'react';

import type { TranslationKey } from '@/i18n';
import type { StackHeaderProps } from '@/shared/headers';

type OptionsFrom<Props> =
  NativeStackNavigationOptions | ((props: Props) => NativeStackNavigationOptions);

/** Everything about one route. */
export type Route<Props> = {
  /** The path of its link, as `wallet/:id/:categoryId?`. */
  link?: string;
  title?: TranslationKey;
  /** Replaces the default header: "none" hides it, "plain" uses the navigator's own. */
  header?: 'none' | 'plain' | ((props: StackHeaderProps) => ReactNode);
  /** Slides in from the bottom. */
  rises?: boolean;
  /** Has a dark top edge, and needs a light status bar. */
  isDark?: boolean;
  options?: OptionsFrom<Props>;
} & (Screen | Stack);

/** Called when the route is first opened, so that the screen's code is loaded lazily. */
type Screen = { screen: () => ComponentType };

/** A nested stack. It opens on its first screen. */
type Stack = {
  screens: AnyRoutes;
  /** The screen below any other one that a link opens. */
  base?: string;
  /** A custom navigator, if a plain stack isn't enough: see `renderRoutes` and `getStackProps`. */
  navigator?: () => ComponentType;
};

export type AnyRoute = Route<never>;
export type AnyRoutes = { [name: string]: AnyRoute | undefined };

/** The routes of one stack, in their order. */
export type RouteTable<Params extends ParamListBase> = {
  [Name in keyof Params]: Route<{ route: RouteProp<Params, Name> }>;
};

/** Every route of the root stack; features extend the global `ReactNavigation.RootParamList`. */
export type RootStackParams = {
  [Name in keyof ReactNavigation.RootParamList]: ReactNavigation.RootParamList[Name];
};

/** What a feature adds to the root stack. */
export type RootRoutes = Partial<RouteTable<RootStackParams>>;
