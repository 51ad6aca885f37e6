import { core } from '../../core/core';
import type { EventName } from '../../core/events/EventArguments';
import { Logger } from '../../core/log/Logger';
import type { TouchEvent } from '../../engine/input/TouchEvent';
import { Component } from '../../engine/scene/Component';
import { registerComponent } from '../../engine/scene/registry';
import { Events } from '../../names/Events';

/** Tells everybody of touches. Its owner hands it those of the node that it wants heard. */
export class ScreenTouchEventCompt extends Component {
  onTouchStart(touch: TouchEvent): void {
    this.tell(Events.Event_TouchStart, 'onTouchStart', touch);
  }

  onTouchEnd(touch: TouchEvent): void {
    this.tell(Events.Event_TouchEnd, 'onTouchEnd', touch);
  }

  onTouchCancel(touch: TouchEvent): void {
    this.tell(Events.Event_TouchEnd, 'onTouchCancel', touch);
  }

  /** Nobody asks for these two. They are here for owners that hand over all events of a node. */
  onTouchMove(): void {}

  onMouseWheel(): void {}

  private tell(event: EventName, name: string, touch: TouchEvent): void {
    core.message.dispatchEvent(event, touch);
    Logger.info(`[touch]ScreenTouchEventCompt ${name}`);
  }
}

registerComponent('ScreenTouchEventCompt', ScreenTouchEventCompt);
