import { guideWidgets } from '../../common/guide/guideWidgets';
import { FullPanel } from '../../common/screen/FullPanel';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { setPressable } from '../../core/view/widgets';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { tween } from '../../engine/motion/tween/Tween';
import { registerComponent } from '../../engine/scene/registry';
import { ChestConst } from '../../model/const/display/ChestConst';
import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction, triggerGuide } from '../../model/guideEvents';
import { branchGuide, mainGuide } from '../../model/guides';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { TopUILayout } from '../../names/screens/topBar';
import { Actions, Network } from '../../net/Network';
import { advertBelow } from '../../platform/advert/AdvertCompt';
import { BoxView } from './BoxView';
import { type ChestInfo, ChestType } from './records';
import { HIT_TIME, playShot, setShooting } from './shot';

const COLOURS = [ChestType.green, ChestType.blue, ChestType.purple, ChestType.yellow, ChestType.red];
const GUIDE_HAND = 'prefab_common_guide_hand';

/** The express chests: a pile for each colour, opened with a shot, and a bonus chest for who opens many. */
export class Chest extends FullPanel {
  protected readonly settings = { name: 'Chest', layout: TopUILayout.chest, keepsBar: true };
  private piles: BoxView[] = [];
  private currType = ChestType.green;
  private animState: 'idle' | 'opening' = 'idle';

  private get currBoxView(): BoxView {
    return this.piles[this.currType - 1];
  }

  protected onOpen(): void {
    if (gcore.uiMgr.topNav?.getNode(`btn_kuaidi/${GUIDE_HAND}`)) guideWidgets.closeHand();
    this.piles = COLOURS.map(type => new BoxView(this, type));
    for (const { tagBtn, type } of this.piles) this.onClickNode(tagBtn, () => this.selectTargetChestBox(type));
    this.onClickNode('bg/btn_open', this.open);
    this.onClickNode('bg/progressReward', this.claimBonus);
    this.fetch(() => {
      // That guide's hand is about to point at the button, which an empty pile would disable.
      if (branchGuide.isCurrGuideEqual(GameConst.guide_branch_exp))
        this.currType = this.piles.find(pile => pile.displayNum > 0)?.type ?? this.currType;
      this.updateUI();
      this.addOnceTask(() => this.tellGuides());
    });
  }

  protected override onLeave(): void {
    setShooting(this, false);
    mainGuide.removeGuideFunc(GameConst.Guide_Check_KuaiDi);
    triggerGuide(Events.Event_Guide_Trigger_CloseChest);
  }

  private tellGuides(): void {
    mainGuide.addGuideFunc(GameConst.Guide_Check_KuaiDi, () => this.currBoxView.displayNum > 0);
    triggerGuide(Events.Event_Guide_Trigger_EnterChest);
    core.message.dispatchEvent(Events.Event_EnterChestView);
  }

  private fetch(done: () => void): void {
    const take = ({ data }: { data: ChestInfo }) => {
      for (const pile of this.piles) pile.take(data);
      this.updateProgressReward(data);
      done();
    };
    Network.Instance.send(Actions.GetChestInfo, this.whileOpen(take));
  }

  private readonly reload = this.whileOpen(() => this.fetch(() => this.updateUI()));

  private updateUI(): void {
    for (const pile of this.piles) pile.showCount();
    this.selectTargetChestBox();
    advertBelow(this.node)?.checkAdShow(0, (_isWatched, { reward }) => {
      gcore.uiMgr.showDropReward(reward);
      this.reload();
    });
  }

  private selectTargetChestBox(type = this.currType): void {
    if (this.animState === 'opening') return;
    this.currType = type;
    for (const pile of this.piles) pile.setChosen(pile.type === type);
    this.setRichText('bg/intro/txt', ChestConst.getChestConst(type).intro);
    this.updateOpenBtn(this.currBoxView.displayNum);
  }

  private updateOpenBtn(count: number): void {
    this.setShown('bg/btn_open', true);
    this.setLabel('bg/btn_open/txt', count ? getText('text01335', count) : getText('text01334'));
    setPressable(this.getNode('bg/btn_open'), count > 0);
  }

  private updateProgressReward({ chestType, chestProgress, chestMaxProgress }: ChestInfo): void {
    const box = this.findComponent('bg/progressReward/box', Skeleton)!;
    const { str } = ChestConst.getChestConst(chestType);
    box.skin = str;
    box.play(str, true);
    box.paused = chestProgress < chestMaxProgress;
    this.setShown('bg/progressReward/tip', !box.paused);
    this.setLabel('bg/progressReward/txt_num', getText('text00217', chestProgress, chestMaxProgress));
  }

  private open(): void {
    const pile = this.currBoxView;
    if (this.getNode(`bg/btn_open/${GUIDE_HAND}`)) guideWidgets.closeHand();
    Network.Instance.send(
      Actions.OpenChestBox,
      this.whileOpen(({ data }) => this.shoot(pile, data.reward)),
      pile.type,
      pile.displayNum,
    );
  }

  private shoot(pile: BoxView, reward: RewardRecord[] | null): void {
    const showReward = () => {
      if (reward?.length)
        gcore.uiMgr.showDropReward(reward, () => core.message.dispatchEvent(Events.Event_openChestBox));
      this.animState = 'idle';
      this.setShown('bg/btn_open', true);
      this.reload();
    };
    this.animState = 'opening';
    finishGuideAction(GameConst.Guide_Func_Chest_GetReward);
    this.setShown('bg/btn_open', false);
    playShot(this);
    this.delayTask(() => pile.playBoxOpenAnim(showReward), HIT_TIME);
  }

  private claimBonus(): void {
    Network.Instance.send(Actions.ReceiveChestBox, ({ data: { reward, chestType } }) =>
      this.fetch(() => {
        this.flyReward(reward?.[0], this.piles[chestType - 1]);
        this.selectTargetChestBox();
      }),
    );
  }

  private flyReward(reward: RewardRecord | undefined, pile: BoxView | undefined): void {
    if (!reward || !pile) return;
    this.loadPrefab('prefab_fly', GameModule.Chest, prefab => {
      const node = pile.tagBtn.addChild(prefab.instantiate());
      const arrive = () => {
        pile.showCount();
        node.destroy();
      };
      const fly = () => this.addTween(tween(node).to(0.6, { x: 0, y: 0 }, { easing: 'sineOut' }).call(arrive).start());
      node.worldPosition = this.getNode('bg/progressReward')!.worldPosition;
      this.setSpriteNode(node, `textures/sprite_${reward.pic}/spriteFrame`, GameModule.Chest, true, fly);
    });
  }
}

registerComponent('Chest', Chest);
