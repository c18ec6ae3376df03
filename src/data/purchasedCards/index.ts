export * from './cardFilters';
export * from './cardUse';
export * from './documents';
