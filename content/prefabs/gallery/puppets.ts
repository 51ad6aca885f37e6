/*
 * Sets out twenty puppets in rows of four, each with its own body, skin and animation, as plain
 * node data without a panel or script.
 */
import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { skeleton } from '../../kit';

/**
 * The position in the list is also the node's name and place: entry 5 stands in column 1 of row 1,
 * at [-90, 170]. The skin must belong to the body beside it.
 */
const shown: [body: string, skin: string, animation: string][] = [
  ['user_body_avatar', '', 'idle'],
  ['user_body_avatar', '', 'zuoji_tianma'],
  ['city_body_duanxiu', 'tou/mimei', 'kaixin_idle'],
  ['city_body_duanxiu2', 'tou/qiumi', 'cheer'],
  ['city_body_changxiu', 'tou/laoban', 'talk'],
  ['city_body_changxiu', 'tou/jizhe', 'user_yiwen_idle'],
  ['football_body_a', 'tou/1', 'run'],
  ['football_body_a', 'tou/2', 'shoot'],
  ['football_body_b', 'tou/3', 'jump_heading_shoot'],
  ['football_body_b', 'tou/4', 'sliding_tackle'],
  ['football_body_c', 'tou/5', 'win'],
  ['football_body_c', 'tou/6', 'lose1'],
  ['keeper_body_a', 'tou/7', 'puqiu1'],
  ['keeper_body_a', 'tou/8', 'block_mid'],
  ['football_body_d', 'tou/9', 'overhead_kick'],
  ['football_body_d', 'tou/10', 'dance8'],
  ['haidiao', '', 'idle'],
  ['meizhoubao', '', 'move'],
  ['tuolu', '', 'dance'],
  ['feidie/effect_feidie', '', 'idle'],
];

/**
 * A body with a slash is already a full path; otherwise names containing `body` end in `/player`
 * and others in `/spine`. So `haidiao` becomes `spine/haidiao/spine`, while `feidie/effect_feidie`
 * only gains the prefix.
 */
const pathOf = (body: string) =>
  `spine/${body}${body.includes('/') ? '' : body.includes('body') ? '/player' : '/spine'}`;

/** One puppet of each kind of body, at work. */
export default {
  name: 'puppets',
  children: shown.map(
    ([body, skin, animation], i): NodeData =>
      skeleton(`${i}`, `playerspine:${pathOf(body)}`, {
        at: [(i % 4) * 180 - 270, 420 - Math.floor(i / 4) * 250],
        skin,
        animation,
      }),
  ),
} satisfies NodeData;
