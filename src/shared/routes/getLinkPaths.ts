import type { AnyRoutes } from './routeTable';

type Links = { [name: string]: string | { initialRouteName?: string; screens: Links } };

/** The deep linking configuration of these routes, for React Navigation. */
export function getLinkPaths(routes: AnyRoutes): Links {
  const links: Links = {};
  for (const [name, route] of Object.entries(routes)) {
    if (route?.link) links[name] = route.link;
    else if (route && 'screens' in route) {
      const screens = getLinkPaths(route.screens);
      if (Object.keys(screens).length > 0) links[name] = { initialRouteName: route.base, screens };
    }
  }
  return links;
}
