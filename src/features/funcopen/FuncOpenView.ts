import { WindowDialog } from '../../common/screen/WindowDialog';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { popMgr } from '../../core/view/popup/popMgr';
import { tween } from '../../engine/motion/tween/Tween';
import { registerComponent } from '../../engine/scene/registry';
import type { FunctionRecord } from '../../model/records/FunctionRecord';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';

const ICONS: Partial<Record<FuncId, string>> = {
  [FuncId.League]: 'league',
  [FuncId.Market]: 'market',
  [FuncId.Jiaoyi]: 'jiaoyi',
  [FuncId.Arena]: 'arena',
  [FuncId.FormationGroup]: 'formationgroup',
  [FuncId.NumberSkill]: 'numberSkill',
  [FuncId.Equip]: 'equip',
  [FuncId.RunFast]: 'runFast',
  [FuncId.TeamBattle]: 'teambattle',
  [FuncId.CoachGroup]: 'coach',
  [FuncId.Collect]: 'collect',
  [FuncId.SkillVideo]: 'skillvideo',
  [FuncId.ChuanQiQiuYi]: 'chuanqiqiyi',
};

/** Where the parts slide in from. */
const STARTS = { sprite_title: -1020, sprite_bg: 1150 };
/** Seconds that the banner shows, and that the next window waits after it. */
const [SHOW_TIME, PAUSE] = [1.5, 2];

/** Tells that a function has opened, and goes by itself. */
export class FuncOpenView extends WindowDialog {
  declare args: [func: Pick<FunctionRecord, 'id' | 'name'>, onEnd?: () => void];

  protected onOpen(): void {
    const [{ id, name }, onEnd] = this.args;
    const icon = ICONS[id];
    this.setLabel('label_intro', getText('funcOpen.intro', name));
    this.setShown('sprite_bg/sprite_unlocked', !icon);
    if (icon) this.setSpriteNode('sprite_bg/sprite_func_icon', `texture/func_${icon}/spriteFrame`, GameModule.FuncOpen);
    for (const [part, x] of Object.entries(STARTS)) {
      const node = this.getNode(part)!;
      node.x = x;
      this.addTween(tween(node).to(0.15, { x: 0 }).start());
    }
    this.delayTask(() => {
      onEnd?.();
      this.handleClose();
    }, SHOW_TIME);
  }

  protected override onLeave(): void {
    core.scheduler.delayTask(() => popMgr.Instance.closePopup(), PAUSE);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'funcopen:FuncOpen': FuncOpenView['args'];
    'funcopen:prefab_funcOpen': FuncOpenView['args'];
  }
}
registerComponent('FuncOpen', FuncOpenView);
