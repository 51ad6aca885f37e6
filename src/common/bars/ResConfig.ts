/*
 * Maps each layout key to the currencies, the layer and the head that the top bar shows for it.
 * TopUIView looks up the newest requested key, hands the entry to Resources for the slots and the
 * layer, and gives its head to Info. Small builder functions keep the table short by filling in
 * the usual layer and no head.
 */
import { LayerName } from '../../core/view/Layer';
import { HeadType, type TopRes, type TopUILayout } from '../../names/screens/topBar';

/** What the top bar shows for a screen. */
export interface BarLayout {
  /** At most four, in the order of the slots. */
  res: readonly TopRes[];
  /** Above dialogs for screens that are dialogs themselves. */
  resLayer: LayerName;
  /**
   * Decides between the player's block and the association's; with none, Info hides both.
   */
  head: HeadType;
}

const on = (resLayer: LayerName, ...res: TopRes[]): BarLayout => ({ res, resLayer, head: HeadType.none });
/**
 * The usual case: the row lies on the Popup layer, and an empty call leaves every slot switched
 * off.
 */
const row = (...res: TopRes[]) => on(LayerName.Popup, ...res);
const overDialog = (...res: TopRes[]) => on(LayerName.Dialog, ...res);
/**
 * The head comes after the spread, so it replaces the none that row has put in. The layer stays
 * Popup.
 */
const withHead = (head: HeadType, ...res: TopRes[]): BarLayout => ({ ...row(...res), head });

/**
 * These three objects are shared by many keys below, so changing one in place would change each
 * screen that uses it.
 */
const bare = row();
const money = row('diam', 'gold');
const energy = row('energy', 'diam');

/** The layouts of the top bar. */
export class ResConfig {
  /**
   * The Record type demands an entry for each layout key, so a lookup needs no fallback. The order
   * of names is the order of slots: main fills res0 to res3, while role fills res0 and res1 and
   * Resources switches the other two off.
   */
  static readonly map: Readonly<Record<TopUILayout, BarLayout>> = {
    default: withHead(HeadType.user, 'diam', 'gold'),
    main: withHead(HeadType.user, 'diam', 'gold', 'energy', 'league'),
    role: withHead(HeadType.user, 'memberExp', 'coachexp'),
    union: withHead(HeadType.union, 'diam', 'gold', 'fifaPoint', 'fifaContribution'),

    draw: row('draw', 'diam'),
    equip: row('equipdraw3', 'diam', 'equipdraw1', 'equipdraw2'),
    mission: energy,
    missiondetail: energy,
    scene_coffee: energy,
    teambattle: energy,
    arena_enter: money,
    shop1: money,
    payCheck: money,
    team: money,
    arena: row('zan', 'diam'),
    market: row('diam', 'gold', 'succSign'),
    shop2: row('diam', 'gold', 'kfCoin'),
    pay: row('diam', 'gold', 'paypoint'),
    matchRank: row('fifaArenaPoint', 'diam'),
    Brick: row('brics', 'diam'),

    activity_coach: overDialog('diam', 'gold'),
    activity_mrt: overDialog('greatDraw', 'diam'),
    unionshop: overDialog('fifaPoint', 'clubCoin', 'gold', 'diam'),
    CNYbainian: overDialog('fifaContribution'),
    CNYbianpao: overDialog('diam', 'firecracker'),
    Yuanxiao: overDialog('diam', 'tangyuan'),
    Wuyi: overDialog('wuyichuanpiao', 'diam'),
    Pipei: overDialog('pipeiPoint', 'diam'),
    activity_droprush: on(LayerName.Modal, 'brics', 'diam'),

    none: bare,
    chest: bare,
    challenge: bare,
    dsls: bare,
    buff: bare,
    unionview: bare,
    embattle: bare,
    tujian: bare,
    scene_laolunsi: bare,
    unionClub: bare,
    hot: bare,
    kfmatch_enter: bare,
    kfmatch_match: bare,
    spcup_enter: bare,
    spcup_ruwei: bare,
    spcup_cup: bare,
    worldcup: bare,
  };
}
