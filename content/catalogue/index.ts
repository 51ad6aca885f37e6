export * from './clubs';
export * from './coaches';
export * from './countries';
export * from './equipment';
export * from './items';
export * from './players';
export * from './rewards';
