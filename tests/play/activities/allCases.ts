import type { ActivityCase } from './ActivityCase';

/** The cases of each family, by its file. */
export const families = import.meta.glob<ActivityCase[]>('./cases/*.ts', { eager: true, import: 'cases' });

export const allCases = Object.values(families).flat();
