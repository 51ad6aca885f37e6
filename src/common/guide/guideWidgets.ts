import { core } from '../../core/core';
import { Events } from '../../names/Events';
import { IntroDetail } from '../../widgets/labels/IntroDetail';
import { GuideArrow } from './GuideArrow';
import { GuideCircle } from './GuideCircle';
import { GuideDialog } from './GuideDialog';
import { GuideHand } from './GuideHand';
import { GuideLight } from './GuideLight';
import { GuideMask } from './GuideMask';

interface Widget {
  init(): void;
  destroy(): void;
}

/** The main guide's widgets, which it lends to all screens. Each is made when it is first asked for, and ends with its scene. */
class GuideWidgets {
  private readonly made = new Map<new () => Widget, Widget>();

  get hand(): GuideHand {
    return this.get(GuideHand);
  }

  get arrow(): GuideArrow {
    return this.get(GuideArrow);
  }

  get circle(): GuideCircle {
    return this.get(GuideCircle);
  }

  get dialog(): GuideDialog {
    return this.get(GuideDialog);
  }

  get light(): GuideLight {
    return this.get(GuideLight);
  }

  get mask(): GuideMask {
    return this.get(GuideMask);
  }

  /** It shows nothing until it has loaded: ask for it when the screen opens. */
  get introDetail(): IntroDetail {
    return this.get(IntroDetail);
  }

  /** Has those ready that a running guide shows without warning. */
  preload(): void {
    for (const type of [GuideMask, GuideLight, GuideDialog, GuideHand, GuideArrow, GuideCircle]) this.get<Widget>(type);
  }

  showHand(...showing: Parameters<GuideHand['show']>): void {
    this.hand.show(...showing);
  }

  closeHand(): void {
    if (this.made.has(GuideHand)) this.hand.close();
  }

  clear(): void {
    for (const widget of this.made.values()) widget.destroy();
    this.made.clear();
    core.message.offOwner(this);
  }

  private get<T extends Widget>(type: new () => T): T {
    const known = this.made.get(type);
    if (known instanceof type) return known;
    if (!this.made.size) core.message.on(Events.Event_ChangeScene, this.clear, this);
    const widget = new type();
    this.made.set(type, widget);
    widget.init();
    return widget;
  }
}

export const guideWidgets = new GuideWidgets();
