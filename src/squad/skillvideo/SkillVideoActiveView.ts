import { showCostSlots, updateUpStarCost } from '../../common/growth/costSlots';
import { showVideoCard, videoState } from '../../common/growth/SkillVideoItemCompt';
import { queueStarResult } from '../../common/growth/starUp';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { setPressable } from '../../core/view/widgets';
import { registerComponent } from '../../engine/scene/registry';
import type { VideoDetail, VideoRecord, VideoStep } from '../../model/records/squad/VideoRecord';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { popType } from '../../names/screens/popups';
import { VideoState } from '../../names/squad/growth';
import { Actions, Network } from '../../net/Network';
import { SkillVideoCostSelectModel } from './SkillVideoCostSelectModel';

const COSTS = 'content/costInfo/costGroup';
const LIST_DELAY = 0.5;

const isActive = (video: VideoRecord) => videoState(video) >= VideoState.active;
const isComplete = ({ star, maxStar }: VideoRecord) => star === maxStar;
const updateList = () => core.message.dispatchEvent(Events.Event_skillvideo_update);

/** One skill video: activates it, gives it stars, or resets it. */
export class SkillVideoActiveView extends WindowDialog {
  declare args: [list: WindowDialog, entry: VideoRecord];
  readonly costModel = new SkillVideoCostSelectModel();
  protected override readonly settings = { closers: ['btn_mask', 'content/btn_close'] };
  private video?: VideoDetail;

  /** Shows what is chosen, on the slots and on the button. */
  updateUpStarBtn(): void {
    const { video, costModel } = this;
    if (!video || this.markClose) return;
    for (const [slot, needed] of costModel.needs.entries())
      updateUpStarCost(this.getNode(`${COSTS}/cost${slot + 1}`)!, costModel.getTargetCostSelectedNum(slot), needed);
    const step = isActive(video) ? 'text00953' : 'text00952';
    this.setLabel('content/btn_video/intro', getText(isComplete(video) ? 'text00491' : step));
    setPressable(this.getNode('content/btn_video'), !isComplete(video));
  }

  closeWithList(): void {
    this.handleClose();
    this.args[0].handleClose();
  }

  protected onOpen(): void {
    this.refresh();
  }

  private refresh(): void {
    const show = this.whileOpen(({ data }: { data: VideoDetail }) => this.showVideo(data));
    Network.Instance.send(Actions.VideoskillGetSkillInfo, show, this.args[1].skillId);
  }

  private showVideo(video: VideoDetail): void {
    const isLocked = videoState(video) === VideoState.locked;
    const [title, nextTitle] = isActive(video) ? ['text00949', 'text00950'] : ['text00947', 'text00948'];
    const costs = isComplete(video) ? [] : (video.upStarCost ?? []);
    this.video = video;
    this.costModel.setVideoInfo({ ...video, upStarCost: costs });
    showVideoCard(this.getNode('content/curInfo')!, video);
    this.setLabel('content/curInfo/lb_name', video.skillName);
    this.setShown('content/curInfo/lb_state', !isActive(video));
    this.setLabel('content/curInfo/lb_title1', getText(title));
    this.setRichText('content/curInfo/rtxt_intro1', getText('text00014', video.skillIntro1));
    this.setShown('content/nextInfo', !isComplete(video));
    this.setShown('content/label_max', isComplete(video));
    this.setLabel('content/nextInfo/lb_title2', getText(nextTitle));
    this.setRichText('content/nextInfo/rtxt_intro2', getText('text00014', video.skillIntro2));
    this.setLabel('content/costInfo/lb_intro', isLocked ? getText('text00951', video.name ?? '') : '');
    this.setShown(COSTS, !isLocked);
    this.setShown('content/btn_rebuild', isActive(video));
    showCostSlots(this, this.getNode(COSTS)!, costs, video, (_cost, _node, slot) => {
      void gcore.uiMgr.openUI('prefab_svCostSelectList', this.module, null, this, slot);
    });
    this.onClickNode('content/btn_video', () => this.upStar(video));
    this.onClickNode('content/btn_rebuild', () => this.rebuild(video));
    this.updateUpStarBtn();
  }

  private upStar(before: VideoDetail): void {
    const done = ({ data }: { data: VideoStep }) => {
      queueStarResult(() =>
        gcore.uiMgr.openUI('prefab_skillVideoUpResult', GameModule.SkillVideo, null, data, before, !isActive(before)),
      );
      gcore.uiMgr.showDropReward(data.reward, undefined, true, popType.dropCommnReward);
      this.refresh();
      core.scheduler.delayTask(updateList, LIST_DELAY);
    };
    Network.Instance.send(Actions.VideoskillUpStar, done, before.skillId, this.costModel.getUpStarParam());
  }

  private rebuild(video: VideoDetail): void {
    const onClosed = this.whileOpen(() => {
      this.refresh();
      updateList();
    });
    void gcore.uiMgr.openUI(
      'rebuild/prefab_rebuildWindow',
      GameModule.Role,
      null,
      this,
      onClosed,
      false,
      false,
      video,
      true,
    );
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'skillvideo:prefab_skillvideoActiveView': SkillVideoActiveView['args'];
  }
}
registerComponent('SkillVideoActiveView', SkillVideoActiveView);
