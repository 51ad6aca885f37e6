import { beforeAll, expect, it } from 'vitest';
import { contentSource } from '../../content';
import { button, dialog, label } from '../../content/kit';
import { encodeJson } from '../../content/source/bundles';
import { defineCommand } from '../../server/world/commands';
import { gcore } from '../../src/core/gcore';
import { getText } from '../../src/core/text/LanguageMgr';
import { BaseView } from '../../src/core/view/BaseView';
import type { BundleSource } from '../../src/engine/assets/BundleSource';
import type { NodeData } from '../../src/engine/prefab/PrefabData';
import { registerComponent } from '../../src/engine/scene/registry';
import { Actions, Network } from '../../src/net/Network';
import { Game } from '../play/harness/Game';
import { Explorer } from './Explorer';

const MODULE = 'planted';
const LONG = '一句很长的话'.repeat(5);
const open = (path: string) => void gcore.uiMgr.openUI(path, MODULE);

/** What lies behind each button, and what the explorer should say of it. */
const planted: [button: string, act: (view: BaseView) => void, fault: RegExp][] = [
  ['throws', () => JSON.parse('{'), /click on throws/],
  [
    'unanswered',
    () => Network.Instance.send({ ...Actions.gm, command: 'planted@nothing' as 'gm@gmcommand' }, null, '', ''),
    /No handler for planted@nothing/,
  ],
  ['crashes', () => Network.Instance.send(Actions.gm, null, 'crash', ''), /gm@gmcommand failed/],
  ['node', view => view.setLabel('window/gone', ''), /has no node window\/gone/],
  ['prefab', () => open('gone'), /lists no prefab "gone"/],
  ['key', () => getText('gone'), /key:gone/],
  ['picture', view => view.setSpriteNode('window/sprite', 'gone', 'common'), /No rule draws the picture "gone"/],
  ['nonsense', view => view.setLabel('window/words', `${undefined}分`), /reads "undefined分"/],
  ['cut', view => view.setLabel('window/narrow', LONG), /narrow is cut off/],
  ['wide', view => view.setLabel('window/free', LONG), /free leaves "window"/],
  ['double', () => ['twin', 'twin'].forEach(open), /planted:twin is open twice/],
  ['trap', () => open('trap'), /no way out of trap/],
];

class Planted extends BaseView {
  override onCreate(): void {
    const acts = {
      ...Object.fromEntries(planted),
      deeper: () => open('cellar'),
      btn_close: () => gcore.uiMgr.closeDialog(this),
    };
    for (const [name, act] of Object.entries<(view: BaseView) => void>(acts))
      this.onClickNode(this.getNode(`window/${name}`), () => act(this));
    gcore.uiMgr.showDialog(this);
  }
}
registerComponent('Planted', Planted);
defineCommand('crash', () => JSON.parse('{'));

const look = { size: [600, 1200] as [number, number], title: '提示', view: 'Planted' };
const prefabs: Record<string, NodeData> = {
  hall: dialog('hall', look, button('deeper', '进去')),
  cellar: dialog(
    'cellar',
    look,
    planted.map(([name], i) => button(name, '点', { at: [0, 450 - i * 90] })),
    label('words'),
    label('free'),
    label('narrow', '', { size: [100, 30], overflow: 'clamp' }),
    button('sprite', '', { at: [200, 0], size: [80, 80] }),
  ),
  twin: dialog('twin', look),
  trap: dialog('trap', { ...look, close: false }, button('idle', '好')),
};

const isPlanted = (bundle: string) => bundle === `module-${MODULE}-prefab`;
const content: BundleSource = {
  index: async bundle =>
    isPlanted(bundle)
      ? { dependencies: [], assets: Object.fromEntries(Object.keys(prefabs).map(path => [path, 'prefab'])) }
      : contentSource.index(bundle),
  read: async (bundle, path, kind) =>
    isPlanted(bundle) ? encodeJson({ root: prefabs[path] }) : contentSource.read(bundle, path, kind),
};

const game = new Game({ content });
const explorer = new Explorer(game, 'veteran');

beforeAll(async () => {
  await game.start();
  await game.enter();
  await explorer.explore({ moves: 80 }, { module: MODULE, path: 'hall' });
  return () => game.stop();
});

it.each(planted)('finds what is planted behind the button "%s", and tells the way there', (name, _act, fault) => {
  const found = explorer.findings.faults.find(finding => fault.test(finding.fault));
  expect(found?.way).toContain(`tap cellar/window/${name}`);
});

it('finds no fault with the sound window before it', () => {
  expect(explorer.findings.faults.filter(({ fault }) => fault.includes('hall'))).toEqual([]);
});
