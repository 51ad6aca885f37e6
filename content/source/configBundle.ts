import { HOST_CONFIG, hostConfigNames } from '../config/hosts';
import { type Bundle, encodeJson } from './bundles';

/** One configuration file for each host, and each once more for debugging. */
export function configBundle(): Bundle {
  const names = new Set(hostConfigNames.flatMap(name => [name, `${name}_debug`]));
  return {
    index: async () => ({ dependencies: [], assets: Object.fromEntries([...names].map(name => [name, 'json'])) }),
    read: async path => (names.has(path) ? encodeJson(HOST_CONFIG) : undefined),
  };
}
