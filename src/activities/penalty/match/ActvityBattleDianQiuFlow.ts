import { gcore } from '../../../core/gcore';
import type { BaseView } from '../../../core/view/BaseView';
import type { KickSide } from '../../../names/activities/penalty';
import { GameModule } from '../../../names/GameModule';
import type { KickReply } from '../records';
import type { ActivityDianQiuField } from './ActivityDianQiuField';

const RUN_UP = 0.35;
const AFTERMATH = 1;
const BALL_HEIGHT = 40;

const UP = { clip: 'block_newup', x: 133, y: 51 };
const DOWN = { clip: 'block_newdown', x: 150, y: -51 };

/** The lists go by the side of the kick. */
const GOAL = {
  seconds: 0.4,
  ball: [
    { x: 264.4, y: 73.8 },
    { x: 284, y: -33 },
  ],
  dive: [DOWN, UP],
  net: ['idle_up2', 'idle_middle'],
  shooter: 'win',
  keeper: 'idle',
};

const SAVE: typeof GOAL = {
  seconds: 0.25,
  ball: [
    { x: 93, y: 95 },
    { x: 115, y: -33 },
  ],
  dive: [UP, DOWN],
  net: [],
  shooter: 'lose',
  keeper: 'catch_ball',
};

/** Plays one kick as the server has decided it, and shows what it has won. */
export class ActvityBattleDianQiuFlow {
  private readonly script: typeof GOAL;

  constructor(
    private readonly root: BaseView,
    private readonly field: ActivityDianQiuField,
    private readonly side: KickSide,
    private readonly data: KickReply,
  ) {
    this.script = data.win ? GOAL : SAVE;
  }

  /** `onEnd` comes when the rewards are closed; it does not wait for the window of a new level. */
  start(onEnd: () => void): void {
    this.field.shooter.play('shoot');
    this.root.delayTask(() => this.fly(onEnd), RUN_UP);
  }

  private fly(onEnd: () => void): void {
    const { field, side, script } = this;
    const dive = script.dive[side]!;
    field.moveBall(script.ball[side]!, BALL_HEIGHT, script.seconds);
    field.keeper.play(dive.clip);
    field.keeper.move(dive, script.seconds);
    this.root.delayTask(() => this.land(onEnd), script.seconds);
  }

  private land(onEnd: () => void): void {
    const { field, script, root } = this;
    const net = script.net[this.side];
    const finish = root.whileOpen(() => this.finish(onEnd));
    field.hideBall();
    if (net) field.door.play(net, false);
    field.shooter.play(script.shooter, true);
    field.keeper.play(script.keeper, true);
    root.delayTask(() => gcore.uiMgr.showDropReward(this.data.reward, finish), AFTERMATH);
  }

  private finish(onEnd: () => void): void {
    if (this.data.newLvInfo)
      void gcore.uiMgr.openUI('dianqiuuplv/prefab_dianqiu_uplv', GameModule.Activity_DianQiu, null, this.data);
    onEnd();
  }
}
