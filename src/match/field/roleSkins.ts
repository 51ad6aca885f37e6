import type { SlotPicture } from '../../common/avatar/dressFigure';
import type { AssetOwner, ResLoader } from '../../core/assets/ResLoader';
import { GameModule } from '../../names/GameModule';
import { KIT_SLOTS } from '../../names/match/pitch';

/** What a player's figure is made of. */
export interface RoleSkin {
  /** The head, as a skin of the body's skeleton. */
  skin: string;
  spine: string;
  /** Pieces beside the kit, with the folders of their pictures. */
  slot?: readonly { slotName: string; texture: string }[];
}

const GLOVES = [
  { slotName: 'zuowoquan1', texture: 'woquan1' },
  { slotName: 'youwoquan1', texture: 'woquan1' },
  { slotName: 'zuozhangkai2', texture: 'zhangkai1' },
  { slotName: 'youzhangkai1', texture: 'zhangkai1' },
];

/** Every key has a head of its own name; only goalkeepers have another body, and gloves. */
const usualSkin = (skinKey: string, isKeeper: boolean): RoleSkin => ({
  skin: `tou/${skinKey}`,
  spine: isKeeper ? 'keeper_body_a' : 'football_body_a',
  slot: isKeeper ? GLOVES : [],
});

/** Finds a figure in the table that comes with the skeletons. One without a row there is made as usual. */
export function loadRoleSkin(
  resLoader: ResLoader,
  skinKey: string,
  isKeeper: boolean,
  then: (role: RoleSkin) => void,
  owner?: AssetOwner,
): void {
  const find = (figures: Record<string, RoleSkin> = {}) => then(figures[skinKey] ?? usualSkin(skinKey, isKeeper));
  const take = ({ value }: { value: unknown }) => find(value as Record<string, RoleSkin>);
  resLoader.loadAsset('figures', GameModule.PlayerSpine, 'json', take, owner, find);
}

const clothPicture = (slot: string, outfit: string, folder: string): SlotPicture => ({
  slot,
  path: `textures/cloth/${outfit}/${folder}/texture`,
  module: GameModule.PlayerCloth,
});

/** The six pieces of an outfit, such as 'actor_3'. */
export const outfitPictures = (outfit: string): SlotPicture[] =>
  KIT_SLOTS.map(slot => clothPicture(slot, outfit, slot));

/** What a player wears of his side's kit. */
export const kitPictures = (cloth: string | undefined, isKeeper: boolean): SlotPicture[] =>
  outfitPictures(`${isKeeper ? 'keeper' : 'actor'}_${cloth || 1}`);

/** What he wears beside it. */
export const extraPictures = (skinKey: string, { slot }: RoleSkin): SlotPicture[] =>
  (slot ?? []).map(({ slotName, texture }) => clothPicture(slotName, `keeper_${skinKey}`, texture));
