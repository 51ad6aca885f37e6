import { fillSlots } from '../../common/claim/fillSlots';
import { TaskList } from '../../common/claim/TaskList';
import { hasClaimable } from '../../common/claim/taskRow';
import { GotoUtil } from '../../common/goto/GotoUtil';
import { TabHost } from '../../common/screen/TabHost';
import { isFreePack } from '../../common/shop/packRow';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import { User } from '../../model/User';
import { ActivityId } from '../../names/activities/ActivityId';
import { FuncId } from '../../names/FuncId';
import { GotoType } from '../../names/GotoType';
import { TopUILayout } from '../../names/screens/topBar';
import { TaskState } from '../../names/TaskState';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { PackList } from '../frame/PackList';
import { onHeader } from '../frame/timeLine';
import type { DroprushInfo } from './records';

const TO_DRAWS = { gotoStr: 'Drop', gotoType: GotoType.screen };
const ROUND_REWARD = 0;

/** Rounds of draws, each with a reward that is claimed by itself, and packs. */
export class Droprush extends ActivityWindow<DroprushInfo> {
  protected readonly settings: ActivitySettings = {
    id: ActivityId.droprush,
    layout: TopUILayout.activity_droprush,
    marksOpened: true,
    time: onHeader('text00301', { fromList: true }),
  };
  private tabs!: TabHost<'tag1' | 'tag2'>;
  private tasks!: TaskList;
  private packs!: PackList;
  /** Each round's reward is asked for once, whatever the server makes of it. */
  private askedRound?: number;

  protected onOpen(): void {
    this.tasks = new TaskList(this, 'window/task/tableview', task => this.claim(task.id));
    this.packs = new PackList(this, 'window/gift/tableview', pack => this.buy(pack), { hidesCount: 'endless' });
    this.tabs = new TabHost(this, 'window/tags', {
      tag1: { page: 'window/task', onEnter: this.redraw },
      tag2: { page: 'window/gift' },
    });
    this.tabs.select('tag1');
    this.onClickNode('window/task/dialog/btn_goto', () => GotoUtil.Instance.simGoTo(TO_DRAWS));
    this.onClickNode(
      'window/task/btn_round',
      () => this.info && gcore.uiMgr.openUI('prefab_activity_droprush_round', this.module, null, this.info),
    );
  }

  protected draw(info: DroprushInfo): void {
    const { round, maxRound, roundReward, taskList, packList } = info;
    const claimed = taskList.filter(({ state }) => state === TaskState.claimed).length;
    const isThrough = claimed === taskList.length;
    const hint = User.Instance.isFuncOpen(FuncId.MingRenTang) ? 'text02007' : 'text02008';
    this.tabs.setDot('tag1', hasClaimable(taskList));
    this.tabs.setDot('tag2', packList.some(isFreePack));
    this.setLabel('window/task/label_round', getText('text02006', round, maxRound));
    this.setRichText('window/task/rich_num', getText('droprush.done', claimed, taskList.length));
    this.setRichText('window/task/dialog/rich_dialog', getText(hint));
    fillSlots(this.getNode('window/task/rewards'), roundReward[round - 1]?.reward, isThrough && round === maxRound);
    this.tasks.show(taskList.map(task => ({ ...task, ...TO_DRAWS })));
    // An advert only lights the tab: these packs all have their price.
    this.packs.show(packList.map(pack => ({ ...pack, advertType: 0 })));
    if (isThrough && this.tabs.current === 'tag1') this.getRoundReward(info);
  }

  protected override hasTip({ taskList, packList }: DroprushInfo): boolean {
    return hasClaimable(taskList) || packList.some(isFreePack);
  }

  private getRoundReward({ round, rewardState }: DroprushInfo): void {
    if (rewardState !== 0 || this.askedRound === round) return;
    this.askedRound = round;
    this.claim(ROUND_REWARD);
  }
}

registerComponent('Droprush', Droprush);
