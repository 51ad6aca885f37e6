import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { type Effect, effectPath } from '../../../src/names/match/Effect';
import type { ToneName } from '../../paint/palette';
import { button, moneyButton } from '../button';
import type { Child } from '../node';
import { listRow, ROW_WIDTH, rewardRow } from '../rows';
import { type SkeletonOptions, skeleton, sprite } from '../sprite';
import { leftLabel } from '../text';
import { STEP_ROW, stepRow } from './activity';
import { EVENT_TOP, type EventOptions, eventWindow, figureStage, listBetween } from './event';

/** The window of a `ChainWindow`. */
export const chainWindow = (name: string, options: EventOptions, ...children: Child[]): NodeData =>
  eventWindow(
    name,
    options,
    ...children,
    listBetween('tbview', [EVENT_TOP, -446], STEP_ROW),
    leftLabel('intro', '领取前一份礼包，才能解锁下一份', { at: [-312, -480], style: 'hint', fontSize: 25 }),
    button('btnDetail', '效果预览', { at: [230, -482], size: [176, 60], tone: 'blue' }),
  );

/** Its row, with the arrow that leads to it from the row above. */
export const chainRow = (tone: ToneName): NodeData =>
  stepRow('prefab_lineNode', tone, sprite('img_arrow', 'ui/round/blue/down', { at: [86, 50], size: [44, 46] }));

/** An effect of the match, for a `figureStage`. */
export const matchEffect = (effect: Effect, options: SkeletonOptions): NodeData =>
  skeleton('spEffect', `battle:${effectPath(effect)}`, options);

/** Bodies for a `figureStage`. */
export const FOOTBALLER = 'playerspine:spine/football_body_a/player';
export const MANAGER = 'playerspine:spine/user_body_avatar/player';

/** The window of a `SinglePackWindow`, whose figure "stage/syr" stands on what `scenery` shows. */
export const singlePackWindow = (name: string, options: EventOptions, body: string, ...scenery: Child[]): NodeData =>
  eventWindow(
    name,
    { ...options, timeCaption: '剩余时间' },
    figureStage(
      'stage',
      { at: [0, 64], size: [ROW_WIDTH - 6, 482] },
      ...scenery,
      skeleton('syr', body, { at: [0, -200], scale: 1.7 }),
    ),
    listRow('paper', { at: [0, -280], size: [ROW_WIDTH, 176], tone: 'yellow' }),
    rewardRow('rewards', 4, { at: [0, -280], side: 132 }),
    moneyButton('btnGet', { at: [0, -440], size: [300, 96] }),
  );
