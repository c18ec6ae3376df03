export * from './cardNumbers';
export * from './dates';
export { formatShare } from './formatShare';
export * from './money';
export { RegexpPatterns } from './RegexpPatterns';
export * from './texts';
