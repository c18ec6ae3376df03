export { agrees } from './agrees';
export { change, type Change } from './change';
export { create, DoneBeforeError, isUndecided, type Kind, type Thing } from './create';
export {
  getDebugCode,
  isApiError,
  isNetworkError,
  isPermissionDenied,
  isRefused,
  isUnread,
  RefusedError,
} from './errors';
export { GraphQLContext, useGraphqlInfo, type GraphQLInfo } from './GraphQLContext';
export { forgetAnswers, GraphQLProvider, openGateway } from './GraphQLProvider';
export { inTurn } from './inTurn';
export { initNotificationsApiClient } from './initNotificationsApiClient';
export { UnsettledError } from './lookFor';
export { checkPress, GivenUpError, prepare, startPress } from './press';
export { lookUp, refresh } from './refresh';
export { settleNotes } from './settleNotes';
export { UploadFile } from './UploadFile';
export { useCustomQuery } from './useCustomQuery';
