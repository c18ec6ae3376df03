export { getMimeType } from './getMimeType';
export { CREATE_PRESIGNED_URL } from './uploadDocument';
export { useUploadDocuments } from './useUploadDocuments';
