import { registerRootComponent } from 'expo';
import { createElement, useEffect, useState } from 'react';

import { crashReporter } from '@/platform/crashReporter';

import { Start } from './Start';

/**
 * In a release build, React Native ends the app for any error that nobody catches. Once the app shows, such
 * an error is only reported, and the app goes on.
 */
function outliveErrors() {
  if (__DEV__) return;
  ErrorUtils.setGlobalHandler((error) => {
    console.error('Nobody has caught: ', error);
    crashReporter.recordError(error, 'UNCAUGHT');
  });
}

/** `leave` unmounts the app in the window that has it; `enter` mounts it in the one that waits. */
let leave: (() => void) | undefined;
let enter: (() => void) | undefined;

/**
 * When the size of the phone's texts changes, Android opens a new window for the app, and closes the old
 * one only then. The app must not be mounted in both: unmounting the old one would clear what they share,
 * such as the navigation and the listeners for a sign-out. So the new window waits until the old one has
 * unmounted.
 */
function useOnlyWindow(): boolean {
  const [state, setState] = useState(() => (leave ? 'waiting' : 'open'));
  useEffect(() => {
    if (state === 'open') {
      leave = () => setState('left');
      return () => {
        leave = undefined;
        enter?.();
      };
    }
    if (state === 'waiting') {
      enter = () => setState('open');
      (leave ?? enter)();
    }
    return undefined;
  }, [state]);
  return state === 'open';
}

function PhoneStart() {
  useEffect(outliveErrors, []);
  return useOnlyWindow() ? createElement(Start) : null;
}

crashReporter.start();
registerRootComponent(PhoneStart);
