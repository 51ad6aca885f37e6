import { HOST_CONFIG, hostConfigNames } from '../config/hosts';
import { sdkHosts, sdkSettings } from '../config/publisher';
import { type Bundle, encodeJson } from './bundles';

/** One configuration file for each host, each once more for debugging, and the settings of each host's SDK. */
export function configBundle(): Bundle {
  const files = new Map<string, object>([
    ...hostConfigNames.flatMap(name => [name, `${name}_debug`]).map(name => [name, HOST_CONFIG] as const),
    ...sdkHosts.map(host => [`sdk_${host}`, sdkSettings(host)] as const),
  ]);
  return {
    index: async () => ({
      dependencies: [],
      assets: Object.fromEntries([...files.keys()].map(name => [name, 'json'])),
    }),
    read: async path => (files.has(path) ? encodeJson(files.get(path)) : undefined),
  };
}
