import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import type { ToneName } from '../../paint/palette';
import { button, node, panel, pictureButton, tabRow, titleBar } from '..';
import { closingUp } from '../activities/activity';
import { overlay } from '../window';
import { betView, stakeWindow } from './betting';
import { bracketPrefabs } from './bracket';
import { line, scheduleButton } from './parts';
import { fixturePanel, standingsPanel } from './standings';

/** The panel of a `CupPage`. */
export const cupPage = (name: string, view: string, tone: ToneName): NodeData =>
  panel(
    name,
    { view, background: 'night' },
    titleBar('', { tone }),
    tabRow(
      'bot',
      [
        ['btn_jingcai', '竞猜', 'admission-tickets'],
        ['btn_xiaozu', '小组赛', 'clipboard'],
        ['btn_taotai', '淘汰赛', 'trophy'],
      ],
      { at: [0, -604], tab: [228, 90], pin: { bottom: 18 }, components: [closingUp] },
    ),
    ['xiaozu', 'taotai', 'jingcai'].map(host => overlay(host, {})),
  );

const groupView = (name: string, tone: ToneName): NodeData =>
  overlay(
    name,
    {},
    fixturePanel(tone, line('label_end', '小组赛已全部结束', [0, -170], 500, 34, { style: 'gold', hidden: true })),
    standingsPanel(
      4,
      500,
      tone,
      node(
        'bot',
        { at: [0, -186] },
        node(
          'group',
          { at: [-110, 0] },
          pictureButton('btn_left', 'ui/round/blue/left', { at: [-130, 0], size: [68, 71] }),
          line('label_group', '', [0, 0], 160, 36),
          pictureButton('btn_right', 'ui/round/blue/right', { at: [130, 0], size: [68, 71] }),
        ),
        button('btn_my', '我的小组', { at: [220, 0], size: [200, 72], tone: 'yellow' }),
      ),
    ),
    scheduleButton(),
  );

/** Prefabs by their names, for a file that declares several. */
export const byName = (...roots: NodeData[]): Record<string, NodeData> =>
  Object.fromEntries(roots.map(root => [root.name, root]));

/** What a `CupPage` of this module loads: its three tabs, the bracket's pages and the stake window. */
export const cupPagePrefabs = (prefix: string, module: string, tone: ToneName, halves = ['']): NodeData[] => [
  groupView(`${prefix}_xiaozu`, tone),
  ...bracketPrefabs(`${prefix}_taotai`, module, halves),
  betView(`${prefix}_jingcai`, tone),
  stakeWindow(`${prefix}_jingcai_window`, tone),
];
