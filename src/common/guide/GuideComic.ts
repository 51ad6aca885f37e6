import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { BaseDialog } from '../../core/view/BaseDialog';
import { LayerName } from '../../core/view/Layer';
import { setShown } from '../../core/view/widgets';
import { tween } from '../../engine/motion/tween/Tween';
import { registerComponent } from '../../engine/scene/registry';
import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction, triggerStep } from '../../model/guideEvents';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';

/** Where the four panels come to stand. */
const PANEL_Y = [487.95, 163.73, -170.21, -457.14];

/** The story between the first match and the campaign, in four pictures. It can't be skipped. */
export class GuideComic extends BaseDialog {
  private campaignOpened?: Promise<unknown>;

  override onCreate(): void {
    gcore.uiMgr.showDialog(this, true, LayerName.Guide);
    gcore.uiMgr.initTops();
    const part = (name: string) => tween(this.getNode(name)!);
    const panels = PANEL_Y.map((y, i) =>
      part(`sprite_comic${i + 1}`).to(0.5, { x: 0, y, scale: 1 }, { easing: 'quintOut' }),
    );
    const story = part('sprite_light')
      .to(1.5, { scale: 0 })
      .call(() => {
        core.message.dispatchEvent(Events.Event_MainView_Func_ShowBattleTops);
        setShown(this.getNode('sprite_comic1'), true);
      })
      .delay(0.5)
      .sequence(...panels)
      .delay(1)
      .call(() => {
        this.campaignOpened = gcore.uiMgr.openUI('prefab_mission', GameModule.Mission);
      })
      .delay(1)
      .sequence(part('sprite_mask').to(0.5, { opacity: 255 }))
      // On a slow line the campaign takes longer than this, and the guide's next steps point into it.
      .call(() => void this.campaignOpened?.then(this.whileOpen(() => this.end())));
    this.addTween(story.start());
  }

  private end(): void {
    gcore.uiMgr.closeDialog(this);
    finishGuideAction(GameConst.Guide_Comic_Finish);
    core.scheduler.delayTask(() => triggerStep(Events.Event_Guide_Trigger_EnterMission), 0.1);
  }
}

registerComponent('GuideComic', GuideComic);
