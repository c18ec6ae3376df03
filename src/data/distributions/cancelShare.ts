import type { ApolloClient } from '@apollo/client';

import { mutate, refresh, RefusedError } from '@/core/gateway';
import { graphql } from '@/graphql/graphql';

import { CURRENT_USER_ENDOWMENTS } from '../wallets';
import { ALL_DISTRIBUTIONS, GET_USER_DISTRIBUTION } from './documents';
import { readShares } from './readShares';

const CANCEL_SHARED_DISTRIBUTION = graphql(`
  mutation CancelSharedDistribution($distributionId: Long!) {
    cancelSharedDistribution(distributionId: $distributionId)
  }
`);

/** Both show the amounts that a share moves. */
export const refreshDistributions = (client: ApolloClient) =>
  Promise.all([
    refresh(client, GET_USER_DISTRIBUTION, ALL_DISTRIBUTIONS),
    refresh(client, CURRENT_USER_ENDOWMENTS),
  ]);

/** Takes back what was given away. */
export async function cancelShare(client: ApolloClient, distributionId: number): Promise<void> {
  async function findAnswer() {
    const shares = await readShares(client);
    const isCancelled = shares.some((one) => one.id === distributionId && one.cancellationDate);
    return isCancelled ? { cancelSharedDistribution: true } : undefined;
  }
  const answer = await mutate(
    client,
    CANCEL_SHARED_DISTRIBUTION,
    { distributionId },
    { name: `cancelShare ${distributionId}`, findAnswer },
  );
  // A refusal, too, may mean that the amounts on the screen are old.
  void refreshDistributions(client);
  if (!answer.cancelSharedDistribution) throw new RefusedError('The share was not cancelled');
}
