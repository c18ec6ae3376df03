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
  /** In place of the usual header: "none", or the navigator's own with "plain". */
  header?: 'none' | 'plain' | ((props: StackHeaderProps) => ReactNode);
  /** Comes from the bottom edge, over what is open. */
  rises?: boolean;
  options?: OptionsFrom<Props>;
} & (Screen | Stack);

/** Called when the route is first opened: until then its code does not run. */
type Screen = { screen: () => ComponentType };

/** A stack of its own; it opens on the first of its screens. */
type Stack = {
  screens: AnyRoutes;
  /** The screen that stands beneath whichever other one a link opens. */
  base?: string;
  /** Draws the screens (with `drawRoutes` and `getStackProps`) where a plain stack does not do. */
  navigator?: () => ComponentType;
};

export type AnyRoute = Route<never>;
export type AnyRoutes = { [name: string]: AnyRoute | undefined };

/** The routes of one stack, in their order. */
export type RouteTable<Params extends ParamListBase> = {
  [Name in keyof Params]: Route<{ route: RouteProp<Params, Name> }>;
};

/** Every route of the app's one root stack. Each feature adds its own to the global list. */
export type RootStackParams = {
  [Name in keyof ReactNavigation.RootParamList]: ReactNavigation.RootParamList[Name];
};

/** What a feature adds to the root stack. */
export type RootRoutes = Partial<RouteTable<RootStackParams>>;
