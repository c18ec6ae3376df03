export { useCustomQuery } from './useCustomQuery';
