import { setShown } from '../../core/view/widgets';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { TaskState } from '../../model/records/TaskRecord';
import { User } from '../../model/User';
import { GameModule } from '../../names/GameModule';
import type { CityPlayer } from './CityPlayer';

const BACK_BONE = 'root/bone/kudang/qugan/hold_back';
const FULL_LOAD = 18;
/** Main tasks between the breaking of a wall and the building that its bricks are for. */
const CARRYING_TASKS = [1005, 2002, 2004, 2007, 3005];
const ALWAYS_CARRYING = 2006;

/** The bricks that the user carries on his back. */
export class CityPlayerRes {
  node?: Node;
  brick?: Prefab;
  brickNum = 0;
  /** From the bottom up; they follow the count once the prefabs are there. */
  private readonly bricks: Node[] = [];

  constructor({ rootView, body, look }: CityPlayer) {
    const { id, state } = User.Instance.getMainTaskData2();
    if (id === ALWAYS_CARRYING || (CARRYING_TASKS.includes(id) && state === TaskState.running))
      this.brickNum = FULL_LOAD;
    rootView.loadPrefab('city/prefab_city_player_res', GameModule.Main, stack => {
      const back = body.find('hold_back')!;
      look.attach(BACK_BONE, back);
      this.node = back.addChild(stack.instantiate());
      this.node.setPosition(-5, 20);
      rootView.loadPrefab('city/prefab_city_res_brick', GameModule.Main, brick => {
        this.brick = brick;
        this.addBrick(0);
      });
    });
  }

  addBrick(count: number): void {
    const { node, brick, bricks } = this;
    this.brickNum += count;
    if (!node || !brick) return;
    setShown(node.find('sprite_base'), this.brickNum > 0);
    while (bricks.length < this.brickNum) {
      const made = node.find('bricks')!.addChild(brick.instantiate());
      made.setPosition(-10, 15 * bricks.length - 25);
      bricks.push(made);
    }
  }

  /** It still hangs in the stack: the caller takes it from there. */
  getTopBrick(): Node | undefined {
    const top = this.bricks.pop();
    if (top) this.addBrick(-1);
    return top;
  }

  show(): void {
    setShown(this.node, true);
  }

  close(): void {
    setShown(this.node, false);
  }
}
