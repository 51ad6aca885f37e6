import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { BaseSubView } from '../../core/view/BaseSubView';
import { type Tween, tween } from '../../engine/motion/tween/Tween';
import type { Node } from '../../engine/scene/Node';
import type { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { ActivityModel } from '../frame/ActivityModel';

/** A page that the carousel holds, on a `carouselPage` of the kit. It grows, fetches, and closes when the page is turned. */
export abstract class CarouselPage<Info> extends BaseSubView {
  declare args: [rootNode: Node];

  protected abstract readonly activityId: ActivityId;
  protected model!: ActivityModel<Info>;

  override onCreate(): void {
    const [rootNode] = this.args;
    this.model = new ActivityModel<Info>(this, this.activityId, { onInfo: info => this.draw(info) });
    core.message.on(Events.Event_ActivityMix_close, this.handleClose, this);
    this.addOnceTask(() => this.node.setParent(rootNode));
    const close = () => this.handleClose();
    for (const path of ['mask', 'window/btn_close']) this.onClickNode(path, close);
    this.setShown('window/over', !this.model.activity);
    gcore.uiMgr.scaleWindowAnim(this, this.node, () => {
      if (this.model.activity) this.model.fetch(() => this.onFirstDraw());
    });
  }

  handleClose(): void {
    this.close();
  }

  protected abstract draw(info: Info): void;

  protected abstract onFirstDraw(): void;

  /** Lets a node shrink from a larger size onto its place. */
  protected stamp(path: string, scale: number): Tween {
    const mark = this.getNode(path)!;
    mark.active = true;
    return tween(mark).set({ scale }).to(0.5, { scale: 1 }, { easing: 'quintIn' });
  }
}
