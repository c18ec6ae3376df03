export { testId } from './testId';
export * from './components/forms';
export * from './components/overlays';
