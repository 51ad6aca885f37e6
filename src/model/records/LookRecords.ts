import type { AvatarType } from '../../names/avatar';

/** A part of the manager's figure. */
export interface AvatarItem {
  id: number;
  type: AvatarType;
  /** What the avatar's text holds while it is worn. */
  pic: string;
  quality: number;
  unlock: boolean;
  isNew: boolean;
  /** Milliseconds that a lent one stays; `timeLimit` is the whole loan in minutes. */
  cd?: number | null;
  trial?: number;
  timeLimit?: number;
  intro?: string | null;
  unlockCondition?: string | null;
}

/** A badge that the club can wear as its head. */
export interface HeadRecord {
  id: number;
  pic: string;
  star: number;
  have: boolean;
  /** 0 while it is new. */
  clickFlag: number;
  effectIntro?: string | null;
}

export interface TitleRecord {
  titleId: number;
  pic: string;
  star: number;
  /** 2 for one with a picture of its own in the list. */
  type: number;
  quality: number;
  /** 0 not owned, 1 owned, 2 worn. */
  state: number;
  /** 1 while it is new. */
  newFlag: number;
  /** Milliseconds left; 0 for one that lasts. */
  expireTime: number;
  effectIntro?: string | null;
  accessIntro?: string | null;
}

/** A kit or a pitch. */
export interface ShelfRecord {
  id: number;
  name: string;
  /** Of a kit: the home and the away shirt, with a comma between. Empty for the usual pitch. */
  pic: string;
  quality: number;
  unlock: boolean;
  equip: boolean;
  newFlag: number;
  buffIntro?: string | null;
  /** How to get a pitch; `intro2`: a kit. */
  intro?: string | null;
  intro2?: string | null;
}

declare module '../../net/Replies' {
  interface Replies {
    'avatar@getInfo': { data: { list: AvatarItem[] } };
    'player@getHeadPicInfo': { headPicList: HeadRecord[] };
    'player@setRole': { headPic: string; star: number };
    'player@getTitleInfo': { titleList: TitleRecord[] };
    'teamdress@getInfo': { list: ShelfRecord[] };
    'teamfield@getInfo': { list: ShelfRecord[] };
    'player@breakPlayerLv': { currMaxLv: number };
  }
}
