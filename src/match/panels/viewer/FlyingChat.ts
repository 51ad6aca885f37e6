import { core } from '../../../core/core';
import { RandomUtil } from '../../../core/util/RandomUtil';
import { setLabel } from '../../../core/view/widgets';
import { tween } from '../../../engine/motion/tween/Tween';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { Node } from '../../../engine/scene/Node';

const maxMsgNum = 20;
const [START_X, END_X] = [500, -800];
const SPREAD_Y = 200;

/** The spectators' chat lines, which fly across the pitch: one more each second, oldest first. */
export class FlyingChat {
  /** Until it is there, lines wait. */
  msgPrefab?: Prefab;
  private readonly msgPool: string[] = [];
  private readonly msgNodePool: Node[] = [];
  private currMsgNum = 0;
  private readonly checkMsgTaskId = core.scheduler.intervalTask(() => this.startLine(), 1);

  constructor(private readonly msgs: Node) {}

  /** Muted: lines are not seen, and new ones wait. */
  get forbidMsg(): boolean {
    return !this.msgs.active;
  }

  set forbidMsg(isMuted: boolean) {
    this.msgs.active = !isMuted;
  }

  add(text: string): void {
    this.msgPool.push(text);
  }

  destroy(): void {
    core.scheduler.removeTask(this.checkMsgTaskId);
  }

  private startLine(): void {
    if (!this.msgPrefab || this.forbidMsg || this.currMsgNum >= maxMsgNum || !this.msgPool.length) return;
    const line = this.msgNodePool.pop() ?? this.msgs.addChild(this.msgPrefab.instantiate());
    const land = () => {
      line.active = false;
      this.currMsgNum--;
      this.msgNodePool.push(line);
    };
    this.currMsgNum++;
    line.active = true;
    line.setPosition(START_X, RandomUtil.nextInt(-SPREAD_Y, SPREAD_Y));
    setLabel(line.find('label_msg'), this.msgPool.shift()!);
    tween(line)
      .to(0.1 * RandomUtil.nextInt(80, 120), { x: END_X })
      .call(land)
      .start();
  }
}
