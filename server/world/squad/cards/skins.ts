/*
 * Keeps which skins a player owns and which of them are still unseen, and lets a card wear one. A
 * skin is gained through the holding: `settle` turns one already owned into diamonds, and `change`
 * files a new one as both owned and unseen. What a card wears is stored on the card as `avatar`, a
 * picture, from which the attribute bonus and the `equip` flag are worked out.
 */
import { itemReward } from '../../../../content/catalogue/rewards';
import { skillOfSkin } from '../../../../content/catalogue/skills';
import { attrNames } from '../../../../content/catalogue/squad/attributes';
import { SKIN_DROP, type Skin, skinByPic, skins } from '../../../../content/catalogue/squad/skins';
import type { SkinRecord } from '../../../../src/model/records/squad/GrowthRecord';
import { demand } from '../../../net/Refusal';
import { defineSlice, type Owner } from '../../Owner';
import { defineHolding } from '../../rewards';
import { singleCard } from '../roster';
import { defineBonus } from '../strength';
import { type Card, playerOn } from './Card';

/** Diamonds for a skin that the player has already. */
const SECOND_SKIN = 300;

/** Ids of the owned skins, and of those among them that the player has not looked at. */
const wardrobe = defineSlice('cardSkins', ({ start }) => {
  const owned = start === 'veteran' ? skins.filter((_, index) => index % 3 !== 0).map(({ id }) => id) : [];
  return { owned, unseen: owned.filter(id => id % 4 === 1) };
});

const owns = (owner: Owner, id: number) => wardrobe(owner).owned.includes(id);

defineHolding(SKIN_DROP, {
  count: (owner, { id }) => Number(owns(owner, id)),
  settle: (owner, thing) => (owns(owner, thing.id) ? itemReward('icon_diam', SECOND_SKIN) : thing),
  change(owner, { id }, by) {
    demand(by > 0, '皮肤不能被消耗');
    wardrobe(owner).owned.push(id);
    wardrobe(owner).unseen.push(id);
  },
});

// Answers the gain alone, in the one attribute that the skin names: with 200 in it and 5 percent,
// 200 * 5 / 100 = 10. A card in his original look has an empty `avatar` and gets undefined.
defineBonus('attrSkin', (_owner, { avatar }, own) => {
  const skin = avatar ? skinByPic(avatar) : undefined;
  return skin && { [skin.attr]: (own[skin.attr] * skin.percent) / 100 };
});

function introOf({ attr, percent, pic }: Skin): string {
  const skill = skillOfSkin(pic);
  return `${attrNames[attr]}<color=#3A922A>+${percent}%</color>${skill ? `<br/>${skill.name}：${skill.intro}` : ''}`;
}

/** A card's skins and, under his catalogue id, the look that he came with. None for a player who has no skins. */
export function skinsOf(owner: Owner, card: Card): SkinRecord[] {
  const his = skins.filter(({ memberId }) => memberId === card.memberId);
  if (his.length === 0) return [];
  const { memberId, pic, quality } = playerOn(card);
  return [
    {
      id: memberId,
      name: '经典',
      pic,
      avatar: '',
      quality,
      equip: !card.avatar,
      unlock: true,
      newFlag: 0,
      buffIntro: '',
    },
    ...his.map(skin => ({
      id: skin.id,
      name: skin.name,
      pic: skin.pic,
      avatar: skin.pic,
      quality: skin.quality,
      equip: card.avatar === skin.pic,
      unlock: owns(owner, skin.id),
      newFlag: Number(wardrobe(owner).unseen.includes(skin.id)),
      buffIntro: introOf(skin),
    })),
  ];
}

/**
 * The original look can be chosen too: its row has the catalogue id, is unlocked and has an empty
 * `avatar`, so wearing it clears the card's.
 */
export function wearSkin(owner: Owner, cardId: number, skinId: number): void {
  const card = singleCard(owner, cardId);
  const skin = skinsOf(owner, card).find(({ id }) => id === skinId);
  // An id that is not among this card's looks leaves `skin` undefined and is refused like a skin
  // not owned.
  demand(skin?.unlock, '尚未获得该皮肤');
  card.avatar = skin.avatar;
}

export function markSeen(owner: Owner, skinId: number): void {
  demand(owns(owner, skinId), '尚未获得该皮肤');
  wardrobe(owner).unseen = wardrobe(owner).unseen.filter(id => id !== skinId);
}
