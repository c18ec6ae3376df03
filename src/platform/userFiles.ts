import type { DeleteUserFiles } from '@/platform/userFiles.types';

/** Browsers have no such files. */
export const deleteUserFiles: DeleteUserFiles = () => undefined;
