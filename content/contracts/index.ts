import { common } from './common';
import { loginModules } from './login';
import { rewards } from './rewards';

/** The node paths that code relies on, by module and prefab. Prefabs may change in all but these. */
export const contracts: Record<string, Record<string, string[]>> = {
  common: { ...common, ...rewards },
  ...loginModules,
};
