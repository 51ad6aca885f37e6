import { codeBundles } from '../core/assets/codeBundles';
import { slots } from '../core/slots';
import { getNativeBundleName } from '../core/view/manager/bundleNames';
import { platform } from '../engine/platform/current';
import { fetchCode } from '../engine/platform/download';
import { modelSlots } from '../model/modelSlots';
import { GameModule } from '../names/GameModule';

/** Every chunk of code lists its components in an `index.ts`, which is fetched when one of its views is first opened. */
const indexes = import.meta.glob([
  '../{common,match,town,guide}/index.ts',
  '../{platform,squad,features,activities}/*/index.ts',
]);

/** A folder that holds the views of other modules than the one of its name lists them all in a `modules.ts`. */
const listed = import.meta.glob<string[]>(
  ['../{common,match,town,guide}/modules.ts', '../{platform,squad,features,activities}/*/modules.ts'],
  { eager: true, import: 'default' },
);

const LAYER_MODULES: Record<string, string[]> = {
  '../match': [GameModule.Battle],
  '../town': [GameModule.Main],
  '../guide': [GameModule.Main],
};

function modulesOf(index: string): string[] {
  const folder = index.slice(0, index.lastIndexOf('/'));
  return listed[`${folder}/modules.ts`] ?? LAYER_MODULES[folder] ?? folder.split('/').slice(-1);
}

/** Tells the loader where the code of each bundle lies: that of `features/bag` is "module-bag-native". */
export function listCodeBundles(): void {
  const loads = new Map<string, (() => Promise<unknown>)[]>();
  for (const [index, load] of Object.entries(indexes))
    for (const name of modulesOf(index).map(getNativeBundleName)) loads.set(name, [...(loads.get(name) ?? []), load]);
  for (const [name, chunks] of loads) codeBundles.set(name, () => Promise.all(chunks.map(fetchCode)));
  slots.offerRestart = offerRestart;
}

/** Who stays may tap again: newer browsers then ask anew. */
function offerRestart(): void {
  modelSlots.showWindow?.('有内容未能下载，请检查网络后重启游戏', '重启', '稍后', () => platform().restart());
}
