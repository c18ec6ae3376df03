import { mutateIdempotently, type MutationClient } from '@/core/gateway';
import { graphql } from '@/graphql/graphql';

import { refreshAmounts } from '../amounts';
import { fetchShares } from './giftCreation';

const CANCEL_SHARED_DISTRIBUTION = graphql(`
  mutation CancelSharedDistribution($distributionId: Long!) {
    cancelSharedDistribution(distributionId: $distributionId)
  }
`);

export async function cancelShare(client: MutationClient, distributionId: number): Promise<void> {
  try {
    await mutateIdempotently(
      client,
      CANCEL_SHARED_DISTRIBUTION,
      { distributionId },
      {
        queueKey: String(distributionId),
        done: (response) => response.cancelSharedDistribution,
        find: async () =>
          (await fetchShares(client)).some(
            ({ id, cancellationDate }) => id === distributionId && cancellationDate,
          ),
      },
    );
  } catch (error) {
    // A refusal may mean that the amounts on screen are stale.
    void refreshAmounts(client);
    throw error;
  }
  await refreshAmounts(client);
}
