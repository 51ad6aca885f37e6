import { core } from '../../core/core';
import type { BaseNode } from '../../core/view/BaseNode';
import { type MaybeNode, setShown } from '../../core/view/widgets';
import { GameConst } from '../../model/const/GameConst';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { Booking } from '../../names/squad/lineup';
import { showOrHide } from '../../widgets/cards/pictures';

const STARS = 5;
const CARDS: Record<number, string> = { [Booking.booked]: 'sprite_card_yellow', [Booking.sentOff]: 'sprite_card_red' };

/** Shows so many of a group's children, which are numbered from 1 behind a prefix. */
export function showStars(group: MaybeNode, prefix: string, count: number): void {
  for (let n = 1; n <= STARS; n++) setShown(group?.find(`${prefix}${n}`), n <= count);
}

export const showBooking = (owner: BaseNode, node: MaybeNode, booking: Booking): void =>
  showOrHide(owner, node, CARDS[booking], GameModule.Embattle);

/** The face that tells a player's form of the day. */
export const showForm = (owner: BaseNode, node: MaybeNode, mStatus?: number): void =>
  showOrHide(owner, node, !!mStatus && `texture/memberstatus/sprite_status${mStatus}`, GameModule.Common);

/** Has the town show what a change has added to the team's strength. */
export const showPowerRise = (): void =>
  core.message.dispatchEvent(Events.Event_MainView_Func, { action: GameConst.MainView_Func_BattleUp_Show });
