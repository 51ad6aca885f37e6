import { Logger } from '../../core/log/Logger';

/** Jobs that must not overlap, such as the cut-ins of two defenders. Each ends with one call of `excuteFinish`. */
export class BattleSchedule {
  /** The first one is running. */
  private tasks: (() => void)[] = [];

  add(job: () => void): void {
    Logger.info('[Battle] 任务列表 添加任务');
    if (this.tasks.push(job) > 1) return Logger.info('[Battle] 任务列表 任务列表中有任务等待执行');
    Logger.info('[Battle] 任务列表 添加任务列表数量为0直接执行');
    job();
  }

  excuteFinish(): void {
    Logger.info('[Battle] 任务列表 任务执行结束');
    this.tasks.shift();
    if (!this.tasks.length) return Logger.info('[Battle] 任务列表 任务执行结束后检测没有任务需要继续执行');
    Logger.info('[Battle] 任务列表 任务执行结束后有任务继续执行');
    this.tasks[0]();
  }

  clear(): void {
    this.tasks = [];
  }
}
