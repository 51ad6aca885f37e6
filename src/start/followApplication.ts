import { core } from '../core/core';
import { EventMessage } from '../core/EventMessage';
import { app } from '../engine/boot/app';
import { platform } from '../engine/platform/current';
import { director } from '../engine/scene/Director';
import { Events } from '../names/Events';

/** The game rests while the player looks elsewhere. */
export function followApplication(): void {
  // The shell of a native app says by itself that the player goes and comes.
  const isPage = platform().system.kind !== 'native';
  app.on('hide', () => {
    core.scheduler.save();
    core.audioMgr.pauseAll();
    director.paused = true;
    if (isPage) core.message.dispatchEvent(Events.Event_EnterBackground);
    core.message.dispatchEvent(EventMessage.GAME_HIDE);
  });
  app.on('show', () => {
    core.scheduler.load();
    core.audioMgr.resumeAll();
    director.paused = false;
    // Before screens ask for what they have missed: a line that was lost meanwhile is rebuilt here.
    if (isPage) core.message.dispatchEvent(Events.Event_EnterForeground);
    core.message.dispatchEvent(EventMessage.GAME_SHOW);
  });
}
