import { fillSlots } from '../../common/claim/fillSlots';
import type { BaseView } from '../../core/view/BaseView';
import { setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import { TaskState } from '../../model/records/TaskRecord';
import { GameModule } from '../../names/GameModule';
import type { ActiveBox, ActivePoints } from './records';

/** At these points the bar ends right at a box. */
const FILL_AT_BOXES: Record<number, number> = { 25: 0.27, 50: 0.51, 75: 0.75, 100: 1 };
const LAST_BOX = 100;
const BUBBLE = { rise: 92, wide: 320, narrow: 250, mostX: 170 };
const MOST_REWARDS = 4;

/** The active points of a page, with the boxes along their bar. */
export class ActiveBar {
  constructor(
    private readonly view: BaseView,
    private readonly path: string,
    private readonly claim: (boxId: number) => void,
  ) {
    view.onClickNode(`${path}/rewards/btn_close`, () => view.setShown(`${path}/rewards`, false));
  }

  updateActive({ points, max, staysFull, boxes }: ActivePoints): void {
    const { view, path } = this;
    const reached = staysFull ? Math.min(points, LAST_BOX) : points;
    view.setLabel(`${path}/label_active`, points);
    view.findComponent(`${path}/bar/sprite_progress_slide`, Sprite)!.fillRange =
      FILL_AT_BOXES[reached] ?? Math.min(1, reached / max);
    for (const [i, box] of boxes.entries()) {
      const node = view.getNode(`${path}/box${i + 1}`);
      if (node) this.showBox(node, box, i + 1);
    }
  }

  private showBox(node: Node, box: ActiveBox, number: number): void {
    const [isReady, isClaimed] = [box.state === TaskState.done, box.state === TaskState.claimed];
    const picture = node.find('sprite_box')!;
    setShown(node.find('sprite_light'), isReady);
    setShown(node.find('sprite_get'), isClaimed);
    this.view.setSpriteNode(
      picture,
      `textures/sprite_task_box${number}${isReady ? '_active' : ''}/spriteFrame`,
      GameModule.Task,
      false,
    );
    picture.get(Sprite)!.color = isClaimed ? '#969696' : '#ffffff';
    this.view.onClickNode(node, () => (isReady ? this.claim(box.id) : isClaimed || this.showBubble(node, box)));
  }

  private showBubble(at: Node, { reward }: ActiveBox): void {
    const bubble = this.view.getNode(`${this.path}/rewards`)!;
    bubble.active = true;
    bubble.setPosition(Math.min(at.x, BUBBLE.mostX), at.y + BUBBLE.rise);
    bubble.find('sprite_bg')!.width = reward.length === MOST_REWARDS ? BUBBLE.wide : BUBBLE.narrow;
    fillSlots(bubble.find('rewards'), reward);
  }
}
