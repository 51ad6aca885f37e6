import { core } from '../../core/core';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import { Factory } from '../../widgets/cards/Factory';
import { halfPortrait, type PicturePath } from '../../widgets/cards/playerPictures';
import type { PlayerActor } from '../actors/PlayerActor';

/** The player in his costume, if he wears one. A keeper's figure has a key of its own, his portrait has none. */
export const dressedPortrait = ({ data }: PlayerActor): PicturePath =>
  halfPortrait((data.data.avatar || data.pic).replace('keeper', ''));

/** The badge of a division of the matchmaking ladder. */
export const matchmakingBadge = (rank: number): PicturePath => [`texture/pipei/sprite_lv${rank}`, GameModule.Common];

/** A picture of the ranked ladder, as its records name them. */
export const ladderPicture = (path: string): PicturePath => [path, GameModule.MatchRankCommon];

/** The colours of the left and the right side: the user's is blue. */
export const sideColors = (isGuest: boolean) =>
  isGuest ? ({ left: 'red', right: 'blue' } as const) : ({ left: 'blue', right: 'red' } as const);

const COUNTRY = 'cnt_';

/** A club's badge, or the flag where the team is a country. `country` takes the place of either. */
export function showTeamBadge(
  parent: Node,
  badge: string,
  country: string | undefined,
  scale: { club?: number; country: number },
): void {
  const flag = country ?? (badge?.startsWith(COUNTRY) ? badge.split('_')[1] : undefined);
  if (flag) Factory.Instance.createBadgeNodeByStr(flag, parent, scale.country, true);
  else Factory.Instance.createBadgeNodeByStr(badge, parent, scale.club);
}

/** Plays a sound of `MusicRes` once. */
export const playSound = (sound: string): void => void core.audioMgr.playEffect(sound, GameModule.Music);

/** The ground of a switch of the match. */
export const toggleGround = (isOn: boolean): string => (isOn ? 'sprite_battle_scale_bg2' : 'sprite_battle_scale_bg');
