import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { escapeText } from '../../engine/draw/richtext/escapeText';
import { isUser } from '../../model/isUser';
import type { ChatPartner, FriendEntry } from '../../model/records/society/FriendEntry';
import { ColorAuto } from '../../names/ColorAuto';
import { GameModule } from '../../names/GameModule';
import { UI } from '../../names/UI';
import { Actions, Network } from '../../net/Network';
import { TipManager } from './TipManager';
import { toast } from './toast';

/** A button that the player's detail dialog shows at its foot. */
export interface DetailButton {
  txt: string;
  /** The picture's name in "texture/btn/". */
  picStr: string;
  func: () => void;
  /** The dialog closes with the click. */
  clickClose?: boolean;
}

/** The `relation` of two players who are friends. */
export const FRIENDS = 2;

type Named = Pick<FriendEntry, 'name' | 'playerId'>;

export function applyFriend(playerId: string, done?: () => void): void {
  const answered = () => {
    toast('text00005');
    done?.();
  };
  Network.Instance.send(Actions.FriendAddFriend, answered, playerId);
}

export const delFriendWithOutConfirm = (playerId: string, done: () => void): void =>
  Network.Instance.send(Actions.FriendDelFriend, done, playerId);

/** Asks, then ends a friendship. */
export function delFriend({ name, playerId }: Named, onDone?: () => void): void {
  const remove = () =>
    delFriendWithOutConfirm(playerId, () => {
      toast('text00004');
      onDone?.();
    });
  const question = getText('text01538', ColorAuto.orange, escapeText(name));
  TipManager.Instance.showWindow(question, getText('text01221'), getText('text01222'), remove);
}

/** Opens a player's detail. The user's own has no buttons. */
export function openPlayerCard(playerId: string, left?: DetailButton, right?: DetailButton): void {
  const buttons = left && !isUser(playerId) ? [left, right] : [null, null];
  void core.uiMgr.openUI('role/prefab_playerDetail', GameModule.Common, null, playerId, ...buttons);
}

/** Opens another player's detail, with buttons for friendship and chat. */
export function clickRole({ playerId }: { playerId: string }, withButtons = true): void {
  Network.Instance.send(
    Actions.GetPlayerDetail,
    ({ data: { relation, data } }) => {
      const buttons = withButtons ? [friendButton(relation, data), chatButton(() => openPrivateChat(data))] : [];
      openPlayerCard(data.playerId, ...buttons);
    },
    playerId,
  );
}

/** Asks for a friendship, or ends one. */
export function friendButton(relation: number, player: Named, onDeleted?: () => void): DetailButton {
  if (relation === FRIENDS)
    return { txt: getText('text00958'), picStr: 'sprite_btn_4', func: () => delFriend(player, onDeleted) };
  return { txt: getText('text00926'), picStr: 'sprite_btn1_mid', func: () => applyFriend(player.playerId) };
}

export const chatButton = (func: () => void): DetailButton => ({
  txt: getText('text01267'),
  picStr: 'sprite_btn2_mid',
  func,
  clickClose: true,
});

/** Opens the social dialog on the conversation with a player. */
export function openPrivateChat(
  { playerId, name, lv, role, vipLv, serverName }: ChatPartner,
  onOpened?: () => void,
): void {
  const playerData = { playerId, name, lv, badge: role, vipLv, state: 0, combatPower: 0, serverName, role };
  void core.uiMgr.openUI(UI.socialize, GameModule.Socialize, onOpened ?? null, { dialog: true, playerData });
}
