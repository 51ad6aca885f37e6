export * from './betting';
export * from './bracket';
export * from './cupPage';
export * from './lists';
export * from './parts';
export * from './room';
export * from './standings';
export * from './zone';
