import { GotoUtil } from '../../common/goto/GotoUtil';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { toast } from '../../common/tips/toast';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import type { GotoEntry } from '../../model/records/GotoEntry';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { BRAZIL } from '../../names/town';
import { Actions, Network } from '../../net/Network';

interface TripTask extends GotoEntry {
  intro: string;
  process: number;
  maxProcess: number;
}

declare module '../../net/Replies' {
  interface Replies {
    'player@getDlcInfo': { taskList: TripTask[] };
  }
}

const isDone = ({ process, maxProcess }: TripTask) => process >= maxProcess;

function travel(): void {
  const arrive = () => {
    User.Instance.dlcVersion = BRAZIL;
    User.Instance.getTaskData(() => {
      core.message.dispatchEvent(Events.Event_Change_City);
      gcore.uiMgr.closeAllDialog();
    });
  };
  Network.Instance.send(Actions.PlayerUpdateDlcVersion, arrive, BRAZIL);
}

/** What the trip to the second town asks for, and the button that begins it. */
export class GotoBrazil extends WindowDialog {
  protected onOpen(): void {
    gcore.uiMgr.moveWindowAnim(this, this.node);
    Network.Instance.send(
      Actions.PlayerGetDlcInfo,
      this.whileOpen(({ data }) => this.showTasks(data.taskList ?? [])),
      BRAZIL,
    );
  }

  private showTasks(tasks: TripTask[]): void {
    const isReady = tasks.every(isDone);
    for (const [i, row] of this.getNode('window/node_task')!.children.entries()) {
      row.active = i < tasks.length;
      if (row.active) this.fill(row, tasks[i]);
    }
    this.findComponent('window/btn_goto', Sprite)!.gray = !isReady;
    this.onClickNode('window/btn_goto', () => (isReady ? travel() : toast('text00711')));
    gcore.uiMgr.topAround?.setHasOpenedGotoBrazil(true);
  }

  private fill(row: Node, task: TripTask): void {
    const text = getText('text00710', task.intro, task.process, task.maxProcess);
    setLabel(row.find('lb_info'), text, isDone(task) ? '#4bac41' : '#97ad91');
    setShown(row.find('img_get'), isDone(task));
    setShown(row.find('btn_go'), !isDone(task) && !!task.gotoStr);
    this.onClickNode(row.find('btn_go'), () => GotoUtil.Instance.simGoTo(task));
  }
}

registerComponent('GotoBrazil', GotoBrazil);
