import { core } from '../../core/core';
import type { BaseView } from '../../core/view/BaseView';
import { Events } from '../../names/Events';
import { showsNew } from './secondTap';

/**
 * For a screen on which the next press may cost what the last one did not, as its answer may have got lost with the connection:
 * asks anew after a reconnection. The player waits for the new prices, and a tap that he repeats meanwhile is not for them.
 */
export function afterLostAnswer(view: BaseView, ask: () => void): void {
  const askAndWait = view.whileOpen(ask);
  const onReconnect = () => {
    showsNew();
    // Nobody waits for what is asked within the event.
    void Promise.resolve().then(askAndWait);
  };
  core.message.on(Events.Event_Reconnect, onReconnect, view);
}
