import type { IncomingLinks } from '@/platform/incomingLinks.types';

const EVENT = 'tivra-link';

/**
 * The page's own address is the link that started the app; `?link=` gives any other one, such as
 * one in the app's own scheme. A "tivra-link" event with the address as its detail stands for a
 * link that is opened later.
 */
export const incomingLinks: IncomingLinks = {
  getInitial: async () => {
    const page = new URL(location.href);
    return page.searchParams.get('link') ?? (page.pathname === '/' ? null : page.href);
  },
  subscribe: (listener) => {
    const take = (event: Event) => {
      if (event instanceof CustomEvent) listener(String(event.detail));
    };
    window.addEventListener(EVENT, take);
    return () => window.removeEventListener(EVENT, take);
  },
};
