import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';

/**
 * Keeps the user on a screen while it sends something that they could send again from elsewhere.
 * Gives what lets them go, to be called before the screen itself leads on.
 */
export function useStay(isSending: boolean): () => void {
  const navigation = useNavigation();
  const isDone = useRef(false);
  usePreventRemove(isSending, ({ data }) => {
    if (isDone.current) navigation.dispatch(data.action);
  });
  return () => void (isDone.current = true);
}
