import { fillSlot } from '../../common/claim/fillSlots';
import { hasClaimable } from '../../common/claim/taskRow';
import { TabHost } from '../../common/screen/TabHost';
import { askThen } from '../../common/tips/askThen';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { setLabel, setPressable } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { ColorAuto } from '../../names/ColorAuto';
import { GameModule } from '../../names/GameModule';
import { TaskState } from '../../names/TaskState';
import { openMemberDetail } from '../../widgets/cards/detailDialogs';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { showPortrait } from '../frame/members';
import type { CollectionInfo, CollectionTab } from './records';

/** The three teams, by the `param` of their claim. */
export enum CollectType {
  junhen = 1,
  jingong = 2,
  kongqiu = 3,
}

const TEXTS = {
  junhen: { kind: 'text01254', title: 'text00258', help: 'text00259' },
  jingong: { kind: 'text01255', title: 'text00260', help: 'text00261' },
  kongqiu: { kind: 'text01256', title: 'text00262', help: 'text00263' },
};
type TeamName = keyof typeof TEXTS;
const TEAMS = Object.keys(TEXTS) as TeamName[];

/** The step that a tab speaks of: that of the players owned or, once that is claimed, the next. */
function shownStep({ collectInfo, currNum }: CollectionTab) {
  const step = collectInfo[Math.max(0, currNum - 1)]!;
  return step.state === TaskState.claimed ? (collectInfo[currNum] ?? step) : step;
}

function claimableAmount({ collectInfo }: CollectionTab): number {
  const amounts = collectInfo.map(({ state, reward }) => (state === TaskState.done ? (reward[0]?.num ?? 0) : 0));
  return amounts.reduce((sum, amount) => sum + amount, 0) || (collectInfo[0]?.reward[0]?.num ?? 0);
}

/** Three teams of players to collect. */
export class Collection extends ActivityWindow<CollectionInfo> {
  protected readonly settings: ActivitySettings = { id: ActivityId.Collection, opening: 'dialogFirst', grows: true };
  private tabs!: TabHost<TeamName>;

  protected onOpen(): void {
    const tab = { onEnter: this.redraw };
    this.tabs = new TabHost(this, 'window/tabGroup', { junhen: tab, jingong: tab, kongqiu: tab });
    this.tabs.select('junhen');
    this.onClickNode('window/reward/intro/btnGet', () => this.claim(CollectType[this.team]));
    this.onClickNode('window/btn_intro', this.showHelp);
    this.onClickNode('window/intro/sprite_mask', () => this.setShown('window/intro', false));
  }

  protected draw({ tabInfo }: CollectionInfo): void {
    for (const [index, name] of TEAMS.entries())
      this.tabs.setDot(name, name !== this.team && hasClaimable(tabInfo[index]?.collectInfo));
    const tab = tabInfo[CollectType[this.team] - 1]!;
    for (const [index, holder] of this.getNode('window/content')!.children.entries())
      this.fillMember(holder, tab.memberInfo[index]);
    this.showReward(tab);
  }

  protected override hasTip({ tabInfo }: CollectionInfo): boolean {
    return tabInfo.some(({ collectInfo }) => hasClaimable(collectInfo));
  }

  private get team(): TeamName {
    return this.tabs.current ?? 'junhen';
  }

  private fillMember(holder: Node, member: CollectionTab['memberInfo'][number] | undefined): void {
    holder.active = !!member;
    if (!member) return;
    const tint = member.have ? '#ffffff' : '#808080';
    holder.find('bg')!.get(Sprite)!.color = tint;
    showPortrait(this, holder.find('portrait'), member.pic, tint);
    setLabel(holder.find('label_name'), member.name);
    this.onClickNode(holder, () => (member.have ? openMemberDetail(member) : this.offerDraw()));
  }

  private offerDraw(): void {
    askThen(getText('text01224'), () => {
      void gcore.uiMgr.openPanel('prefab_drop', GameModule.Drop);
      this.handleClose();
    });
  }

  private showReward(tab: CollectionTab): void {
    const { state, needNum, reward } = shownStep(tab);
    const isComplete = state === TaskState.claimed && tab.currNum >= tab.collectInfo.length;
    const color = isComplete ? ColorAuto.gray3 : ColorAuto[tab.currNum >= needNum ? 'green' : 'red'];
    const kind = getText(TEXTS[this.team].kind);
    fillSlot(this.getNode('window/reward/rewardCard')!, reward[0]);
    this.setLabel('window/reward/rewardCard/label_num', Tool.numberFormat(claimableAmount(tab)));
    setPressable(this.getNode('window/reward/intro/btnGet'), !isComplete);
    this.setLabel('window/reward/intro/btnGet/label_intro', getText(isComplete ? 'text00265' : 'text00264'));
    this.setRichText(
      'window/reward/intro/richtext_intro',
      getText('text00266', needNum, kind, color, tab.currNum, needNum),
    );
  }

  private showHelp(): void {
    const { title, help } = TEXTS[this.team];
    this.setShown('window/intro', true);
    this.setLabel('window/intro/paper/label_title', getText(title));
    this.setRichText('window/intro/paper/rich_intro', getText(help));
  }
}

registerComponent('Collection', Collection);
