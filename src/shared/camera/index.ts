export { CameraHeader } from './CameraHeader';
export { MAX_FONT_SCALE } from './maxFontScale';
export { ShutterButton } from './ShutterButton';
export { Spinner } from './Spinner';
