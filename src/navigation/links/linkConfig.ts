import type { PathConfigMap } from '@react-navigation/native';

import { linksOf } from '@/shared/routes';

import { signedInRoutes, signedOutRoutes } from '../features';
import { homeTabs } from '../home/homeTabs';

const links = {
  ...linksOf(signedOutRoutes),
  ...linksOf(signedInRoutes),
  HomeConnected: { screens: Object.fromEntries(homeTabs.map(({ name, link }) => [name, link])) },
};

export const linkConfig = { screens: links as PathConfigMap<object> };
