import type { AttrBreakdown, Attrs } from '../../../names/squad/attrs';
import type { StarCost } from '../../../names/squad/growth';
import type { RewardRecord } from '../RewardRecord';
import type { CardLevelInfo, CardOutfit, CardView, Roster } from './CardRecord';
import type { VideoRecord, WornVideo } from './VideoRecord';

/** Another look of a player. */
export interface SkinRecord {
  id: number;
  name: string;
  pic: string;
  /** Key of the portrait, where it is not `pic`. */
  avatar: string;
  quality: number;
  equip: boolean;
  unlock: boolean;
  newFlag: number;
  buffIntro: string;
}

/** All about one of the user's cards. */
export interface OwnCardDetail extends CardView, CardLevelInfo, CardOutfit {
  /** Empty after the last step. */
  upStarCost: StarCost[];
  /** Above `quality` when the next step raises the quality. */
  nextStarQuality: number;
  canUpStar: boolean;
  avatarList: SkinRecord[];
  greatMemberInfo?: { pic: string };
  limitVideoSkillLv: number;
  videoSkill?: WornVideo;
  canEquipVideoSkill: boolean;
}

/** What the card dialog is given. A rented card has its `CardOutfit`, one of the catalogue nothing but its view. */
export type CardDetail = CardView & Partial<OwnCardDetail>;

/** The answer to a star-up of a player or a coach. */
export interface StarUpRecord {
  attrsBefore: Attrs;
  attrsAfter: Attrs;
  beforeQuality: number;
  afterQuality: number;
  sp: number;
  /** Nobody of his kind has come this far before. */
  newHandbook: boolean;
}

/** What a reset gives back, or would. */
export interface Refund {
  reward: RewardRecord[];
}

/** What the one-tap advance would spend and yield. */
export interface AdvancePreview {
  /** Groups joined by ";", their entries by ",", each a card's id, ":" and a number of copies. */
  consumerIds: string;
  playerUnitIds: string;
  rewards: RewardRecord[];
}

declare module '../../../net/Replies' {
  interface Replies {
    'member@getList': Roster;
    'member@getMemberInfo': OwnCardDetail;
    'member@getNpcMemberInfo': CardView;
    'clubRent@getMemberInfo': CardDetail;
    'member@getMemberAttr': AttrBreakdown;
    'member@getNpcMemberAttr': AttrBreakdown;
    'member@getOtherMemberAttr': AttrBreakdown;
    /** A refusal reaches the dialog with its message. */
    'member@upMemberLv': { msg?: string };
    'member@memberBreak': { maxLv: number; skillLv: number };
    'member@upMemberStar': StarUpRecord & Refund & { videoSkill?: VideoRecord };
    'member@previewAutoQuality': AdvancePreview;
    'member@previewResetMember': Refund;
    'member@resetMember': Refund;
    'member@previewResetEquip': Refund;
    'member@resetEquip': Refund;
    'coach@previewReset': Refund;
    'coach@reset': Refund;
    'videoskill@previewReset': Refund;
    'videoskill@reset': Refund;
  }
}
