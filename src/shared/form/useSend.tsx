import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { use, useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalization } from '@/core/localization';
import { OpenIdConnectTools } from '@/core/session';
import { BottomSnackbarContext, SnackbarType } from '@qirv-uikit';

import { RetryLink } from './RetryLink';

export interface SendOptions<Answer> {
  /** Told when it is done; nothing when absent. It may depend on the answer. */
  success?: string | ((answer: Answer) => string);
  /** Told when it is not; it may depend on the error. */
  failure?: string | ((error: unknown) => string);
  /** Offers to send the same again after a failure. */
  retryLabel?: string;
  /** What comes next on the screen, unless the user has left it. Goes back without one. */
  onDone?: (answer: Answer) => void;
}

/** Leaves the page's button free, which is pressed again after a failure. */
const ABOVE_BUTTON = 64;

const tools = OpenIdConnectTools.getInstance();

/**
 * Has a task of the gateway done, such as `orderMealCard`. One at a time, however often `send` is
 * called. When it fails, the user stays where they are, with what they have typed.
 */
export function useSend<Values, Answer>(
  task: (client: ApolloClient, values: Values) => Promise<Answer>,
  { success, failure, retryLabel, onDone }: SendOptions<Answer> = {},
) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { i18n } = useLocalization();
  const { showBottomSnackbar } = use(BottomSnackbarContext);
  const { bottom } = useSafeAreaInsets();
  const isRunning = useRef(false);
  const [isSending, setIsSending] = useState(false);

  async function run(values: Values) {
    const { session } = tools;
    let answer: Answer;
    try {
      answer = await task(client, values);
    } catch (error) {
      console.warn('Not done: ', error);
      if (!tools.isCurrent(session)) return;
      const message = typeof failure === 'function' ? failure(error) : failure;
      showBottomSnackbar(
        message ?? i18n.t('common.error.generic'),
        SnackbarType.Error,
        { spacingFromBottom: bottom + ABOVE_BUTTON },
        null,
        retryLabel ? <RetryLink label={retryLabel} onPress={() => void send(values)} /> : null,
      );
      return;
    }
    if (!tools.isCurrent(session)) return;
    const message = typeof success === 'function' ? success(answer) : success;
    if (message) showBottomSnackbar(message, SnackbarType.Success, { spacingFromBottom: bottom });
    if (!navigation.isFocused()) return;
    if (onDone) onDone(answer);
    else navigation.goBack();
  }

  async function send(values: Values) {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsSending(true);
    await run(values);
    isRunning.current = false;
    setIsSending(false);
  }

  return { send, isSending };
}
