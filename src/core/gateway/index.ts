export { getDebugCode, isApiError, isNetworkError, isPermissionDenied } from './errors';
export { GraphQLContext, useGraphqlInfo, type GraphQLInfo } from './GraphQLContext';
export { forgetAnswers, GraphQLProvider, openGateway } from './GraphQLProvider';
export { initNotificationsApiClient } from './initNotificationsApiClient';
export { mutate, refresh, RefusedError, type Once } from './mutate';
export { UploadFile } from './UploadFile';
export { useCustomQuery } from './useCustomQuery';
