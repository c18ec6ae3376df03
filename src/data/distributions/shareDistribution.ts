import { createOnce, type MutationClient } from '@/core/gateway';
import { graphql } from '@/graphql/graphql';

import { refreshAmounts } from '../amounts';
import { getShareFingerprint, giftCreation } from './giftCreation';

const SHARE_DISTRIBUTION = graphql(`
  mutation ShareDistributionV2($distributionId: Long!, $requests: [DefaultSharingRequest!]!) {
    shareDistributionV2(distributionId: $distributionId, requests: $requests) {
      __typename
      ... on DistributionDetail {
        amount {
          currency
          value
        }
      }
    }
  }
`);

export type Recipient = {
  firstName: string;
  lastName: string;
  /** In lower case; unique within a share. */
  mail: string;
  sharedAmount: { value: string; currency: string };
};

export type Share = { distributionId: string; recipients: readonly Recipient[] };

/**
 * Shares part of an amount, never twice: if an earlier attempt went through after all, it reports
 * that one instead of sending another.
 */
export async function shareDistribution(client: MutationClient, share: Share): Promise<Share> {
  await createOnce(
    client,
    SHARE_DISTRIBUTION,
    {
      distributionId: Number(share.distributionId),
      requests: share.recipients.map(({ firstName, lastName, mail, sharedAmount }) => ({
        amount: sharedAmount,
        receiverFirstName: firstName,
        receiverLastName: lastName,
        receiverLogin: mail,
      })),
    },
    {
      kind: giftCreation,
      params: {},
      fingerprints: share.recipients.map(getShareFingerprint),
      done: ({ shareDistributionV2: result }) =>
        result?.__typename === 'DistributionDetail' && Boolean(result.amount?.value),
    },
  ).catch((error: unknown) => {
    // The most likely cause is a stale amount on screen.
    void refreshAmounts(client);
    throw error;
  });
  return share;
}
