import type { Fields } from '../reports';

export type Result<T = unknown> = (result: T) => void;

/** What the publisher's object answers, as far as the game reads it. */
export interface PageAnswer {
  state?: number;
  code?: number;
  msg?: string;
  data?: unknown;
  url?: string;
  isEnded?: boolean;
}

/** Operations that take a record and may answer. */
export type PlainOperation =
  | 'init'
  | 'createRole'
  | 'enterGame'
  | 'entergame'
  | 'roleLevelUp'
  | 'dataReport'
  | 'payCallbackReport'
  | 'startGuideScene'
  | 'overGuideScene'
  | 'setShare'
  | 'share'
  | 'initSubscribe'
  | 'showSubscribe'
  | 'checkUserSubscribe'
  | 'requestSubscribeSystemMessage'
  | 'addShortcut'
  | 'createRewardedVideoAd'
  | 'showRewardedVideoAd'
  | 'uploadImageToWechatMoment'
  | 'navigateToMiniProgram'
  /** Plays an advert of the page's choice. */
  | 'external'
  | SpareOperation;

/** The publisher offers these as well; no adapter has a use for them yet. */
type SpareOperation =
  | ('dataReportCP' | 'afterActive' | 'afterLogin' | 'beforePay' | 'getRemainder' | 'getCpParams')
  | ('createInterstitialAd' | 'showInterstitialAd')
  | ('showWxPage' | 'showShareImageMenu' | 'checkSidebar' | 'navigateToScene')
  | ('getGameClubData' | 'navigateToGameClub' | 'recommendToFriend' | 'recommendToGameCircle' | 'recallUser')
  | ('initCreateChallenge' | 'createChallenge' | 'middleUpdate' | 'endChallenge' | 'updateScore' | 'getScore');

/** Operations of one argument: a record, or whoever is to hear. */
export type ShortOperation = 'checkIsAddedToMyMiniProgram' | 'onChallengeStart' | 'abortChallenge' | 'onRewardReceive';

/** The publisher's object on the host's page, as far as the game relies on it. */
export interface PageSdk
  extends Record<PlainOperation, (record: Fields, done?: Result<PageAnswer>) => void>,
    Record<ShortOperation, (argument: unknown) => void> {
  /** The first form is that of web pages. */
  login(onOk: Result): void;
  login(params: Fields, onOk?: Result, onFail?: Result): void;
  pay(order: Fields, onOk?: Result, onFail?: Result): void;
}

/** Absent where the page brings none. */
export const pageSdk = (): PageSdk | undefined => (globalThis as { BXSDK?: PageSdk }).BXSDK;
