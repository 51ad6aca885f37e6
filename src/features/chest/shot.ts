import { core } from '../../core/core';
import type { BaseView } from '../../core/view/BaseView';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { tween } from '../../engine/motion/tween/Tween';
import type { Node } from '../../engine/scene/Node';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';

/** Seconds from the start until the ball hits the pile. */
export const HIT_TIME = 1.85;
const STAY_TIME = 0.6;
/** At this pace his foot meets the ball as it leaves. */
const PACE = 1.15;
/** The ball's way to the pile: its seconds, and how far it goes as the shooter sees it. */
const FLIGHT = { time: 0.12, by: { x: 210, y: 170 } };

/** While the shooter shows, nothing can be touched. */
export function setShooting(view: BaseView, isShooting: boolean): void {
  for (const path of ['bg/openAnimNode', 'block']) view.setShown(path, isShooting);
  core.message.dispatchEvent(isShooting ? Events.Event_BlockTopNav : Events.Event_HideBlockTopNav);
}

function flyBall(view: BaseView, ball: Node): void {
  const { x, y } = ball;
  const flight = tween(ball)
    .set({ opacity: 255 })
    .delay(HIT_TIME - FLIGHT.time)
    .by(FLIGHT.time, FLIGHT.by)
    .set({ x, y, opacity: 0 });
  view.addTween(flight.start());
}

/** A player takes aim, and shoots at the pile. */
export function playShot(view: BaseView): void {
  const shooter = view.findComponent('bg/openAnimNode', Skeleton)!;
  const rest = () => {
    shooter.onComplete = null;
    shooter.play('idle');
    view.delayTask(() => setShooting(view, false), STAY_TIME);
  };
  const ball = shooter.node.find('ball');
  setShooting(view, true);
  shooter.speed = PACE;
  if (ball) flyBall(view, ball);
  shooter.play('idle');
  shooter.onComplete = () => {
    shooter.onComplete = rest;
    shooter.play('attack');
    core.audioMgr.playEffect(MusicRes.OpenBox, GameModule.Music);
  };
}
