export type { Answer, Answers } from './createGateway';
export { renderScreen, renderScreenHook, type ScreenOptions } from './renderScreen';
