/** Modules whose code comes with that of another one. */
const nativeBundleMapping: [modules: RegExp, codeOf: string][] = [
  [/^kfmach-/, 'kfmach-common'],
  [/^spcup-/, 'spcup-common'],
  [/^worldcup-/, 'worldcup-common'],
  [/^mingrentang$/, 'role'],
  [/^goldshop$/, 'shop'],
];

/** Names that are a bundle already, and no module. */
const BUNDLE = /^(resources|res-config|module-.+-(native|prefab|res))$/;

const bundleName = (module: string, kind: 'native' | 'prefab' | 'res'): string =>
  BUNDLE.test(module) ? module : `module-${module.toLowerCase()}-${kind}`;

/** The bundle with the module's code. */
export function getNativeBundleName(module: string): string {
  return bundleName(nativeBundleMapping.find(([modules]) => modules.test(module))?.[1] ?? module, 'native');
}

/** The bundle with the module's views. */
export const getPrefabBundleName = (module: string): string => bundleName(module, 'prefab');

/** The bundle with the module's pictures, sounds and texts. */
export const getResBundleName = (module: string): string => bundleName(module, 'res');
