export { renderScreen, type Answer, type RenderScreenOptions } from './renderScreen';
