import type { ColorName } from '../../../theme';

export interface UploadProgress {
  isSuccess?: boolean;
  isUploading?: boolean;
  filename?: string;
  isDisabled?: boolean;
  errorMessage?: string;
}

export type UploaderState = 'success' | 'uploading' | 'file' | 'upload';

export function uploaderState({ isSuccess, isUploading, filename }: UploadProgress): UploaderState {
  if (isSuccess) return 'success';
  if (isUploading) return 'uploading';
  return filename ? 'file' : 'upload';
}

export function canUpload(progress: UploadProgress) {
  return uploaderState(progress) === 'upload' && !progress.errorMessage && !progress.isDisabled;
}

export function uploaderColors(progress: UploadProgress): {
  border: ColorName;
  fill?: ColorName;
} {
  return { border: borderColor(progress), fill: fillColor(progress) };
}

function borderColor({ errorMessage, isDisabled }: UploadProgress): ColorName {
  if (errorMessage) return 'inputOutlineError';
  return isDisabled ? 'inputOutlineDisabled' : 'inputOutlineDefault';
}

function fillColor(progress: UploadProgress): ColorName | undefined {
  if (progress.isDisabled) return 'inputBackgroundDisabled';
  return uploaderState(progress) === 'uploading' ? 'neutralBackgroundMinor' : undefined;
}
