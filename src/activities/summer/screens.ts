import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import type { BaseView } from '../../core/view/BaseView';
import type { ArgsOf } from '../../core/view/Views';
import type { MaybeNode } from '../../core/view/widgets';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';

/** For the summer's views that take the whole screen. */
export const FULL_SCREEN = { closers: ['top/btn_close', 'window/btn_back'] };

export const openSummerView = <Path extends string>(
  path: Path,
  ...args: ArgsOf<typeof GameModule.Activity_DLS, Path>
): void => void gcore.uiMgr.openUI(path, GameModule.Activity_DLS, null, ...args);

/** `pic` may be the name of a file. */
export const showFlag = (view: BaseView, node: MaybeNode, pic: string): void =>
  view.setSpriteNode(node, `texture/country/${pic.split('.')[0]}`, GameModule.Common);

export function playVerdict(isRight: boolean): void {
  core.audioMgr.playEffect(
    isRight ? MusicRes.activity_dls_zhyx_right : MusicRes.activity_dls_zhyx_wrong,
    GameModule.Music,
  );
}
