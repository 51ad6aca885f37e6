import { ActivityManager } from '../../common/activity/ActivityManager';
import { showCoachFull } from '../../common/coach/coachPictures';
import { isCoachReward, queueCoachDrop } from '../../common/coach/queueCoachDrop';
import { showDrawPrice, TEN } from '../../common/draw/prices';
import { padEdges } from '../../common/screen/padEdges';
import { toast } from '../../common/tips/toast';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { Toggle } from '../../engine/widgets/Toggle';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { User } from '../../model/User';
import type { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { Actions, Network } from '../../net/Network';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { FestivalChoose, type PoolRules } from './FestivalChoose';
import type { FestivalDrawInfo, FestivalOdds } from './records';

/** A pool, with the slots that show its marked candidates. */
export interface DrawPool extends Omit<PoolRules, 'most'> {
  list: 'coachList' | 'seniorCoachList';
  slots: string[];
  /** What the server knows it by. */
  kind: number | '';
}

/** How one festival's draw differs from the other's. */
export interface DrawSettings extends ActivitySettings {
  tickets: 'wuyichuanpiao' | 'tangyuan';
  /** Key of their picture. */
  ticketPicture: string;
  pools: DrawPool[];
  choosePrefab: string;
  /** The festival's points, tasks and packs. */
  event: { id: ActivityId; button: string; prefab: string };
  /** `soundAt` and `unblock` are seconds after its start and its end. */
  animation(times: number): { name: string; sound: string; soundAt: number; unblock: number };
}

export const NORMAL_POOL: DrawPool = {
  list: 'coachList',
  slots: ['left', 'right'],
  kind: 0,
  countText: 'text00341',
  fullText: 'text00340',
};

export const DRAW_SETTINGS = {
  opening: 'dialogFirst',
  closers: ['btn_back'],
  time: { path: 'time/txt', key: 'text00295', ticks: true },
} satisfies Partial<ActivitySettings>;

const BUTTONS = { 'btns/left': 1, 'btns/right': TEN };
const CLASSES = 4;

/** A festival's draw for the coaches whom the player has marked. */
export abstract class FestivalDraw extends ActivityWindow<FestivalDrawInfo> {
  protected abstract override readonly settings: DrawSettings;
  private hasOdds = false;

  protected onOpen(): void {
    const { pools, choosePrefab, event } = this.settings;
    const choice = new FestivalChoose(this, choosePrefab, this.redraw);
    for (const pool of pools) for (const slot of pool.slots) this.onClickNode(slot, () => this.choose(choice, pool));
    for (const [path, times] of Object.entries(BUTTONS))
      this.onClickNode(`${path}/btn_get`, () => this.drawTimes(times));
    padEdges(this.node);
    this.onClickNode(event.button, () => gcore.uiMgr.openUI(event.prefab, this.module, null, this.refresh));
    this.onClickNode('btnPrp', this.showOdds);
    this.onClickNode('prpDetail/sprite_btn', () => this.setShown('prpDetail', false));
    core.message.on(Events.Event_Activity_UpdateTip, this.showEventDot, this);
  }

  protected draw(info: FestivalDrawInfo): void {
    const { itemOneCost: ticket, redLeftTimes } = info;
    const { tickets, ticketPicture } = this.settings;
    User.Instance[tickets] = ticket.currNum;
    core.message.dispatchEvent(Events.Event_PlayerInfoUpdate);
    for (const [slot, coach] of this.slots(info)) {
      this.setShown(`${slot}/btnAdd`, !coach);
      this.setShown(`${slot}/role`, !!coach);
      this.setLabel(`${slot}/role/label_name`, coach?.name ?? '');
      if (coach) showCoachFull(this, this.getNode(`${slot}/role/pic`), coach.pic);
    }
    for (const [path, times] of Object.entries(BUTTONS)) {
      showDrawPrice(this, this.getNode(path)!, { ...ticket, pic: ticketPicture, num: times * ticket.num });
      this.setShown(`${path}/sprite_tip`, ticket.currNum >= times * ticket.num);
    }
    this.setRichText('tip/txt', getText('text02016', redLeftTimes));
    this.showEventDot();
  }

  protected override hasTip({ itemOneCost }: FestivalDrawInfo): boolean {
    return itemOneCost.currNum > 0;
  }

  private slots(info: FestivalDrawInfo) {
    return this.settings.pools.flatMap(({ list, slots }) => {
      const marked = info[list]?.filter(({ choose }) => choose) ?? [];
      return slots.map((slot, index) => [slot, marked.at(index)?.reward[0]] as const);
    });
  }

  private showEventDot(): void {
    const { id, button } = this.settings.event;
    const event = ActivityManager.Instance.getActivity(id);
    this.setShown(`${button}/redTip`, !!event && (event.tip || event.getDailyOpen()));
  }

  private choose(choice: FestivalChoose, pool: DrawPool): void {
    const candidates = this.info?.[pool.list];
    const onChange = (ids: number[]) =>
      Network.Instance.send(Actions.ActivityChooseCoach, () => {}, this.settings.id, pool.kind, ids.join());
    if (candidates) choice.open({ ...pool, most: pool.slots.length, candidates, onChange });
  }

  private showOdds(): void {
    const show = ({ data }: { data: unknown }) => {
      for (const { collection, prob } of (data as FestivalOdds).coachProbInfo.collections.slice(0, CLASSES))
        this.setLabel(`prpDetail/prp${collection}/txtPrp`, getText('text00013', prob));
      this.hasOdds = true;
      this.setShown('prpDetail', true);
    };
    if (this.hasOdds) this.setShown('prpDetail', true);
    else Network.Instance.send(Actions.ActivityGetProb, this.whileOpen(show), this.settings.id);
  }

  private drawTimes(times: number): void {
    const { info } = this;
    const drawn = ({ data }: { data: unknown }) => {
      const show = () => this.showRewards((data as { reward?: RewardRecord[] | null }).reward ?? []);
      if (this.markClose || this.findComponent('btnSkip/box', Toggle)!.checked) show();
      else this.animate(times, show);
    };
    if (!info) return;
    if (this.slots(info).some(([, coach]) => !coach)) toast('text00342');
    else if (info.itemOneCost.currNum < times * info.itemOneCost.num) toast('text00343');
    else Network.Instance.send(Actions.ActivityGetReward, drawn, this.settings.id, times);
  }

  private animate(times: number, done: () => void): void {
    const { name, sound, soundAt, unblock } = this.settings.animation(times);
    const figure = this.findComponent('anim/sp', Skeleton)!;
    this.setShown('anim', true);
    figure.node.active = true;
    this.delayTask(() => core.audioMgr.playEffect(sound, GameModule.Music), soundAt);
    figure.onComplete = () => {
      figure.onComplete = null;
      figure.node.active = false;
      this.delayTask(() => this.setShown('anim', false), unblock);
      done();
    };
    figure.play(name);
  }

  private showRewards(rewards: RewardRecord[]): void {
    for (const coach of rewards.filter(isCoachReward)) queueCoachDrop(coach);
    gcore.uiMgr.showDropReward(rewards, undefined, true);
    this.refresh();
  }
}
