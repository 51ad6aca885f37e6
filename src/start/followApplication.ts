import { core } from '../core/core';
import { EventMessage } from '../core/EventMessage';
import { app } from '../engine/boot/app';
import { director } from '../engine/scene/Director';

/** The game rests while the player looks elsewhere. */
export function followApplication(): void {
  app.on('hide', () => {
    core.scheduler.save();
    core.audioMgr.pauseAll();
    director.paused = true;
    core.message.dispatchEvent(EventMessage.GAME_HIDE);
  });
  app.on('show', () => {
    core.scheduler.load();
    core.audioMgr.resumeAll();
    director.paused = false;
    core.message.dispatchEvent(EventMessage.GAME_SHOW);
  });
}
