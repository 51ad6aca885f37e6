import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { escapeText } from '../../engine/draw/richtext/escapeText';
import type { FriendEntry } from '../../model/records/FriendEntry';
import type { RemotePlayer } from '../../model/records/RemotePlayer';
import { User } from '../../model/User';
import { ColorAuto } from '../../names/ColorAuto';
import { GameModule } from '../../names/GameModule';
import { UI } from '../../names/UI';
import { Actions, Network } from '../../net/Network';
import { TipManager } from './TipManager';

/** A button that the player's detail dialog shows at its foot. */
export interface DetailButton {
  txt: string;
  /** The picture's name in "texture/btn/". */
  picStr: string;
  func: () => void;
  /** The dialog closes with the click. */
  clickClose?: boolean;
}

const FRIENDS = 2;

/** Asks, then ends a friendship. */
export function delFriend({ name, playerId }: Pick<FriendEntry, 'name' | 'playerId'>, onDone?: () => void): void {
  const remove = () =>
    Network.Instance.send(
      Actions.FriendDelFriend,
      () => {
        gcore.uiMgr.toast(getText('text00004'));
        onDone?.();
      },
      playerId,
    );
  const question = getText('text01538', ColorAuto.orange, escapeText(name));
  TipManager.Instance.showWindow(question, getText('text01221'), getText('text01222'), remove);
}

/** Opens another player's detail, with buttons for friendship and chat. */
export function clickRole({ playerId }: { playerId: string }, withButtons = true): void {
  Network.Instance.send(
    Actions.GetPlayerDetail,
    ({ data: { relation, data } }) => {
      const isOther = data.playerId !== User.Instance.playerId;
      const buttons = withButtons && isOther ? [friendButton(relation, data), chatButton(data)] : [null, null];
      void core.uiMgr.openUI('role/prefab_playerDetail', GameModule.Common, null, data.playerId, ...buttons);
    },
    playerId,
  );
}

function friendButton(relation: number, player: RemotePlayer): DetailButton {
  if (relation === FRIENDS) return { txt: getText('text00958'), picStr: 'sprite_btn_4', func: () => delFriend(player) };
  const toastSent = () => gcore.uiMgr.toast(getText('text00005'));
  const add = () => Network.Instance.send(Actions.FriendAddFriend, toastSent, player.playerId);
  return { txt: getText('text00926'), picStr: 'sprite_btn1_mid', func: add };
}

function chatButton({ playerId, name, lv, role, vipLv, serverName }: RemotePlayer): DetailButton {
  const playerData = { playerId, name, lv, badge: role, vipLv, state: 0, combatPower: 0, serverName, role };
  const open = () => void core.uiMgr.openUI(UI.socialize, GameModule.Socialize, null, { dialog: true, playerData });
  return { txt: getText('text01267'), picStr: 'sprite_btn2_mid', func: open, clickClose: true };
}
