import type { DeleteUserFiles } from '@/platform/userFiles.types';

/** A browser makes none. */
export const deleteUserFiles: DeleteUserFiles = () => undefined;
