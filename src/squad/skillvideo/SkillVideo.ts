import { showVideoCard } from '../../common/growth/SkillVideoItemCompt';
import { padEdges } from '../../common/screen/padEdges';
import { RecordList } from '../../common/screen/RecordList';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { triggerGuide } from '../../model/guideEvents';
import type { VideoRecord } from '../../model/records/squad/VideoRecord';
import { Events } from '../../names/Events';
import { Actions, Network } from '../../net/Network';
import { canRise, SkillVideoModel } from './SkillVideoModel';

/** With the cell of this index, the tutorial finds two rows to point at. */
const GUIDE_CELL = 5;

/** The list of all skill videos. */
export class SkillVideo extends WindowDialog {
  protected override readonly settings = { closers: ['btn_back'] };
  private readonly model = new SkillVideoModel();
  private list!: RecordList<VideoRecord>;

  protected onOpen(): void {
    padEdges(this.node);
    this.list = new RecordList(this, 'content/videoList', 'prefab_skillvideoItem', (...row) => this.fillCell(...row));
    this.refresh();
    core.message.on(Events.Event_skillvideo_update, this.refresh, this);
  }

  private refresh(): void {
    const show = ({ data }: { data: { skillList: VideoRecord[] } }) => {
      this.model.updateBaseInfo(data);
      this.list.show(this.model.skillList);
    };
    Network.Instance.send(Actions.VideoskillGetInfo, this.whileOpen(show));
  }

  private fillCell(cell: Node, video: VideoRecord, index: number): void {
    const card = showVideoCard(cell, video, true);
    this.setShown(card.find('redTip'), canRise(video));
    this.setLabel(cell.find('label_name'), video.skillName);
    this.onClickNode(card, () => gcore.uiMgr.openUI('prefab_skillvideoActiveView', this.module, null, this, video));
    if (index === GUIDE_CELL) triggerGuide(Events.Event_Guide_Trigger_SkillVideoTable);
  }
}
registerComponent('SkillVideo', SkillVideo);
