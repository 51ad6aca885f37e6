import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { Latest } from '../../../core/view/Latest';
import { setShown } from '../../../core/view/widgets';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import { registerComponent } from '../../../engine/scene/registry';
import type { CardRecord } from '../../../model/records/squad/CardRecord';
import type { VideoDetail, VideoRecord } from '../../../model/records/squad/VideoRecord';
import { GameModule } from '../../../names/GameModule';
import { VideoState } from '../../../names/squad/growth';
import { Actions, Network } from '../../../net/Network';
import { showVideoCard, videoState } from '../../growth/SkillVideoItemCompt';
import { RecordList } from '../../screen/RecordList';
import { WindowDialog } from '../../screen/WindowDialog';
import { askThen } from '../../tips/askThen';
import { toast } from '../../tips/toast';
import { offeredVideos } from './offeredVideos';
import type { VideoCallback } from './Role_SkillVideoSlot';

const CAPTIONS: Record<VideoState, string> = {
  [VideoState.locked]: 'text00611',
  [VideoState.ready]: 'text00610',
  [VideoState.active]: 'text00607',
  [VideoState.equipped]: 'text00609',
};
const TAKE_OFF = 0;

/** Chooses the skill video that a card carries. */
export class SkillVideoSelectView extends WindowDialog {
  declare args: [card: CardRecord, callback: VideoCallback];
  private list!: RecordList<VideoRecord>;
  private selected?: VideoRecord;
  private readonly details = new Latest(this);

  protected onOpen(): void {
    this.list = new RecordList(this, 'window/list', 'role/skillvideo/prefab_videoSelectItem', (cell, video) => {
      setShown(cell.find('select'), video === this.selected);
      this.onClickNode(showVideoCard(cell, video, true), () => video !== this.selected && this.select(video));
    });
    this.onClickNode('window/btn_equip', () => this.selected && this.act(this.selected));
    const show = ({ data }: { data: { skillList: VideoRecord[] } }) => {
      const videos = offeredVideos(data.skillList, this.args[0]);
      this.list.show(videos);
      if (videos[0]) this.select(videos[0]);
    };
    Network.Instance.send(Actions.VideoskillGetInfo, this.whileOpen(show));
  }

  private isHis({ equipId }: VideoRecord): boolean {
    return equipId === this.args[0].playerMemberId;
  }

  private select(video: VideoRecord): void {
    this.selected = video;
    this.list.show(this.list.records);
    const show = this.details.only(({ data }: { data: VideoDetail }) => this.showDetail(data));
    Network.Instance.send(Actions.VideoskillGetSkillInfo, show, video.skillId);
  }

  private showDetail(video: VideoDetail): void {
    const state = videoState(video);
    this.setLabel('window/label_name', video.skillName);
    this.setRichText('window/rich_intro', getText('text00014', video.skillIntro1));
    this.setLabel('window/btn_equip/txt', getText(this.isHis(video) ? 'text00608' : CAPTIONS[state]));
    this.findComponent('window/btn_equip', Sprite)!.gray = state === VideoState.locked;
  }

  private act(video: VideoRecord): void {
    const state = videoState(video);
    if (state === VideoState.locked) return;
    if (state === VideoState.ready) return this.goVideo();
    if (this.isHis(video)) return this.equip(TAKE_OFF, 'text00605');
    if (state === VideoState.active) return this.equip(video.skillId, 'text00606');
    const question = getText('text01246', video.equipMemberName);
    askThen(question, () => this.equip(video.skillId, 'text00604'));
  }

  private equip(skillId: number, message: string): void {
    const [{ playerMemberId }, callback] = this.args;
    const done = () => {
      callback();
      this.handleClose();
      toast(message);
    };
    Network.Instance.send(Actions.VideoskillEquip, done, skillId, playerMemberId);
  }

  private goVideo(): void {
    this.handleClose();
    this.args[1]('goVideo');
    void gcore.uiMgr.openUI('prefab_skillvideo', GameModule.SkillVideo);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'common:role/skillvideo/prefab_videoSelectView': SkillVideoSelectView['args'];
  }
}
registerComponent('SkillVideoSelectView', SkillVideoSelectView);
