export * from './actions';
export * from './arrows';
export * from './signs';
export * from './things';
