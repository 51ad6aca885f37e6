import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import type { PlayerActor } from '../../actors/PlayerActor';

/** Deals a damage, and shows it. */
export function hurt(victim: PlayerActor, damage: number | undefined, seconds?: number): void {
  victim.dam(damage);
  victim.showDam(damage, seconds);
}

/** A skill's blow at the player on the ball. Answers whether he goes down: the server's word holds over the count here. */
export function strikeDown(victim: PlayerActor, damage: number | undefined, { attDead }: SkillEntry): boolean {
  victim.dam(damage);
  if (attDead !== undefined) victim.data.hp = attDead ? 0 : Math.max(1, victim.data.hp);
  victim.showDam(damage);
  return victim.data.hp <= 0;
}

/** His markers go down, all at once. */
export function floorMarkers({ resists }: PlayerActor): void {
  for (const marker of resists) marker.playFallDown();
}

/** His markers come to meet a midfielder, and stay where their tackles end. */
export function meetPasser(passer: PlayerActor, except: PlayerActor[] = []): void {
  for (const [slot, marker] of passer.resists.entries())
    if (!except.includes(marker)) marker.playLine2Resist(passer, slot, false);
}
