import { getText } from '../../core/text/LanguageMgr';
import { RandomUtil } from '../../core/util/RandomUtil';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel, setShown } from '../../core/view/widgets';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { tween } from '../../engine/motion/tween/Tween';
import type { Node } from '../../engine/scene/Node';
import { ChestConst } from '../../model/const/display/ChestConst';
import { type ChestInfo, ChestType } from './records';

const RAISED_BY = 30;
/** Degrees that a box turns for each unit that it ends up beside the middle. */
const SPIN = -0.12;

/** The chests of one colour: their pile, and the button that chooses them. */
export class BoxView {
  readonly tagBtn: Node;
  private readonly showNode: Node;
  private readonly shadowNode: Node;
  private readonly spineHeadStr: string;
  private readonly restingY: number;
  private num = 0;

  constructor(
    private readonly root: BaseView,
    readonly type: ChestType,
  ) {
    const colour = ChestType[type];
    this.showNode = root.getNode(`bg/${colour}`)!;
    this.shadowNode = root.getNode(`bg/${colour}Shadow`)!;
    this.tagBtn = root.getNode(`botBg/${colour}Btn`)!;
    this.spineHeadStr = ChestConst.getChestConst(type).str;
    this.restingY = this.tagBtn.y;
  }

  /** As many as the pile has places for: those that one press opens. */
  get displayNum(): number {
    return Math.min(this.num, this.showNode.children.length);
  }

  take({ chestInfo }: ChestInfo): void {
    this.num = chestInfo[this.type - 1]?.num ?? 0;
  }

  showCount(): void {
    setLabel(this.tagBtn.find('txt_num'), getText('text00303', this.num));
    setShown(this.tagBtn.find('redTip'), this.num > 0);
  }

  setChosen(isChosen: boolean): void {
    const y = this.restingY + (isChosen ? RAISED_BY : 0);
    for (const node of [this.showNode, this.shadowNode, this.tagBtn.find('selected')]) setShown(node, isChosen);
    this.root.addTween(tween(this.tagBtn).to(0.05, { y }).start());
    this.pileUp(isChosen ? this.displayNum : 0);
  }

  /** The boxes fly apart and burst. `done` runs when the first has gone. */
  playBoxOpenAnim(done: () => void): void {
    const boxes = this.showNode.children.filter(box => box.active);
    this.shadowNode.active = false;
    for (const box of boxes) this.burst(box, box === boxes[0] ? done : undefined);
    if (!boxes.length) done();
  }

  /** Boxes that are new fall on the pile. */
  private pileUp(count: number): void {
    for (const [i, box] of this.showNode.children.entries()) {
      if (i < count && !box.active) box.get(Skeleton)!.play(`${this.spineHeadStr}_idle1`);
      box.active = i < count;
      setShown(this.shadowNode.find(`shadow${i + 1}`), box.active);
    }
  }

  private burst(box: Node, done?: () => void): void {
    const { x, y } = box;
    const figure = box.get(Skeleton)!;
    const [dy, dx] = [RandomUtil.nextInt(300, 500), RandomUtil.nextInt(-400, 200)];
    const putBack = () => {
      figure.onComplete = null;
      Object.assign(box, { active: false, x, y, angle: 0 });
      done?.();
    };
    const pop = () => {
      figure.play(`${this.spineHeadStr}_idle2`);
      figure.onComplete = putBack;
    };
    box.angle = SPIN * (x + dx + this.showNode.x);
    this.root.addTween(tween(box).by(0.1, { x: dx, y: dy }).call(pop).start());
  }
}
