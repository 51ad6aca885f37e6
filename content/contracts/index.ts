/** The node paths that code relies on, by module and prefab. Prefabs may change in all but these. */
export type Contracts = Record<string, Record<string, string[]>>;

/** Every file here exports its `contracts`; several may speak of one prefab. */
export const allContracts = Object.values(
  import.meta.glob<Contracts>(['./**/*.ts', '!./index.ts', '!./below.ts'], { eager: true, import: 'contracts' }),
);
