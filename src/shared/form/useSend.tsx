import { useApolloClient } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  CancelledError,
  ConflictError,
  startMutation,
  UnknownOutcomeError,
  type MutationClient,
} from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import { OpenIdConnectTools } from '@/core/session';
import { BottomSnackbarContext, clockIcon, Icon, SnackbarType } from '@qirv-uikit';

import { SnackbarAction } from '../components/SnackbarAction';

export interface SendOptions<Answer> {
  /**
   * What the screen shows, and how to read it again. If they differ, nothing is sent. Required for
   * whatever costs money, takes something away or can't be undone. A value that could not be read
   * must be undefined: it is not compared.
   */
  shown?: { value: unknown; read: (client: MutationClient) => Promise<unknown> };
  /** The message after a success, if any. A function may show one itself and return nothing. */
  success?: string | ((answer: Answer) => string | void);
  /** The message after a failure. An unknown outcome has its own words. */
  failure?: string | ((error: unknown) => string | undefined);
  /** The message while it takes long, instead of a plain "please wait". */
  slow?: string;
  /** The label of a button in the failure's message, which sends the same again. */
  retryLabel?: string;
  /** Called after a success if the user is still on the screen. Without it, the screen closes. */
  onDone?: (answer: Answer) => void;
}

/** Keeps messages above the page's button, which people press again after a failure. */
const ABOVE_BUTTON = 64;

/** After this time, a message reassures the user that the request is in progress. */
const SLOW_AFTER = 6000;

/** After an unknown outcome, a change of `shown` within this time may be the user's own doing. */
const OWN_CHANGE_PERIOD = 300_000;

const tools = OpenIdConnectTools.getInstance();

/** The screen was outdated, so nothing has been sent. */
class StaleScreenError extends Error {
  override name = 'StaleScreenError';
}

/** The page may have been open for days. Reading also updates what it shows. */
async function throwIfStale(
  client: MutationClient,
  { value, read }: Required<SendOptions<never>>['shown'],
) {
  const now = await read(client);
  if (value === undefined || now === undefined) return;
  if (JSON.stringify(value) !== JSON.stringify(now)) {
    throw new StaleScreenError('The data has changed since it was shown');
  }
}

/**
 * Runs a task that changes something at the gateway, such as `orderMealCard`, for the signed-in
 * user, and reports the outcome. While it is in flight, the same values are not sent again.
 * Different values are, and then only the latest outcome is reported. After a failure the user
 * stays on the screen and keeps their input.
 */
export function useSend<Values, Answer>(
  task: (client: MutationClient, values: Values) => Promise<Answer>,
  { shown, success, failure, slow, retryLabel, onDone }: SendOptions<Answer> = {},
) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { i18n } = useLocalization();
  const { showBottomSnackbar, hideBottomSnackbar } = use(BottomSnackbarContext);
  const { bottom } = useSafeAreaInsets();
  const last = useRef<{ values: string; cancel: () => void }>(undefined);
  const openedAt = useRef<number>(undefined);
  const failureSnackbar = useRef<number>(undefined);
  /**
   * `shown` is not checked before this time: the last request, whose outcome is unknown, may
   * have changed it.
   */
  const outcomeUnknownUntil = useRef(0);
  const [isSending, setIsSending] = useState(false);
  const [isStoring, setIsStoring] = useState(false);

  useEffect(() => {
    openedAt.current = Date.now();
    // Leaving while documents are still uploading cancels the request.
    return () => last.current?.cancel();
  }, []);

  function describeFailure(error: unknown): string {
    // The screen's own message says "not done", which may be wrong.
    if (error instanceof UnknownOutcomeError) {
      return i18n.t(error.canRetry ? 'common.sending.unsettledState' : 'common.sending.unsettled');
    }
    if (error instanceof StaleScreenError) return i18n.t('common.sending.outdated');
    const own = typeof failure === 'function' ? failure(error) : undefined;
    if (own !== undefined) return own;
    if (error instanceof ConflictError) return i18n.t('common.sending.doneBefore');
    return typeof failure === 'string' ? failure : i18n.t('common.error.generic');
  }

  function tellFailure(error: unknown, values: Values) {
    failureSnackbar.current = showBottomSnackbar(
      describeFailure(error),
      SnackbarType.Error,
      { spacingFromBottom: bottom + ABOVE_BUTTON },
      null,
      // No retry on an outdated screen: the user has to see the changes first.
      retryLabel && !(error instanceof StaleScreenError) ? (
        <SnackbarAction label={retryLabel} onPress={() => void send(values)} />
      ) : null,
    );
  }

  async function run(own: MutationClient, values: Values, isFirst: boolean, isLast: () => boolean) {
    const { session } = tools;
    let notice: number | undefined;
    const timer = setTimeout(() => {
      if (!tools.isCurrent(session) || !isLast()) return;
      const place = { spacingFromBottom: bottom + ABOVE_BUTTON, permanent: true };
      const text = slow ?? i18n.t('common.sending.slow');
      const clock = <Icon svg={clockIcon} size={24} color="white" />;
      notice = showBottomSnackbar(text, SnackbarType.Info, place, clock);
    }, SLOW_AFTER);
    let answer: Answer;
    try {
      if (isFirst && shown) await throwIfStale(own, shown);
      answer = await task(own, values);
      outcomeUnknownUntil.current = 0;
    } catch (error) {
      if (error instanceof CancelledError) return;
      outcomeUnknownUntil.current =
        error instanceof UnknownOutcomeError ? Date.now() + OWN_CHANGE_PERIOD : 0;
      console.warn('Not done: ', error);
      if (tools.isCurrent(session) && isLast()) tellFailure(error, values);
      return;
    } finally {
      clearTimeout(timer);
      if (notice !== undefined) hideBottomSnackbar(notice);
    }
    if (!tools.isCurrent(session) || !isLast()) return;
    const message = typeof success === 'function' ? success(answer) : success;
    if (message) showBottomSnackbar(message, SnackbarType.Success, { spacingFromBottom: bottom });
    if (!navigation.isFocused()) return;
    if (onDone) onDone(answer);
    else navigation.goBack();
  }

  async function send(values: Values) {
    const text = JSON.stringify(values) ?? '';
    if (last.current?.values === text) return;
    // Only the first request checks `shown`: later, the user's own request may have changed it.
    const isFirst = !last.current && Date.now() >= outcomeUnknownUntil.current;
    const mutation = startMutation(client, {
      formOpenedAt: openedAt.current,
      onPreparing: setIsStoring,
    });
    const own = { values: text, cancel: mutation.cancel };
    last.current = own;
    const isLast = () => last.current === own;
    setIsSending(true);
    // Hide the message of the failure that is being retried.
    if (failureSnackbar.current !== undefined) hideBottomSnackbar(failureSnackbar.current);
    await run(mutation.client, values, isFirst, isLast);
    if (!isLast()) return;
    last.current = undefined;
    setIsSending(false);
  }

  return {
    send,
    isSending,
    /** The request has been sent: leaving the screen would no longer cancel it. */
    mustStay: isSending && !isStoring,
  };
}
