import { ActivityManager } from '../../common/activity/ActivityManager';
import { TabHost } from '../../common/screen/TabHost';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { Actions, Network } from '../../net/Network';
import { OverLordTask } from './OverLordTask';
import { personTab, rankTab, rewardTab } from './overlordTabs';

const TABS = ['btnTask', 'btnRank', 'btnReward', 'btnPerson'] as const;

/** The season's contest of the servers' associations. Its standings show only while the club league runs. */
export class OverLord extends WindowDialog {
  declare args: [tag?: number | null];
  private hasStandings = true;

  override onCreate(): void {
    const open = this.whileOpen(() => super.onCreate());
    const take = ({ data }: { data: { step?: number } }) => {
      this.hasStandings = data.step !== 0;
      open();
    };
    Network.Instance.ask(Actions.KFMatchGetBannerInfo, take, open);
  }

  protected onOpen(): void {
    const hasTip = () => ActivityManager.Instance.getActivityTip(ActivityId.OverLord);
    const showDot = () => tabs.setDot('btnTask', tabs.current !== 'btnTask' && hasTip());
    const tabs: TabHost<(typeof TABS)[number]> = new TabHost(this, 'window/tabGroup', {
      btnTask: { ...new OverLordTask(this, () => tabs.refresh()).tab, onEnter: showDot },
      btnRank: { ...rankTab(this), onEnter: showDot },
      btnReward: { ...rewardTab(this), onEnter: showDot },
      btnPerson: { ...personTab(this), onEnter: showDot },
    });
    tabs.select(TABS[(this.args[0] ?? 1) - 1] ?? 'btnTask');
    for (const name of TABS.slice(1)) this.setShown(`window/tabGroup/${name}`, this.hasStandings);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-overlord:prefab_overlord': OverLord['args'];
  }
}
registerComponent('OverLord', OverLord);
