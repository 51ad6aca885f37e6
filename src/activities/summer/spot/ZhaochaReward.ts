import { fillTaskRow } from '../../../common/claim/taskRow';
import { goToScreen } from '../../../common/goto/goToScreen';
import { commonCells, RecordList } from '../../../common/screen/RecordList';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import { setText } from '../../../core/view/widgets';
import { registerComponent } from '../../../engine/scene/registry';
import type { SpotTask } from '../records';
import { openSummerView } from '../screens';
import type { Zhaocha } from './Zhaocha';

/** The server's text names the level to pass. */
function goalText(intro: string): string {
  const [level] = /\d+/.exec(intro) ?? [];
  return level ? getText('text01984', level) : intro;
}

/** The tasks of the picture game. It draws from its opener's details. */
export class ZhaochaReward extends WindowDialog {
  declare args: [entry: Zhaocha];
  protected override readonly settings = { grows: true };
  private tasks!: RecordList<SpotTask>;

  protected onOpen(): void {
    const claim = () => this.args[0].claimTasks(this.whileOpen(() => this.draw()));
    this.tasks = new RecordList(this, 'window/tableview', commonCells.task, (row, task) => {
      fillTaskRow(row, { ...task, intro: goalText(task.intro) }, claim);
      // How much it is, a card tells at a tap.
      for (const slot of row.find('rewards')!.children) setText(slot.find('item/label_num'), '');
    });
    this.onClickNode('window/btn_Detail', () => openSummerView('zhaocha/prefab_dls_zhaocha_Preview'));
    this.onClickNode('window/top/btn_goto', () => goToScreen('TimelimitShop'));
    this.draw();
  }

  private draw(): void {
    const { state, leftTime, taskList } = this.args[0].info!;
    this.setShown('window/top/txt_score', state === 0);
    this.setShown('window/top/btn_goto', state === 1);
    this.setLabel('window/cd/txt', getText('text00218', Tool.ms2DHM4(leftTime)));
    this.tasks.show(taskList);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'activity-dls:zhaocha/prefab_dls_zhaocha_reward': ZhaochaReward['args'];
  }
}
registerComponent('ZhaochaReward', ZhaochaReward);
