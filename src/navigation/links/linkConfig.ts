import type { PathConfigMap } from '@react-navigation/native';

import { getLinkPaths } from '@/shared/routes';

import { signedInRoutes, signedOutRoutes } from '../features';
import { homeTabs } from '../home/homeTabs';

const links = {
  ...getLinkPaths(signedOutRoutes),
  ...getLinkPaths(signedInRoutes),
  HomeConnected: { screens: Object.fromEntries(homeTabs.map(({ name, link }) => [name, link])) },
};

export const linkConfig = { screens: links as PathConfigMap<object> };
