import type { ResultOf } from '@/graphql/graphql';

import type {
  GET_AUTHENTICATED_USER_SITUATIONS,
  GET_SITUATION_BY_ID,
  segmentFragment,
} from './documents';
import type { GET_REQUEST_SITUATION_BY_ID } from './requestDocuments';

/** Every grant of every employer. */
export type AllSituations = ResultOf<typeof GET_AUTHENTICATED_USER_SITUATIONS>;

type Employer = NonNullable<NonNullable<AllSituations['authenticatedUser']>['memberOf']>[number];

/** A grant as lists know it. */
export type ListedSituation = NonNullable<Employer['situations']>['situations'][number];

/** Those who get the same of a grant. */
export type Segment = ResultOf<typeof segmentFragment>;

type SituationIn<Answer extends { organization: { situation: unknown } | null }> = NonNullable<
  NonNullable<Answer['organization']>['situation']
>;

/** A grant as its own page knows it. */
export type DetailedSituation = SituationIn<ResultOf<typeof GET_SITUATION_BY_ID>>;

type ListedPerk = ListedSituation['perk'];
type Usage = NonNullable<ListedPerk['utilisation']>;
type Request = NonNullable<Usage['utilisations']>[number];

export type GrantChild = {
  /** Lists leave out the name. */
  rightsOwner: { id: string; firstname?: string | null } | null;
  eligibleSegments: readonly Segment[] | null;
};

/** What the rules read of a grant; optional is what only its own page knows. */
export type GrantSituation = {
  perk: Pick<
    ListedPerk,
    'endDate' | 'multiUsage' | 'remainingStock' | 'startDate' | 'target' | 'type'
  > &
    Partial<
      Pick<
        DetailedSituation['perk'],
        'ancvDeliveryPoint' | 'ancvType' | 'maxQuantity' | 'needValidation' | 'stockLimit'
      >
    > & {
      utilisation:
        | (Pick<Usage, 'estimatedAmountConsumed' | 'remainingAmount'> & {
            utilisations: readonly Pick<Request, 'roUuid' | 'status'>[] | null;
          })
        | null;
    };
  perHome: ListedSituation['perHome'];
  perChild: { children: readonly GrantChild[] | null } | null;
};

type PastPerk = SituationIn<ResultOf<typeof GET_REQUEST_SITUATION_BY_ID>>['perk'];

/** A request as its own page and its recap know it. */
export type PastRequest = NonNullable<NonNullable<PastPerk['utilisation']>['utilisations']>[number];
