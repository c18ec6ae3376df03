import { registerRootComponent } from 'expo';
import { lazy, type ComponentType } from 'react';

import { BlockedTab, getBlockingReason } from '@/platform/browser/BlockedTab';
import { PhoneFrame } from '@/platform/browser/PhoneFrame';
import { playEnteringAnimationsOnce } from '@/platform/browser/entrances';
import { paintFocusRing } from '@/platform/browser/focusRing';
import { registerFonts } from '@/platform/browser/fonts';
import { hideDecorativeImages } from '@/platform/browser/decorativeImages';
import { keepCoveredScreensInLayout } from '@/platform/screenTransition';
import { SignInCallback } from '@/platform/browser/SignInCallback';
import { emulateFontScale } from '@/platform/browser/textSize';

import { i18n } from './i18n';
import { Start } from './Start';

const WIDEST_PHONE = 600;

const Gallery = lazy(async () => ({ default: (await import('./pages')).Gallery }));

function chooseRootComponent(): ComponentType {
  if (getBlockingReason()) return BlockedTab;
  if (location.pathname === '/oauth') return SignInCallback;
  if (location.pathname.startsWith('/gallery')) return Gallery;
  const isOnDesk = window.top === window && innerWidth > WIDEST_PHONE;
  return isOnDesk ? PhoneFrame : Start;
}

/** Screen readers choose their voice by the page's language. */
function setDocumentLanguage() {
  document.documentElement.lang = i18n.resolvedLanguage;
}

// Makes Expo store the script's URL, which later chunks need: browsers only provide it while this
// first script runs.
void import.meta.url;
hideDecorativeImages();
playEnteringAnimationsOnce();
paintFocusRing();
keepCoveredScreensInLayout();
registerFonts();
setDocumentLanguage();
i18n.subscribe(setDocumentLanguage);
emulateFontScale();
registerRootComponent(chooseRootComponent());
