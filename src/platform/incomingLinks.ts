import type { IncomingLinks } from '@/platform/incomingLinks.types';

const EVENT = 'tivra-link';

/**
 * The page's URL is the link that started the app, unless `?link=` has another one, such as one
 * with the app's own scheme. A "tivra-link" event with a URL as its detail simulates a link that is
 * opened later.
 */
export const incomingLinks: IncomingLinks = {
  getInitial: async () => {
    const page = new URL(location.href);
    return page.searchParams.get('link') ?? (page.pathname === '/' ? null : page.href);
  },
  subscribe: (listener) => {
    const handleEvent = (event: Event) => {
      if (event instanceof CustomEvent) listener(String(event.detail));
    };
    window.addEventListener(EVENT, handleEvent);
    return () => window.removeEventListener(EVENT, handleEvent);
  },
};
