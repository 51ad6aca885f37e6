import { fillSlot } from '../../common/claim/fillSlots';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { popMgr } from '../../core/view/popup/popMgr';
import { setPressable } from '../../core/view/widgets';
import { registerComponent } from '../../engine/scene/registry';
import { Button } from '../../engine/widgets/Button';
import { triggerGuide } from '../../model/guideEvents';
import { ActivityId } from '../../names/activities/ActivityId';
import { ColorAuto } from '../../names/ColorAuto';
import { Events } from '../../names/Events';
import { TaskState } from '../../names/TaskState';
import { CarouselPage } from './CarouselPage';
import type { LeagueOpenInfo } from './records';

const EVERY_TASK = 1;
const BUTTON = 'window/reward/intro/btnGet';
const SLOTS = [
  ...[1, 2, 3].map(n => `window/content2/task${n}`),
  ...[1, 2, 3, 4, 5].map(n => `window/content1/task${n}`),
];

const isAllClaimed = (info?: LeagueOpenInfo) => !!info?.taskInfo.every(({ state }) => state === TaskState.claimed);

/** The second goal: eight tasks before the league. */
export class LeagueOpen extends CarouselPage<LeagueOpenInfo> {
  protected readonly activityId = ActivityId.LeagueOpen;

  override onClose(): void {
    popMgr.Instance.closePopup();
  }

  protected onFirstDraw(): void {
    this.onClickNode(BUTTON, this.claim);
    core.message.on(
      Events.Event_Guide_Activity_LeagueOpen,
      (_event, what) => what === 'PlayFinishAnim' && this.playFinishAnim(),
      this,
    );
    core.message.dispatchEvent(Events.Event_EnterLeagueOpen);
    triggerGuide(Events.Event_Guide_Trigger_EnterLeagueOpen);
  }

  protected draw(info: LeagueOpenInfo): void {
    const { taskInfo } = info;
    for (const [index, path] of SLOTS.entries()) {
      this.setLabel(`${path}/label_mission`, taskInfo[index]?.intro ?? '');
      this.setShown(`${path}/sprite_finish`, !!taskInfo[index]?.state);
    }
    const done = taskInfo.filter(({ state }) => state !== TaskState.running).length;
    const claimed = taskInfo.filter(({ state }) => state === TaskState.claimed).length;
    const milestone = Math.min(claimed + 1, taskInfo.length);
    const color = ColorAuto[done >= milestone ? 'green' : 'red'];
    const reward = taskInfo[0]?.reward[0];
    if (isAllClaimed(info)) this.setShown('window/sprite_finish', true);
    setPressable(this.getNode(BUTTON), done > claimed);
    this.setLabel(`${BUTTON}/label_intro`, getText(isAllClaimed(info) ? 'text00227' : 'text00264'));
    this.setRichText('window/reward/intro/richtext_intro', getText('text01257', milestone, color, done, milestone));
    fillSlot(
      this.getNode('window/reward/rewardPos')!,
      reward && { ...reward, num: reward.num * Math.max(1, done - claimed) },
    );
  }

  private claim(): void {
    const onDone = () => {
      core.message.dispatchEvent(Events.Event_Mission_LeagueOpenBtn_update);
      if (isAllClaimed(this.model.info)) this.delayTask(() => this.close(), 0.1);
    };
    this.model.claim(EVERY_TASK, { order: 'popupFirst', onReply: () => this.model.setTip(false), onDone });
  }

  /** The tutorial closes the carousel afterwards, so the mask stays inert. */
  private playFinishAnim(): void {
    const button = this.findComponent(BUTTON, Button)!;
    this.findComponent('mask', Button)!.interactable = false;
    button.interactable = false;
    const landed = () => {
      button.interactable = true;
    };
    this.addTween(this.stamp('window/sprite_finish', 3).call(landed).start());
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-leagueopen:prefab_leagueopen': LeagueOpen['args'];
  }
}
registerComponent('LeagueOpen', LeagueOpen);
