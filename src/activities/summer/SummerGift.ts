import { markSummerGiftSeen } from '../../common/activity/summerGift';
import { fillStateCard } from '../../common/claim/fillSlots';
import { hasClaimable } from '../../common/claim/taskRow';
import { TabHost } from '../../common/screen/TabHost';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import type { NumberedDay } from '../../model/records/activities/ActivityRows';
import { ActivityId } from '../../names/activities/ActivityId';
import { heliLv } from '../../names/activities/summer';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { onHeader } from '../frame/timeLine';
import type { SummerGiftInfo } from './records';
import { openSummerView } from './screens';

const LEVELS = {
  btn_low: { level: heliLv.putong, amount: 'one', name: 'text01970', tone: 'green' },
  btn_mid: { level: heliLv.gaoji, amount: 'two', name: 'text01971', tone: 'blue' },
  btn_high: { level: heliLv.haohua, amount: 'three', name: 'text01972', tone: 'orange' },
} as const;

type TabName = keyof typeof LEVELS;
const TABS = Object.keys(LEVELS) as TabName[];

const daysOf = (info: SummerGiftInfo, tab: TabName) => info[`${LEVELS[tab].amount}DetailInfo`];

/** Three tracks of daily gifts, for three amounts that are paid on a day. */
export class SummerGift extends ActivityWindow<SummerGiftInfo> {
  protected readonly settings: ActivitySettings = {
    id: ActivityId.DLS_SummerGift,
    opening: 'dialogFirst',
    closers: ['mask', 'window/btn_close', 'window/back'],
    claimOrder: 'popupFirst',
    time: onHeader('text00287'),
  };
  private tabs!: TabHost<TabName>;

  protected onOpen(): void {
    const tab = { onEnter: this.redraw };
    this.tabs = new TabHost(this, 'window/btngroup', { btn_low: tab, btn_mid: tab, btn_high: tab });
    this.tabs.select('btn_low');
    for (const name of TABS) this.setLabel(`window/btngroup/${name}/txt`, getText(LEVELS[name].name));
    this.onClickNode('window/btn_tip', () => openSummerView('summergift/prefab_summergift_tip'));
    markSummerGiftSeen();
  }

  protected override onLeave(): void {
    core.message.dispatchEvent(Events.Event_Activity_UpdateTip);
  }

  protected draw(info: SummerGiftInfo): void {
    const current = this.tabs.current!;
    for (const name of TABS) this.tabs.setDot(name, name !== current && hasClaimable(daysOf(info, name)));
    for (const [index, cell] of this.getNode('window/days')!.children.entries())
      this.fillDay(cell, daysOf(info, current)[index], current);
    this.setLabel('window/sprite_header/label_note', getText('text01973', info[LEVELS[current].amount]));
  }

  protected override hasTip(info: SummerGiftInfo): boolean {
    return TABS.some(name => hasClaimable(daysOf(info, name)));
  }

  private fillDay(cell: Node, day: NumberedDay | undefined, tab: TabName): void {
    const { level, tone } = LEVELS[tab];
    cell.active = !!day;
    if (!day) return;
    this.setSpriteNode(cell.find('sprite_bg'), `ui/row/${tone}`, GameModule.Common, false);
    setLabel(cell.find('label_day'), getText('text01974', day.day));
    fillStateCard(cell.find('card')!, day.reward[0], day.state, () => this.claim(level));
  }
}
registerComponent('SummerGift', SummerGift);
