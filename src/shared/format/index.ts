export * from './dates';
export * from './money';
export { RegexpPatterns } from './RegexpPatterns';
export * from './texts';
