import { registerRootComponent } from 'expo';
import { lazy, type ComponentType } from 'react';

const WIDEST_PHONE = 600;

async function loadPage(): Promise<ComponentType> {
  if (location.pathname === '/oauth') return (await import('@/platform/SignInEnd')).SignInEnd;
  if (location.pathname.startsWith('/gallery')) return (await import('../gallery/Gallery')).Gallery;
  const isOnDesk = window.top === window && innerWidth > WIDEST_PHONE;
  if (isOnDesk) return (await import('@/platform/BrowserPhone')).BrowserPhone;
  return (await import('@/App')).App;
}

registerRootComponent(lazy(async () => ({ default: await loadPage() })));
