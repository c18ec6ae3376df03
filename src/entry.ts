import { registerRootComponent } from 'expo';
import { lazy, type ComponentType } from 'react';

import { playEntrancesOnce } from '@/platform/entrances';
import { paintFocusRing } from '@/platform/focusRing';
import { passOverUndescribedPictures } from '@/platform/pictureLabels';

const WIDEST_PHONE = 600;

async function loadPage(): Promise<ComponentType> {
  if (location.pathname === '/oauth') return (await import('@/platform/SignInEnd')).SignInEnd;
  if (location.pathname.startsWith('/gallery')) return (await import('../gallery/Gallery')).Gallery;
  const isOnDesk = window.top === window && innerWidth > WIDEST_PHONE;
  if (isOnDesk) return (await import('@/platform/BrowserPhone')).BrowserPhone;
  const { App, ready } = await import('@/App');
  await ready;
  return App;
}

// The page's code is on its way while React starts.
const page = loadPage();
passOverUndescribedPictures();
playEntrancesOnce();
paintFocusRing();
registerRootComponent(lazy(async () => ({ default: await page })));
