import { BattleManager } from '../../common/battle/BattleManager';
import { claim, showGranted } from '../../common/claim/claim';
import { fillSlot } from '../../common/claim/fillSlots';
import { FullPanel } from '../../common/screen/FullPanel';
import { showPageDots } from '../../common/screen/pageDots';
import { RecordList } from '../../common/screen/RecordList';
import { onSwipe, type PageTurn } from '../../common/screen/swipe';
import { toast } from '../../common/tips/toast';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { tween } from '../../engine/motion/tween/Tween';
import { registerComponent } from '../../engine/scene/registry';
import { triggerGuide } from '../../model/guideEvents';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { TopUILayout } from '../../names/screens/topBar';
import { TaskState } from '../../names/TaskState';
import { UI } from '../../names/UI';
import { Actions } from '../../net/Network';
import { fillArmyCell } from './armyCell';
import { HotModel } from './HotModel';
import type { Army, PowerPage } from './records';

const SWIPE = 80;
const ASIDE = 750;
const PERSONAL_RANKS = 2;

/** The club-army challenge: the armies of one region at a time, and the rewards for the points won against them. */
export class Hot extends FullPanel {
  declare args: [page: PowerPage];
  protected readonly settings = { name: 'Hot', layout: TopUILayout.hot };
  private model!: HotModel;
  private armies!: RecordList<Army>;
  private isTurning = false;
  private readonly refreshCurrPageData = () =>
    this.model.move(
      0,
      this.whileOpen(() => this.updateView()),
    );

  protected onOpen(): void {
    this.model = new HotModel(this.args[0]);
    this.armies = new RecordList(this, 'tableview', 'prefab_hot_node', (cell, army, index) => {
      // Tutorials find the cells by these names.
      cell.name = String(index);
      fillArmyCell(this, cell, army, this.model.currData.id);
      this.onClickNode(cell.find('btn_fight'), () => this.fight(army));
    });
    this.onClickNode('info/btn_rank', () =>
      gcore.uiMgr.openUI(UI.rank_unionteam, GameModule.Rank_UnionTeam, null, PERSONAL_RANKS),
    );
    this.onClickNode('info/btnLast', () => this.turn(-1));
    this.onClickNode('info/btnNext', () => this.turn(1));
    onSwipe(this.getNode('pageTag')!, SWIPE, by => this.turn(by));
    core.message.on(
      Events.Event_HotBattle_End,
      (_event, end) => showGranted(end?.reward, { refetch: this.refreshCurrPageData }),
      this,
    );
    // A match that is left without its result ends like a stage.
    core.message.on(Events.Event_Battle_End, this.refreshCurrPageData, this);
    User.Instance.removeTipsMap('clubArmy');
    this.updateView();
    triggerGuide(Events.Event_Guide_Trigger_EnterHot);
  }

  private updateView(): void {
    const { currData, pages, currPage } = this.model;
    this.setLabel('info/label_land', currData.name);
    this.setLabel('label_fight', getText('text00739', currData.fightTimes, currData.maxFightTimes));
    this.updateScoreReward();
    this.armies.show(currData.armyList);
    showPageDots(this.getNode('pageTag/layout'), pages, currPage - 1);
  }

  private updateScoreReward(): void {
    const { currData, fill } = this.model;
    this.setLabel('reward/label_score', currData.point);
    this.findComponent('reward/bar/sprite_slider', Sprite)!.fillRange = fill;
    for (const [i, { id, point, reward, state }] of currData.pointRewardList.entries()) {
      const slot = this.getNode(`reward/reward${i + 1}`);
      if (!slot) return;
      this.setLabel(`reward/label_lv${i + 1}`, point);
      fillSlot(slot, reward[0], state === TaskState.claimed);
      setShown(slot.find('light'), state === TaskState.done);
      if (state === TaskState.done)
        this.onClickNode(slot, () => claim(Actions.HotGetPointReward, [id], { refetch: this.refreshCurrPageData }));
    }
  }

  private fight(army: Army): void {
    if (this.model.currData.fightTimes === 0) toast('text00282');
    else BattleManager.Instance.enterHotBattle(army);
  }

  private turn(by: PageTurn): void {
    const { id, prePowerId, maxPowerId } = this.model.currData;
    if (this.isTurning) return;
    if (by < 0 && !prePowerId) toast('text00354');
    else if (by > 0 && id === maxPowerId) toast('text00353');
    else
      this.model.move(
        by,
        this.whileOpen(() => this.anim(by)),
      );
  }

  private anim(by: PageTurn): void {
    const easing = 'cubicOut';
    this.isTurning = true;
    for (const name of ['reward', 'label_fight', 'info'])
      this.addTween(tween(this.getNode(name)!).to(0.2, { opacity: 0 }).delay(0.22).to(0.2, { opacity: 255 }).start());
    const slide = tween(this.getNode('tableview')!)
      .to(0.2, { x: -by * ASIDE }, { easing })
      .set({ x: by * ASIDE })
      .call(() => this.updateView())
      .to(0.2, { x: 0 }, { easing })
      .call(() => {
        this.isTurning = false;
      });
    this.addTween(slide.start());
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'hot:prefab_hot': Hot['args'];
  }
}
registerComponent('Hot', Hot);
