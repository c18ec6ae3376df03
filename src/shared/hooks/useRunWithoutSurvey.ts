import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';

import { config } from '@/core/config';
import { CURRENT_USER } from '@/core/session/currentUser';
import { survey } from '@/platform/survey';

function startSurvey(client: ApolloClient) {
  const user = client.readQuery({ query: CURRENT_USER })?.authenticatedUser;
  if (!user) return;
  const { androidChannelId = '', iOSChannelId = '' } = config.screeb ?? {};
  survey.start({ android: androidChannelId, ios: iOSChannelId }, user.id);
}

async function runWithoutSurvey(client: ApolloClient, run: () => Promise<void>) {
  survey.close();
  try {
    await run();
  } finally {
    startSurvey(client);
  }
}

/** Pauses in-app surveys while the system shows something on top of the app. */
export function useRunWithoutSurvey() {
  const client = useApolloClient();
  return (run: () => Promise<void>) => runWithoutSurvey(client, run);
}
