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

export interface SendOptions<Result> {
  /**
   * The data that the user has seen, and how to read its current value. If they differ, nothing is
   * sent. Required for whatever costs money, takes something away or can't be undone. A value that
   * could not be read must be undefined: it is not compared.
   */
  expected?: { value: unknown; read: (client: MutationClient) => Promise<unknown> };
  /** The snackbar after a success, if any. A function may show one itself and return nothing. */
  success?: string | ((result: Result) => string | void);
  /** The snackbar after a failure. For an unknown outcome, there is a text of its own. */
  failure?: string | ((error: unknown) => string | undefined);
  /** The snackbar while the request takes long, instead of a plain "please wait". */
  slow?: string;
  /** Adds a retry button with this label to the failure's snackbar. */
  retryLabel?: string;
  /** Called after a success if the user is still on the screen. Without it, the screen closes. */
  onDone?: (result: Result) => void;
}

/** Keeps snackbars above the page's button, which users press again after a failure. */
const ABOVE_BUTTON = 64;

/** After this time, a snackbar reassures the user that the request is in progress. */
const SLOW_AFTER = 6000;

/** For this long after an unknown outcome, the user's own request may be what changed the data. */
const OWN_CHANGE_PERIOD = 300_000;

const tools = OpenIdConnectTools.getInstance();

/** The screen was outdated, so nothing has been sent. */
class StaleScreenError extends Error {
  override name = 'StaleScreenError';
}

/** The page may have been open for days. Reading also updates what it shows. */
async function throwIfStale(
  client: MutationClient,
  { value, read }: Required<SendOptions<never>>['expected'],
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
export function useSend<Values, Result>(
  task: (client: MutationClient, values: Values) => Promise<Result>,
  { expected, success, failure, slow, retryLabel, onDone }: SendOptions<Result> = {},
) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { i18n } = useLocalization();
  const { showBottomSnackbar, hideBottomSnackbar } = use(BottomSnackbarContext);
  const { bottom } = useSafeAreaInsets();
  const latest = useRef<{ values: string; cancel: () => void }>(undefined);
  const openedAt = useRef<number>(undefined);
  const failureSnackbar = useRef<number>(undefined);
  /** Until then, the data isn't compared: a request with an unknown outcome may have changed it. */
  const outcomeUnknownUntil = useRef(0);
  const [isSending, setIsSending] = useState(false);
  const [isPreparing, setIsPreparing] = useState(false);

  useEffect(() => {
    openedAt.current = Date.now();
    // Leaving while documents are still uploading cancels the request.
    return () => latest.current?.cancel();
  }, []);

  function describeFailure(error: unknown): string {
    // Not the screen's own text: it says "not done", which may be wrong.
    if (error instanceof UnknownOutcomeError) {
      return i18n.t(error.canRetry ? 'common.sending.unsettledState' : 'common.sending.unsettled');
    }
    if (error instanceof StaleScreenError) return i18n.t('common.sending.outdated');
    const ownMessage = typeof failure === 'function' ? failure(error) : undefined;
    if (ownMessage !== undefined) return ownMessage;
    if (error instanceof ConflictError) return i18n.t('common.sending.doneBefore');
    return typeof failure === 'string' ? failure : i18n.t('common.error.generic');
  }

  function showFailure(error: unknown, values: Values) {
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

  async function run(
    mutationClient: MutationClient,
    values: Values,
    shouldCheck: boolean,
    isLatest: () => boolean,
  ) {
    const { session } = tools;
    let slowSnackbar: number | undefined;
    const timer = setTimeout(() => {
      if (!tools.isCurrent(session) || !isLatest()) return;
      const config = { spacingFromBottom: bottom + ABOVE_BUTTON, permanent: true };
      const text = slow ?? i18n.t('common.sending.slow');
      const clock = <Icon svg={clockIcon} size={24} color="white" />;
      slowSnackbar = showBottomSnackbar(text, SnackbarType.Info, config, clock);
    }, SLOW_AFTER);
    let result: Result;
    try {
      if (shouldCheck && expected) await throwIfStale(mutationClient, expected);
      result = await task(mutationClient, values);
      outcomeUnknownUntil.current = 0;
    } catch (error) {
      if (error instanceof CancelledError) return;
      outcomeUnknownUntil.current =
        error instanceof UnknownOutcomeError ? Date.now() + OWN_CHANGE_PERIOD : 0;
      console.warn('Not done: ', error);
      if (tools.isCurrent(session) && isLatest()) showFailure(error, values);
      return;
    } finally {
      clearTimeout(timer);
      if (slowSnackbar !== undefined) hideBottomSnackbar(slowSnackbar);
    }
    if (!tools.isCurrent(session) || !isLatest()) return;
    const message = typeof success === 'function' ? success(result) : success;
    if (message) showBottomSnackbar(message, SnackbarType.Success, { spacingFromBottom: bottom });
    if (!navigation.isFocused()) return;
    if (onDone) onDone(result);
    else navigation.goBack();
  }

  async function send(values: Values) {
    const serialised = JSON.stringify(values) ?? '';
    if (latest.current?.values === serialised) return;
    // Skip the check if an earlier request is in flight, or may itself have changed the data.
    const shouldCheck = !latest.current && Date.now() >= outcomeUnknownUntil.current;
    const mutation = startMutation(client, {
      formOpenedAt: openedAt.current,
      onPreparing: setIsPreparing,
    });
    const request = { values: serialised, cancel: mutation.cancel };
    latest.current = request;
    const isLatest = () => latest.current === request;
    setIsSending(true);
    // Hide the failure that is being retried.
    if (failureSnackbar.current !== undefined) hideBottomSnackbar(failureSnackbar.current);
    await run(mutation.client, values, shouldCheck, isLatest);
    if (!isLatest()) return;
    latest.current = undefined;
    setIsSending(false);
  }

  return {
    send,
    isSending,
    /** The request has been sent: leaving the screen would no longer cancel it. */
    isInFlight: isSending && !isPreparing,
  };
}
