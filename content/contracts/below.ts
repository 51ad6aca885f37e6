/** The paths of several children of one node. */
export const below = (parent: string, ...names: string[]): string[] => names.map(name => `${parent}/${name}`);
