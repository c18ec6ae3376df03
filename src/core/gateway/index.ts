export { getDebugCode, isApiError, isNetworkError } from './errors';
export { GraphQLContext, useGraphqlInfo, type GraphQLInfo } from './GraphQLContext';
export { GraphQLProvider, openGateway } from './GraphQLProvider';
export { initNotificationsApiClient } from './initNotificationsApiClient';
export { UploadFile } from './UploadFile';
export { useCustomQuery } from './useCustomQuery';
