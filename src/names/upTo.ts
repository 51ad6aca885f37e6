/** The numbers from 1 to `count`, as prefabs and their scripts number rows of like nodes. */
export const upTo = (count: number): number[] => Array.from({ length: count }, (_, i) => i + 1);
