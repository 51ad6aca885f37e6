import { guideWidgets } from '../../../../src/common/guide/guideWidgets';
import { touchTargets } from '../../../../src/engine/input/touchTargets';
import type { PointData } from '../../../../src/engine/pixi';
import type { Node } from '../../../../src/engine/scene/Node';
import { reachableSpot } from '../../../../src/engine/testing/finger';
import { GuideManager } from '../../../../src/guide/main/GuideManager';
import { User } from '../../../../src/model/User';
import { describePath, shown } from '../findNode';
import type { Game } from '../Game';
import { runningMatch } from '../match';
import { type Place, placesOfTown, town, tryWalking } from '../town';
import { BESIDE } from '../windows';
import { LOOK_EVERY } from './followBranch';

/** Looks at one and the same step after which he is stuck. A match takes the most. */
const PATIENCE = { step: 200, match: 600 };
/** Looks at a free street after which he asks the task bar. */
const IDLE = 8;
const RENAME = 'prefab_rename';
const YES = 'prefab_tip_window/window/btn_left';
const TASK_BAR = 'prefab_city_task/btn_task';
/** What he presses wherever he can reach it. */
const OBVIOUS = [
  'Modal/btn_retry',
  'prefab_battle_qte/left',
  'prefab_battle_result/label_close',
  'prefab_common_trigger_tip/dialog/btn_ok',
  'prefab_drop/reward/prefab_drop_result/btn_get',
];

function wayTo({ worldPosition: place }: Node): number {
  const user = town().user.node.worldPosition;
  return Math.hypot(place.x - user.x, place.y - user.y);
}

/** A player who knows nothing of the game: he does what the screen points at, and taps on whatever else is in his way. */
export class Newcomer {
  /** Where the arrows on the ground have last led. */
  private goal?: PointData;
  private idleLooks = 0;
  /** He walks into each only once. */
  private readonly triedBoxes = new Set<Node>();

  constructor(
    protected readonly game: Game,
    private readonly clubName: string,
  ) {}

  /** Plays until the condition holds. Throws where he gets no further. */
  async follow(until: () => unknown): Promise<void> {
    const guide = GuideManager.Instance;
    for (let looks = 0, step = guide.smallStepData; !until(); looks++) {
      if (step !== guide.smallStepData) [looks, step] = [0, guide.smallStepData];
      if (looks > (runningMatch() ? PATIENCE.match : PATIENCE.step))
        throw new Error(`Stuck in ${User.Instance.guide} at "${step?.record.name}". ${describePath('?')}`);
      await this.act();
      if (!until()) await this.game.advance(LOOK_EVERY);
    }
  }

  protected async act(): Promise<void> {
    const { game } = this;
    const lit = guideWidgets.light.target1;
    const road = this.isInStreet() ? town().layer('mid/back').find('prefab_common_road_point') : undefined;
    if (road?.active) this.goal = { x: road.x, y: road.y };
    if (lit && !shown('prefab_common_guide_light/btn_fullscreen')) return this.press(lit);
    if (shown(RENAME) && shown(YES)) return this.press(shown(YES));
    if (shown(RENAME) && reachableSpot(shown(`${RENAME}/btn_ok`)!)) {
      await game.type(`${RENAME}/input`, this.clubName);
      return this.press(shown(`${RENAME}/btn_ok`));
    }
    const obvious = OBVIOUS.map(shown).find(node => node && reachableSpot(node));
    if (obvious) return this.press(obvious);
    if (this.canWalk()) return this.walk();

    if (!touchTargets(BESIDE)[0]?.path.includes('/Main/ui/')) game.finger.tap(BESIDE);
  }

  protected async walkTo(place: Place): Promise<void> {
    await tryWalking(this.game, place);
  }

  protected press(node?: Node): void {
    const spot = node && reachableSpot(node);
    if (spot) this.game.finger.tap(spot);
  }

  private isInStreet(): boolean {
    return placesOfTown().length > 0;
  }

  protected canWalk(): boolean {
    const stick = this.isInStreet() && !town().joystick.pause && town().joystick.ui;
    return !!stick && stick.activeInHierarchy && !!reachableSpot(stick);
  }

  private async walk(): Promise<void> {
    const { goal } = this;
    const [litter] = placesOfTown()
      .filter(({ path }) => /grass|streetBox|guide_spot/.test(path))
      .filter(place => !this.triedBoxes.has(place))
      .sort((a, b) => wayTo(a) - wayTo(b));
    this.goal = undefined;
    if (goal || litter) {
      this.idleLooks = 0;
      if (!goal && litter?.path.includes('streetBox')) this.triedBoxes.add(litter);
      await this.walkTo(goal ?? litter!);
    } else if (++this.idleLooks % IDLE === 0) this.press(shown(TASK_BAR));
  }
}
