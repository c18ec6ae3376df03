import type { ApolloClient } from '@apollo/client';

import { mutate, RefusedError } from '@/core/gateway';
import { graphql } from '@/graphql/graphql';

import { refreshAmounts } from '../amounts';
import { readShares } from './readShares';

const CANCEL_SHARED_DISTRIBUTION = graphql(`
  mutation CancelSharedDistribution($distributionId: Long!) {
    cancelSharedDistribution(distributionId: $distributionId)
  }
`);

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
  void refreshAmounts(client);
  if (!answer.cancelSharedDistribution) throw new RefusedError('The share was not cancelled');
}
