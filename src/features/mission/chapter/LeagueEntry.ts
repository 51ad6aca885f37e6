import { ActivityManager } from '../../../common/activity/ActivityManager';
import { GuideHand } from '../../../common/guide/GuideHand';
import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { BaseNode } from '../../../core/view/BaseNode';
import { setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { triggerStep } from '../../../model/guideEvents';
import { hasAlternativeGuide } from '../../../model/guides';
import { User } from '../../../model/User';
import { ActivityId } from '../../../names/activities/ActivityId';
import { ColorAuto } from '../../../names/ColorAuto';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';

const TEAM_TASK = 4001;
const Page = { buildTeam: 0, leagueOpen: 1 };
const RIPPLE_SCALE = 0.8;

const running = (id: ActivityId) => ActivityManager.Instance.getActivity(id);

/** The button that leads to the activity with which the league opens. */
export class LeagueEntry extends BaseNode {
  private readonly boHand = new GuideHand();

  constructor(private readonly node: Node) {
    super('LeagueEntry');
    this.onClick(node, this.clickLeagueOpen);
    core.message.on(Events.Event_Mission_LeagueOpenBtn_update, this.setLeagueNode, this);
    this.setLeagueNode();
  }

  /** In the alternative tutorial it leads to the building of the team, until that activity begins. */
  showForTeamBuilding(): void {
    this.node.active = !running(ActivityId.LeagueOpen) && !!running(ActivityId.BuildTeam);
  }

  override onDestroy(): void {
    this.boHand.destroy();
  }

  private setLeagueNode(): void {
    const { node } = this;
    const activity = running(ActivityId.LeagueRush) ? null : running(ActivityId.LeagueOpen);
    this.boHand.close();
    node.active = !!activity && User.Instance.getMainTaskId() > TEAM_TASK;
    setShown(node.find('sprtie_tip'), !!activity?.tip);
    if (!activity) return;
    const { currNum, targetNum } = activity.data;
    const isReached = currNum === targetNum;
    const color = isReached ? ColorAuto.green : ColorAuto.red;
    this.setRichText(node.find('txt_num'), getText('mission.leagueProgress', color, currNum, targetNum));
    if (isReached) triggerStep(Events.Event_Guide_Trigger_FubenOpenFunc_DSLS);
    if (activity.tip) this.boHand.onlyShowBo({ x: 0, y: 0 }, node, RIPPLE_SCALE);
  }

  private clickLeagueOpen(): void {
    const page = hasAlternativeGuide() && running(ActivityId.BuildTeam) ? Page.buildTeam : Page.leagueOpen;
    void gcore.uiMgr.openUI('prefab_activityMix', GameModule.Activity_Mix, null, page);
  }
}
