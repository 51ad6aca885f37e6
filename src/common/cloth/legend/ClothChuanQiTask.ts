import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setPressable, setShown } from '../../../core/view/widgets';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import type { Node } from '../../../engine/scene/Node';
import type { LegendRecord, LegendTask } from '../../../model/records/squad/LegendRecord';
import { Actions, Network } from '../../../net/Network';
import { RecordList } from '../../screen/RecordList';
import { LEGEND_PREFABS, type LegendHost, LegendStep, STEP_HOLDER } from './LegendStep';

function fillTask(cell: Node, { intro, process, request }: LegendTask, index: number): void {
  setLabel(cell.find('label_name'), getText('text18534', index + 1));
  setLabel(cell.find('label_intro'), intro);
  setLabel(cell.find('slider/label_progress'), getText('text00217', process, request));
  cell.find('slider/sprite_progress')!.get(Sprite)!.fillRange = request > 0 ? process / request : 1;
}

/** The tasks that lead to the coronation. They can be bought off. */
export class ClothChuanQiTask extends LegendStep {
  private list!: RecordList<LegendTask>;

  constructor(host: LegendHost) {
    super(host, 'prefab_clothchuanqitask');
  }

  /** The step is over. */
  nextround(): void {
    this.host.refresh();
  }

  protected init(): void {
    const { host, panel } = this;
    this.list = new RecordList(
      host,
      `${STEP_HOLDER}/${panel.name}/tableview`,
      `${LEGEND_PREFABS}/prefab_clothtask`,
      fillTask,
    );
    host.onClickNode(panel.find('btn_next'), () =>
      Network.Instance.send(Actions.MemberDoneLegendTask, () => this.nextround(), host.numberSkillId),
    );
    host.onClickNode(panel.find('btn_skip'), () => {
      const { legend, pic } = host.numberSkillInfo;
      void gcore.uiMgr.openCommUI(`${LEGEND_PREFABS}/prefab_clothskipTask`, null, legend, pic, this);
    });
  }

  protected draw({ taskInfo }: LegendRecord): void {
    const isDone = taskInfo.every(({ state }) => state === 1);
    this.host.updatetitle(getText('text18533'));
    this.list.show(taskInfo);
    setPressable(this.panel.find('btn_next'), isDone);
    setShown(this.panel.find('btn_next/redTip'), isDone);
  }
}
