import type { ResultOf } from '@/graphql/graphql';
import type { SchemaType } from '@/graphql/schemaTypes';

import type {
  GET_AUTHENTICATED_USER_SITUATIONS,
  GET_SITUATION_BY_ID,
  segmentFragment,
} from './documents';
import type { GET_REQUEST_SITUATION_BY_ID } from './requestDocuments';

/** What the rules read of a grant: lists know less of it than its own page, and parts may lack. */
export type GrantSituation = SchemaType<'PacPerkSituation'>;

/** Every grant of every employer. */
export type AllSituations = ResultOf<typeof GET_AUTHENTICATED_USER_SITUATIONS>;

type Employer = NonNullable<AllSituations['authenticatedUser']>['memberOf'][number];

/** A grant as lists know it. */
export type ListedSituation = NonNullable<Employer['situations']>['situations'][number];

/** Those who get the same of a grant. */
export type Segment = ResultOf<typeof segmentFragment>;

type SituationIn<Answer extends { organization: { situation: unknown } | null }> = NonNullable<
  NonNullable<Answer['organization']>['situation']
>;

/** A grant as its own page knows it. */
export type DetailedSituation = SituationIn<ResultOf<typeof GET_SITUATION_BY_ID>>;

type Perk = SituationIn<ResultOf<typeof GET_REQUEST_SITUATION_BY_ID>>['perk'];

/** A request as its own page and its recap know it. */
export type PastRequest = NonNullable<NonNullable<Perk['utilisation']>['utilisations']>[number];
