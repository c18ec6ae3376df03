import { registerRootComponent } from 'expo';
import { lazy, type ComponentType } from 'react';

import { BrowserObstacle, findObstacle } from '@/platform/browser/Obstacle';
import { BrowserPhone } from '@/platform/browser/Phone';
import { playEntrancesOnce } from '@/platform/browser/entrances';
import { paintFocusRing } from '@/platform/browser/focusRing';
import { nameFonts } from '@/platform/browser/fonts';
import { passOverUndescribedPictures } from '@/platform/browser/pictureLabels';
import { keepScreensBeneath } from '@/platform/screenMove';
import { SignInEnd } from '@/platform/browser/SignInEnd';
import { playTextSize } from '@/platform/browser/textSize';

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

/** Screen readers choose their voice by the page's language. */
function nameLanguage() {
  document.documentElement.lang = i18n.resolvedLanguage;
}

// The script's URL is only known while this first one runs. Later chunks need it.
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
