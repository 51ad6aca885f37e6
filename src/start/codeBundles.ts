import { codeBundles } from '../core/assets/codeBundles';

/** Every feature lists its components in an `index.ts`, which is fetched when a view of the feature is first opened. */
const indexes = import.meta.glob([
  '../{common,match,squad,town,guide,activities}/index.ts',
  '../{platform,squad,features}/*/index.ts',
]);

/** Layers whose bundle has another name. */
const NAMES: Record<string, string> = { match: 'battle', town: 'main', activities: 'activity' };

/** Tells the loader where the code of each bundle lies: that of `features/bag` is "module-bag-native". */
export function listCodeBundles(): void {
  for (const [file, load] of Object.entries(indexes)) {
    const folder = file.split('/').at(-2)!;
    codeBundles.set(`module-${NAMES[folder] ?? folder}-native`, load);
  }
}
