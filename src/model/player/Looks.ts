import { core } from '../../core/core';
import { Events } from '../../names/Events';
import { Actions, Network } from '../../net/Network';
import type { PlayerState } from '../PlayerState';
import { AVATAR_PARTS, type AvatarParts, avatarText, parseAvatar } from '../records/avatarString';
import { parseRole } from '../records/roleString';

/** The badge of the player's team and the avatar that walks the town. */
export class Looks {
  constructor(private readonly player: PlayerState) {}

  readonly changePlayerRole = (role: string): void => {
    const { badge, badgeStar } = parseRole(role);
    Object.assign(this.player, { playerRole: role, badage: badge, badageStar: badgeStar });
  };

  /** Keeps the text as it came, until the avatar changes. An empty one leaves all parts as they are. */
  loadAvatar(text: string): void {
    this.player.avatar = text;
    if (text) Object.assign(this.player, parseAvatar(text));
  }

  /** Dresses the avatar once the server has saved it. Parts that are absent stay; each flag takes something off. */
  readonly changeAvatar = (
    callback?: (() => void) | null,
    parts: Partial<AvatarParts> = {},
    clearRide = false,
    clearPets = false,
    clearSuit = false,
  ): void => {
    const change = { ...given(parts), ...cleared(clearRide, clearPets, clearSuit) };
    const text = avatarText(this.player, change);
    Network.Instance.send(
      Actions.AvatarSave,
      () => {
        this.dressAvatar(change);
        callback?.();
      },
      text,
    );
  };

  /**
   * The server changes the avatar. Pets and suit are the player's own choice, so the server gets the whole. What it has whole is
   * only worn: if it tells of each change, saving that again would never end.
   */
  readonly takeAvatar = (text: string): void => {
    const [hair, face, cloth, pant, skinColor, ride] = text.split(',');
    const change = given({ hair, face, cloth, pant, skinColor, ride });
    if (text === avatarText(this.player, change)) this.dressAvatar(change);
    else this.changeAvatar(null, change);
  };

  readonly updateAvatarStr = (): void => {
    this.player.avatar = avatarText(this.player);
  };

  private dressAvatar(change: Partial<AvatarParts>): void {
    Object.assign(this.player, given(change));
    this.updateAvatarStr();
    core.message.dispatchEvent(Events.Event_Avatar_User_Update);
  }
}

const given = (parts: Partial<AvatarParts>): Partial<AvatarParts> =>
  Object.fromEntries(AVATAR_PARTS.flatMap(part => (parts[part] == null ? [] : [[part, parts[part]]])));

const cleared = (ride: boolean, pets: boolean, suit: boolean): Partial<AvatarParts> => ({
  ...(ride && { ride: '' }),
  ...(pets && { pet1: '', pet2: '', pet3: '' }),
  ...(suit && { suit: '' }),
});
