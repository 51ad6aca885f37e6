/*
 * Describes for each currency which picture stands for it and how its amount is read from the
 * user. BaseResources looks up the entry by its type: the picture and fit are used once at init,
 * while amount is called again at each updateNum, so no number is stored here. Amounts that need a
 * maximum or a shorter form come back as finished text.
 */
import { getText } from '../../core/text/LanguageMgr';
import { numberFormat } from '../../core/util/texts/numberFormat';
import type { User } from '../../model/User';
import type { TopRes } from '../../names/screens/topBar';

/** Where an icon stands in its slot, and how large. */
export interface IconFit {
  /**
   * Passed to the icon's setPosition, so it is relative to the parent node.
   */
  x: number;
  y: number;
  /**
   * Used for both width and height; icons are square.
   */
  side: number;
}

/** How the top bar shows one currency. */
export interface Currency {
  /**
   * Only the middle of the path: BaseResources puts it between texture/res/ and /spriteFrame.
   */
  picture: string;
  /**
   * Null or undefined from the user is shown as 0 by the caller.
   */
  amount(user: User): number | string;
  /**
   * Replaces USUAL_FIT as a whole and is not merged with it, so an entry that changes only the
   * side must spread the usual values, as coachexp does.
   */
  fit?: IconFit;
}

/** Unless a currency says otherwise. */
export const USUAL_FIT: IconFit = { x: -64, y: 3.7, side: 64 };

/**
 * 64 * 0.8 gives 51.2.
 */
const SMALLER = USUAL_FIT.side * 0.8;

/**
 * Energy 30 with a maximum of 120 hands both numbers to the text, in that order.
 */
const outOf = (amount: number, most: number) => getText('text00217', amount, most);

/**
 * The Record type makes a currency without an entry a compile error.
 */
export const currencies: Readonly<Record<TopRes, Currency>> = {
  diam: { picture: 'sprite_res_diam_small', amount: user => user.diam },
  gold: { picture: 'sprite_res_gold', amount: user => numberFormat(user.gold) },
  memberExp: { picture: 'sprite_icon_memberexp', amount: user => user.memberExp },
  coachexp: { picture: 'sprite_icon_coachexp', amount: user => user.coachexp, fit: { ...USUAL_FIT, side: 68 } },
  draw: { picture: 'sprite_icon_draw', amount: user => user.drawNum },
  greatDraw: { picture: 'sprite_icon_greatdraw', amount: user => user.greatDrawNum },
  energy: { picture: 'sprite_icon_coffee', amount: user => outOf(user.energy, user.maxEnergy) },
  zan: { picture: 'sprite_icon_pvppoint', amount: user => user.zan },
  equipdraw1: { picture: 'sprite_icon_equipdraw01', amount: user => user.purpleItemNum },
  equipdraw2: { picture: 'sprite_icon_equipdraw02', amount: user => user.yellowItemNum },
  equipdraw3: { picture: 'sprite_icon_equipdraw03', amount: user => user.redItemNum },
  fifaContribution: { picture: 'sprite_icon_FAcontribution', amount: user => user.fifaContribution },
  fifaPoint: { picture: 'sprite_icon_FApoint', amount: user => user.fifaPoint },
  fifaArenaPoint: { picture: 'sprite_icon_qualifying', amount: user => user.fifaArenaPoint },
  clubCoin: { picture: 'sprite_icon_union', amount: user => user.clubCoin },
  league: { picture: 'sprite_icon_league', amount: user => outOf(user.leagueTimes, user.leagueMaxTimes) },
  paypoint: { picture: 'sprite_icon_daibi_small', amount: user => user.payPoint },
  kfCoin: { picture: 'sprite_icon_competiton', amount: user => user.kfCoin },
  succSign: { picture: 'sprite_icon_signsucc', amount: user => user.succSign },
  firecracker: { picture: 'sprite_icon_firecracker', amount: user => user.fireCracker },
  tangyuan: { picture: 'sprite_icon_tangyuan', amount: user => user.tangyuan },
  brics: {
    picture: 'sprite_icon_goldbrick',
    amount: user => numberFormat(user.brick),
    fit: { x: -66.5, y: 7.5, side: SMALLER },
  },
  wuyichuanpiao: {
    picture: 'sprite_icon_tour',
    amount: user => user.wuyichuanpiao,
    fit: { x: -70, y: 0, side: SMALLER },
  },
  pipeiPoint: { picture: 'sprite_icon_matchpoint', amount: user => user.pipeiPoint },
};
