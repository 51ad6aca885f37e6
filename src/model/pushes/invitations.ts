import { core } from '../../core/core';
import { escapeText } from '../../engine/draw/richtext/escapeText';
import { ColorAuto } from '../../names/ColorAuto';
import { Events } from '../../names/Events';
import { modelSlots } from '../modelSlots';
import type { InvitationPush } from '../records/society/InvitationPush';
import type { User } from '../User';

const ACCEPTED = 2;
/** In seconds. */
const SHOWN_FOR = 5;

export function takeCoffeeInvitation(user: User, { invite, event }: InvitationPush): void {
  if (invite) user.handleCoffeeTip({ invite });
  if (event?.event?.eventType !== ACCEPTED) return;
  const name = `<color=#${ColorAuto.orange}>"${escapeText(event.event.playerName)}"</>`;
  const text = `玩家${name}已接受您的邀请！即将开始制作咖啡......`;
  modelSlots.showWindow?.(text, '确认', null, null, null, SHOWN_FOR);
}

export function takeTeamInvitation(user: User, { invite }: InvitationPush): void {
  if (!invite) return;
  user.handleTeamBattleTip({ invite });
  core.message.dispatchEvent(Events.Event_TopAround_updateInviteBuble);
}

export function takeStageInvitation(user: User, invitation: object): void {
  user.llsTip = invitation;
  core.message.dispatchEvent(Events.Event_TopAround_updateLLS);
}
