export { getMimeType } from './getMimeType';
export { CREATE_PRESIGNED_URL, storeDocuments } from './uploadDocument';
export { useUploadDocuments } from './useUploadDocuments';
