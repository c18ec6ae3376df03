import { registerRootComponent } from 'expo';
import { lazy, type ComponentType } from 'react';

import { BrowserObstacle, findObstacle } from '@/platform/BrowserObstacle';
import { BrowserPhone } from '@/platform/BrowserPhone';
import { playEntrancesOnce } from '@/platform/entrances';
import { paintFocusRing } from '@/platform/focusRing';
import { nameFonts } from '@/platform/fonts';
import { passOverUndescribedPictures } from '@/platform/pictureLabels';
import { SignInEnd } from '@/platform/SignInEnd';

const WIDEST_PHONE = 600;

function choosePage(): ComponentType {
  if (findObstacle()) return BrowserObstacle;
  if (location.pathname === '/oauth') return SignInEnd;
  const isOnDesk = window.top === window && innerWidth > WIDEST_PHONE;
  const isGallery = location.pathname.startsWith('/gallery');
  if (isOnDesk && !isGallery) return BrowserPhone;

  // On its way while React starts.
  const pages = import('./pages');
  return lazy(async () => {
    const loaded = await pages;
    if (isGallery) return { default: loaded.Gallery };
    await loaded.ready;
    return { default: loaded.App };
  });
}

passOverUndescribedPictures();
playEntrancesOnce();
paintFocusRing();
nameFonts();
registerRootComponent(choosePage());
