/** What a payment tells the host's SDK. */
export interface PayInfo {
  orderId: string;
  productName: string;
  serverId: string | number;
  serverName: string;
  roleId: string;
  roleName: string;
  roleLevel: string;
  money: number;
  radio: number;
  /** Absent in the report of a purchase with pay points. */
  extend?: string;
  gameCurrencyName: string;
  vipLevel: string;
  partyName: string;
  productId: string;
  productUnit: string;
  moneyCurrencyName: string;
  orderTime: string | number;
  orderSignature: string;
  [field: string]: unknown;
}

/** The invitation through which the game was opened. */
export interface AppointShare {
  name: string;
  playerId: string;
  index: string;
  userId: string;
}

/** The player's profile on the host. */
export interface PlatformUserInfo {
  name: string;
  avatarUrl: string;
}

export interface LoginParams {
  gid: string;
  pid: string;
  closeLog?: boolean;
}

/** What a login brings on mini-game hosts and pages. */
export interface PageLogin {
  token: string;
  user?: { uid: string; uname: string; session_key?: string };
  time?: unknown;
  openid?: string;
  wechatRefer?: unknown;
  wechatparams?: unknown;
  params?: { query?: { cid?: string } };
  /** On H5 pages, which know them better than the build does. */
  gid?: string;
  pid?: string;
}

/** What a native app's login brings, as JSON text. */
export interface NativeLogin {
  userId: string;
  userName: string;
  token: string;
}

/** What a login brings in the overseas edition. */
export interface OverseasLogin {
  userId: string;
  nickname: string;
  accessToken: string;
}

/** How a start through a share is described. */
export type ShareQuery = Record<string, string | undefined>;
