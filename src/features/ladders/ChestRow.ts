import { goToScreen } from '../../common/goto/goToScreen';
import { askThen } from '../../common/tips/askThen';
import { toast } from '../../common/tips/toast';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import type { BaseView } from '../../core/view/BaseView';
import { countDown, stopCountDown } from '../../core/view/countDown';
import { setLabel, setRichText, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { User } from '../../model/User';
import { ChestState } from '../../names/competitions/ladders';
import { GameModule } from '../../names/GameModule';
import { Actions, Network } from '../../net/Network';
import { chestArt } from './chestArt';
import type { Chest, PipeiInfo } from './records';

const WEEK_CARD_SLOT = 4;

/** By state: the ground of a slot, and what it says at its foot. */
const LOOKS = [
  { ground: 'sprite_bg_empty' },
  { ground: 'sprite_bg_empty', foot: 'text02057' },
  { ground: 'sprite_bg_opening', foot: 'text02058' },
  { ground: 'sprite_bg_open', foot: 'text02059' },
];

const needsWeekCard = ({ index, state, isWeekActive }: Chest) =>
  state === ChestState.empty && index === WEEK_CARD_SLOT && !isWeekActive;

/** The four chest slots of the matchmaking ladder. */
export class ChestRow {
  private clearCdMinTime = 0;

  constructor(
    private readonly view: BaseView,
    private readonly ui: Node,
    private readonly refresh: () => void,
  ) {}

  show({ chests, clearCdMinTime }: PipeiInfo): void {
    this.clearCdMinTime = clearCdMinTime;
    for (const chest of chests) {
      const slot = this.ui.find(`${chest.index}`)!;
      const tick = (cd: number) => this.showTime(slot, Object.assign(chest, { cd }));
      this.showSlot(slot, chest);
      // Some time must be left, or nobody would ask whether it is ready.
      const left = Math.max(1, chest.cd);
      if (chest.state === ChestState.unlocking) countDown(slot, left, tick, this.view.whileOpen(this.refresh));
      else stopCountDown(slot);
    }
  }

  private showSlot(slot: Node, chest: Chest): void {
    const { view } = this;
    const { state } = chest;
    const isEmpty = state === ChestState.empty;
    view.setSpriteNode(slot.find('sprite_bg'), LOOKS[state].ground, GameModule.Pipei, false);
    for (const part of ['sprite_box', 'sprite_rank', 'btn_detail']) setShown(slot.find(part), !isEmpty);
    setShown(slot.find('label_empty'), isEmpty && !needsWeekCard(chest));
    setShown(slot.find('weekcardlock'), needsWeekCard(chest));
    setShown(slot.find('lock'), state === ChestState.locked);
    setShown(slot.find('unlock'), state === ChestState.unlocking);
    this.showTime(slot, chest);
    view.onClickNode(slot, () => this.press(slot, chest));
    view.onClickNode(slot.find('btn_detail'), () => this.showChances(chest));
    if (isEmpty) return;
    const { box, level } = chestArt(chest);
    view.setSpriteNode(slot.find('sprite_box'), box, GameModule.Common, false);
    view.setSpriteNode(slot.find('sprite_rank'), level, GameModule.Common, false);
  }

  private showTime(slot: Node, { state, cd, unlockCdCost }: Chest): void {
    const { foot } = LOOKS[state];
    setLabel(slot.find('lock/label_unlocktime'), Tool.ms2DHM2(cd));
    setLabel(slot.find('unlock/label_clock'), Tool.ms2DHM5(cd));
    setShown(slot.find('bot'), !!foot && (state !== ChestState.unlocking || cd <= this.clearCdMinTime));
    if (foot) setRichText(slot.find('bot/rich_bot'), getText(foot, unlockCdCost));
  }

  private press(slot: Node, chest: Chest): void {
    const { state, index, cd } = chest;
    const toWeekCard = () => goToScreen('WeekCard');
    if (state === ChestState.locked) Network.Instance.send(Actions.KFPvpOpenChest, this.refresh, index);
    else if (state === ChestState.ready) Network.Instance.send(Actions.KFPvpGetChestReward, this.opening(chest), index);
    else if (state === ChestState.unlocking && cd <= this.clearCdMinTime) this.finishEarly(slot, chest);
    else if (needsWeekCard(chest)) askThen(getText('text02062'), toWeekCard);
  }

  private finishEarly(slot: Node, chest: Chest): void {
    if (User.Instance.diam < chest.cost) return toast('text00248');
    const finish = () => Network.Instance.send(Actions.KFPvpClearCdCost, this.opening(chest), chest.index);
    const ask = ({ data: { cost } }: { data: { cost: number } }) => {
      this.showTime(slot, Object.assign(chest, { unlockCdCost: cost }));
      askThen(getText('text02061', cost), finish);
    };
    Network.Instance.send(Actions.KFPvpQueryClearCdCost, this.view.whileOpen(ask), chest.index);
  }

  private opening(chest: Chest) {
    return ({ data }: { data: { reward: RewardRecord[] } }) => {
      void gcore.uiMgr.openUI('prefab_pipei_openbox', GameModule.Pipei, null, chest, data.reward);
      this.refresh();
    };
  }

  private showChances(chest: Chest): void {
    Network.Instance.send(
      Actions.KFPvpGetProp,
      this.view.whileOpen(
        ({ data }) => void gcore.uiMgr.openUI('prefab_pipei_prob', GameModule.Pipei, null, chest, data.probInfo),
      ),
      chest.index,
    );
  }
}
