import {
  useFocusEffect,
  useNavigation,
  type EventArg,
  type NavigationAction,
} from '@react-navigation/native';
import { useCallback } from 'react';

type BeforeRemoveEvent = EventArg<'beforeRemove', true, { action: NavigationAction }>;

/** Calls the listener when the focused screen is about to leave its stack. */
export function useGoBackHandler(listener: (event: BeforeRemoveEvent) => void) {
  const navigation = useNavigation();
  useFocusEffect(
    useCallback(() => navigation.addListener('beforeRemove', listener), [navigation, listener]),
  );
}
