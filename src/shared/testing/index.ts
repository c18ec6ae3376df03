export { createGateway, type Answer, type Answers } from './createGateway';
export { renderScreen, renderScreenHook, type ScreenOptions } from './renderScreen';
