import { registerRootComponent } from 'expo';
import { createElement, useEffect, useState } from 'react';

import { crashReporter } from '@/platform/crashReporter';

import { Start } from './Start';

/**
 * In release builds, React Native ends the app on any uncaught error. Once the app is mounted, such
 * errors are only reported.
 */
function reportUncaughtErrors() {
  if (__DEV__) return;
  ErrorUtils.setGlobalHandler((error) => {
    console.error('Uncaught error: ', error);
    crashReporter.recordError(error, 'UNCAUGHT');
  });
}

/** Unmounts the app in its current window. Undefined if it isn't mounted. */
let unmountCurrent: (() => void) | undefined;
/** Mounts the app in the window that is waiting. */
let mountWaiting: (() => void) | undefined;

/**
 * When the phone's font size changes, Android opens a new window for the app before it closes the
 * old one. The app must not be mounted in both: unmounting the old one would clear what they share,
 * such as the navigation and the listeners for a sign-out. So the new window waits until the old
 * one has unmounted.
 */
function useIsActiveWindow(): boolean {
  const [state, setState] = useState(() => (unmountCurrent ? 'waiting' : 'open'));
  useEffect(() => {
    if (state === 'open') {
      unmountCurrent = () => setState('replaced');
      return () => {
        unmountCurrent = undefined;
        mountWaiting?.();
      };
    }
    if (state === 'waiting') {
      mountWaiting = () => setState('open');
      (unmountCurrent ?? mountWaiting)();
    }
    return undefined;
  }, [state]);
  return state === 'open';
}

function PhoneStart() {
  useEffect(reportUncaughtErrors, []);
  return useIsActiveWindow() ? createElement(Start) : null;
}

crashReporter.start();
registerRootComponent(PhoneStart);
