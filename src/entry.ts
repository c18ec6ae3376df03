import { registerRootComponent } from 'expo';
import { lazy, type ComponentType } from 'react';

import { BrowserObstacle, findObstacle } from '@/platform/BrowserObstacle';
import { BrowserPhone } from '@/platform/BrowserPhone';
import { playEntrancesOnce } from '@/platform/entrances';
import { paintFocusRing } from '@/platform/focusRing';
import { nameFonts } from '@/platform/fonts';
import { passOverUndescribedPictures } from '@/platform/pictureLabels';
import { keepScreensBeneath } from '@/platform/screenMove';
import { SignInEnd } from '@/platform/SignInEnd';
import { playTextSize } from '@/platform/textSize';

import { i18n } from './i18n';
import { Start } from './Start';

const WIDEST_PHONE = 600;

const Gallery = lazy(async () => ({ default: (await import('./pages')).Gallery }));

function choosePage(): ComponentType {
  if (findObstacle()) return BrowserObstacle;
  if (location.pathname === '/oauth') return SignInEnd;
  if (location.pathname.startsWith('/gallery')) return Gallery;
  const isOnDesk = window.top === window && innerWidth > WIDEST_PHONE;
  return isOnDesk ? BrowserPhone : Start;
}

/** Screen readers choose their voice by it. */
function nameLanguage() {
  document.documentElement.lang = i18n.resolvedLanguage;
}

// Where the app's scripts lie is told only while the first one starts; later ones ask for it.
void import.meta.url;
passOverUndescribedPictures();
playEntrancesOnce();
paintFocusRing();
keepScreensBeneath();
nameFonts();
nameLanguage();
i18n.subscribe(nameLanguage);
playTextSize();
registerRootComponent(choosePage());
