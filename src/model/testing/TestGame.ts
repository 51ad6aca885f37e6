import type { PlayerInfo } from '../records/PlayerInfo';
import type { TaskData } from '../records/TaskRecord';
import { SoloConfig } from '../solo/SoloConfig';
import { User } from '../User';
import { ModelClient } from './ModelClient';

/** A logged-in player whose server is played by the test. */
export class TestGame extends ModelClient {
  constructor(record: Partial<PlayerInfo> = {}, mainTask = 5001) {
    super();
    this.connect();
    this.login(record, mainTask);
  }

  login(record: Partial<PlayerInfo> = {}, mainTask = 5001): void {
    User.Instance.handleData({ ...SoloConfig.getPlayerInfo(), playerId: 'me', ...record });
    User.Instance.setTaskData(taskData(mainTask));
    this.events.length = 0;
  }

  push(command: string, data: object): void {
    this.socket.reply(0, command, { state: 1, data });
    this.run();
  }
}

export function taskData(id: number, state = 0): TaskData {
  const [task] = SoloConfig.getTaskInfo(SoloConfig.firstTask)!.taskList;
  return { taskList: [{ ...task, id, state }] };
}
