export { ConflictError, createOnce, isOutcomeUncertain, type CreationKind } from './createOnce';
export { enqueue } from './enqueue';
export {
  getDebugCode,
  getPartialData,
  hasFieldFailed,
  isApiError,
  isFullyLoaded,
  isNetworkError,
  isPermissionDenied,
  isRefused,
  isUnknownType,
  isUpdateRequired,
  RefusedError,
  updateRequiredError,
} from './errors';
export { GraphQLContext, useGraphqlInfo, type GraphQLInfo } from './GraphQLContext';
export { clearGatewayData, GraphQLProvider, initGateway } from './GraphQLProvider';
export { initNotificationsApiClient } from './initNotificationsApiClient';
export { matches } from './matches';
export { mutateIdempotently } from './mutateIdempotently';
export {
  CancelledError,
  runCancellable,
  startMutation,
  throwIfCancelled,
  type MutationClient,
} from './mutationClient';
export { UnknownOutcomeError } from './pollFor';
export { resendActiveQueries } from './queryLinks';
export { fetchCached, fetchCompleteList, fetchLatest, refresh } from './refresh';
export { settlePendingCreations, watchUnknownOutcomes } from './settlePendingCreations';
export { UploadFile } from './UploadFile';
export { useCustomQuery } from './useCustomQuery';
export { useLatestFromCache } from './useLatestFromCache';
