import { canUpload, uploaderColors, uploaderState, type UploadProgress } from './uploaderState';

test.each<
  [progress: UploadProgress, state: string, border: string, fill: string | undefined, can: boolean]
>([
  [{}, 'upload', 'inputOutlineDefault', undefined, true],
  [{ filename: 'a.pdf' }, 'file', 'inputOutlineDefault', undefined, false],
  [
    { filename: 'a.pdf', isUploading: true },
    'uploading',
    'inputOutlineDefault',
    'neutralBackgroundMinor',
    false,
  ],
  [{ isSuccess: true, isUploading: true }, 'success', 'inputOutlineDefault', undefined, false],
  [{ errorMessage: 'Too big' }, 'upload', 'inputOutlineError', undefined, false],
  [
    { errorMessage: 'Too big', isDisabled: true },
    'upload',
    'inputOutlineError',
    'inputBackgroundDisabled',
    false,
  ],
  [{ isDisabled: true }, 'upload', 'inputOutlineDisabled', 'inputBackgroundDisabled', false],
])('%p', (progress, state, border, fill, can) => {
  expect(uploaderState(progress)).toBe(state);
  expect(uploaderColors(progress)).toEqual({ border, fill });
  expect(canUpload(progress)).toBe(can);
});
