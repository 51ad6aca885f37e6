import './leftovers';

export type { Activity, Answer } from './Activity';
export * from './goals';
export * from './PackChain';
export * from './PackShelf';
export * from './Pass';
export * from './Run';
export { defineActivity, listedRun, runOf } from './registry';
export * from './sales';
export * from './things';
export * from './trade';
