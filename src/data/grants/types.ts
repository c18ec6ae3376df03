import type { ResultOf } from '@/graphql/graphql';

import type {
  GET_AUTHENTICATED_USER_SITUATIONS,
  GET_SITUATION_BY_ID,
  segmentFragment,
} from './documents';
import type { GET_REQUEST_SITUATION_BY_ID } from './requestDocuments';

type Situations = ResultOf<typeof GET_AUTHENTICATED_USER_SITUATIONS>;

type Employer = NonNullable<NonNullable<Situations['authenticatedUser']>['memberOf']>[number];

/** A grant as the list query returns it. */
export type ListedSituation = NonNullable<Employer['situations']>['situations'][number];

/** A group of beneficiaries with the same rules. */
export type Segment = ResultOf<typeof segmentFragment>;

type SituationIn<Response extends { organization: { situation: unknown } | null }> = NonNullable<
  NonNullable<Response['organization']>['situation']
>;

/** A grant as the detail query returns it. */
export type DetailedSituation = SituationIn<ResultOf<typeof GET_SITUATION_BY_ID>>;

type ListedPerk = ListedSituation['perk'];
type Usage = NonNullable<ListedPerk['utilisation']>;
type Request = NonNullable<Usage['utilisations']>[number];

export type GrantChild = {
  /** The list query doesn't select the names. */
  rightsOwner: { id: string; firstname?: string | null } | null;
  eligibleSegments: readonly Segment[] | null;
};

/** The fields that the rules read. Optional ones are only in the detail query. */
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

/** A request as its detail page and its recap need it. */
export type PastRequest = NonNullable<NonNullable<PastPerk['utilisation']>['utilisations']>[number];
