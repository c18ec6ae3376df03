export { createMockClient, type MockResponse, type MockResponses } from './createMockClient';
export { renderScreen, renderScreenHook, type ScreenOptions } from './renderScreen';
