import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';

import { runCancellable, type MutationClient } from '@/core/gateway';

import { useSend, type SendOptions } from './useSend';

/**
 * `useSend` for requests that the user could send again from another screen: they can't leave this
 * one until the outcome is known, except while documents are still uploading.
 */
export function useBlockingSend<Values, Result>(
  task: (client: MutationClient, values: Values) => Promise<Result>,
  {
    expected,
    onDone,
    ...options
  }: SendOptions<Result> & Required<Pick<SendOptions<Result>, 'onDone'>>,
) {
  const navigation = useNavigation();
  const isDone = useRef(false);

  const { send, isSending, isInFlight } = useSend(task, {
    ...options,
    // Nothing has been sent yet, so the user may still leave.
    expected: expected && {
      ...expected,
      read: (client) => runCancellable(client, expected.read(client)),
    },
    onDone: (result) => {
      isDone.current = true;
      onDone(result);
    },
  });

  usePreventRemove(isInFlight, ({ data }) => {
    if (isDone.current) navigation.dispatch(data.action);
  });

  function sendAndBlock(values: Values) {
    isDone.current = false;
    return send(values);
  }

  return { send: sendAndBlock, isSending };
}
