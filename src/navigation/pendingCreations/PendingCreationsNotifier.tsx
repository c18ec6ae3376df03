import { useApolloClient } from '@apollo/client/react';
import { use, useEffect, useEffectEvent } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  enqueue,
  settlePendingCreations,
  startMutation,
  watchUnknownOutcomes,
} from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import { OpenIdConnectTools } from '@/core/session';
import { foreground } from '@/platform/foreground';
import { BottomSnackbarContext, SnackbarType } from '@qirv-uikit';

import { creationKinds } from './creationKinds';

const tools = OpenIdConnectTools.getInstance();

/** Minimum time (ms) before the next message, which would cover this one. */
const MESSAGE_DURATION = 6000;

/** Reports creations whose outcome the user hasn't seen, e.g. because they closed the app. */
export function PendingCreationsNotifier() {
  const client = useApolloClient();
  const { i18n } = useLocalization();
  const { showBottomSnackbar } = use(BottomSnackbarContext);
  const { bottom } = useSafeAreaInsets();

  const settle = useEffectEvent(() => {
    const { session } = tools;
    void settlePendingCreations(
      startMutation(client).client,
      creationKinds(),
      ({ name }, isDone) => {
        const text = i18n.t(`common.sending.${isDone ? 'news' : 'notDone'}.${name}`);
        const type = isDone ? SnackbarType.Success : SnackbarType.Error;
        void enqueue('outcomeMessages', text, async () => {
          if (!tools.isCurrent(session)) return;
          showBottomSnackbar(text, type, { spacingFromBottom: bottom });
          await new Promise((resolve) => setTimeout(resolve, MESSAGE_DURATION));
        });
      },
    ).catch((error: unknown) => console.warn('Pending creations could not be settled: ', error));
  });

  useEffect(() => {
    settle();
    const unsubscribes = [
      watchUnknownOutcomes(settle),
      foreground.subscribe((state) => {
        if (state === 'active') settle();
      }),
    ];
    return () => unsubscribes.forEach((unsubscribe) => unsubscribe());
  }, []);

  return null;
}
