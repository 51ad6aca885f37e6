/*
 * Shows the players gathered for the team, lets the user claim those who are ready, and then the
 * reward for the team. `draw` paints the slots from the model's info, and a press on a slot leads
 * to `gather`, which shows the result at once and sends the claim after a short delay. The guide
 * takes part as well: it asks whether a player can be claimed, starts the character's animation by
 * an event, and is told when that or the page has ended.
 */
import { fillSlot } from '../../common/claim/fillSlots';
import { hasClaimable } from '../../common/claim/taskRow';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setPressable, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { Button } from '../../engine/widgets/Button';
import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction, triggerGuide } from '../../model/guideEvents';
import { mainGuide } from '../../model/guides';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { TaskState } from '../../names/TaskState';
import { showPortrait } from '../frame/members';
import { CarouselPage } from './CarouselPage';
import type { BuildTeamInfo, TeamGathering } from './records';

const Claim = { players: 1, team: -1 };
/**
 * The claim waits this long after the stamps have started.
 */
const CLAIM_DELAY = 0.7;

/** The first goal: the eleven players of the town's team. */
export class BuildTeam extends CarouselPage<BuildTeamInfo> {
  protected readonly activityId = ActivityId.BuildTeam;

  override handleClose(): void {
    finishGuideAction(GameConst.Guide_Func_BuildTeam_Close_Finish);
    super.handleClose();
  }

  override onClose(): void {
    // Takes back what `onFirstDraw` has registered; otherwise the guide would go on asking a
    // closed page.
    mainGuide.removeGuideFunc(GameConst.Guide_Check_BuildTeam);
  }

  protected onFirstDraw(): void {
    this.onClickNode('window/reward/intro/btnGet', () => this.model.claim(Claim.team));
    core.message.on(Events.Event_BuildTeam_ManualCharAnim, this.playCharAnim, this);
    // Tells the guide whether a player is ready to be claimed: the one with the given `memberId`,
    // or anyone at all if it is missing, null or 0.
    mainGuide.addGuideFunc(GameConst.Guide_Check_BuildTeam, (arg?: { memberId?: number | null } | null) =>
      this.collectInfo.some(
        ({ state, rewardMemberId }) =>
          state === TaskState.done && (!arg?.memberId || rewardMemberId === Number(arg.memberId)),
      ),
    );
    this.addOnceTask(() => triggerGuide(Events.Event_Guide_Trigger_BuildTeam_Enter));
  }

  protected draw({ tabInfo, bigReward, bigState }: BuildTeamInfo): void {
    // The tip stays on while either a player or the team's reward can be claimed.
    this.model.setTip(hasClaimable(this.collectInfo) || bigState === TaskState.done);
    if (bigState === TaskState.claimed) this.setShown('window/char', true);
    this.setRichText('window/reward/intro/richtext_intro', getText('text00225', tabInfo[0]?.currNum ?? 0));
    setPressable(this.getNode('window/reward/intro/btnGet'), bigState === TaskState.done);
    this.setLabel(
      'window/reward/intro/btnGet/label_intro',
      getText(bigState === TaskState.claimed ? 'text00227' : 'text00226'),
    );
    fillSlot(this.getNode('window/reward/rewardCard')!, bigReward[0]);
    for (const [index, { state }] of this.collectInfo.entries()) this.showSlot(index, state);
  }

  /**
   * Read from the model at each use, so that the guide's check and `gather` see the present state;
   * empty as long as there is no info.
   */
  private get collectInfo(): TeamGathering['collectInfo'] {
    return this.model.info?.tabInfo[0]?.collectInfo ?? [];
  }

  private slotAt(index: number): Node | undefined {
    // Slots are counted from 1 in the scene, so index 0 is `member1`.
    return this.getNode(`window/content/member${index + 1}`);
  }

  /**
   * Takes the state as an argument instead of reading it, which lets `gather` show a player as
   * claimed before the model says so.
   */
  private showSlot(index: number, state: TaskState): void {
    const [holder, member] = [this.slotAt(index), this.model.info?.tabInfo[0]?.memberInfo[index]];
    if (!holder || !member) return;
    showPortrait(this, holder.find('portrait'), member.pic, state === TaskState.claimed ? '#ffffff' : '#646464');
    setLabel(holder.find('label_name'), member.name);
    setShown(holder.find('mask'), state !== TaskState.claimed);
    setShown(holder.find('canGet'), state === TaskState.done);
    // A player still running cannot be pressed; the others can.
    holder.get(Button)!.interactable = state !== TaskState.running;
    // The press is not tied to its own slot: it gathers whoever is ready.
    this.onClickNode(holder, () => this.addOnceTask(() => this.gather()));
  }

  private gather(): void {
    this.setShown('blockAnim', true);
    for (const [index, { state }] of this.collectInfo.entries()) {
      // With the states done, running, done, the first and third slots are stamped and the second
      // stays as it is.
      if (state !== TaskState.done) continue;
      this.showSlot(index, TaskState.claimed);
      this.addTween(this.stamp(`window/content/member${index + 1}`, 0.5).start());
    }
    this.delayTask(() => {
      // The block set at the start has to be lifted here, or the page would stay covered. One
      // claim then covers the players together.
      this.setShown('blockAnim', false);
      this.model.claim(Claim.players);
    }, CLAIM_DELAY);
  }

  private playCharAnim(): void {
    // The guide is told last, when the block and the character are already hidden and its next
    // step finds the page free.
    const finish = () => {
      for (const path of ['blockAnim', 'window/char']) this.setShown(path, false);
      finishGuideAction(GameConst.Guide_Func_BuildTeam_CharAnim_Finish);
    };
    this.setShown('blockAnim', true);
    this.addTween(this.stamp('window/char', 2).delay(1).call(finish).start());
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-buildteam:prefab_buildteam': BuildTeam['args'];
  }
}
registerComponent('BuildTeam', BuildTeam);
