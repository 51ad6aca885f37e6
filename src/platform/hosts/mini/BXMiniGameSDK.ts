import { core } from '../../../core/core';
import type { PayInfo } from '../../sdk/records';
import {
  type PageAnswer,
  type PageSdk,
  type PlainOperation,
  pageSdk,
  type Result,
  type ShortOperation,
} from '../page/pageSdk';
import { type Fields, shortNames, shortOrder, shortRole } from '../reports';

const MISSING = { code: -1, msg: '没有在window设置BXSDK' };
const PAY_FAILED = { code: -1, msg: '支付失败' };
const NO_LINK = { code: -1, msg: '参数错误：openlink 无效' };

/** The publisher's object on mini-game hosts, under the game's own field names. Without the object every operation fails. */
export class BXPlatformSDK {
  /** Asked at every call: a page may bring it late. */
  hasBXSDK(): boolean {
    if (!pageSdk()) core.log.error(MISSING.msg);
    return pageSdk() !== undefined;
  }

  /** For operations whose record passes as it is. */
  call(operation: PlainOperation, record: Fields, done: Result<PageAnswer> = () => {}): void {
    this.use(done, page => page[operation](record, answer => done(answer ?? {})));
  }

  callWith(operation: ShortOperation, argument: unknown): void {
    this.use(undefined, page => page[operation](argument));
  }

  init(record: Fields, onOk: Result = () => {}, onFail?: Result): void {
    this.use(onFail, page => page.init(record, onOk));
  }

  login(params: Fields, onOk?: Result, onFail?: Result): void {
    this.use(onFail, page => page.login(params, onOk, onFail));
  }

  pay(order: PayInfo, onOk?: Result, onFail?: Result): void {
    const fail = () => onFail?.(PAY_FAILED);
    this.use(fail, page => page.pay(shortOrder(order), () => onOk?.(undefined), fail));
  }

  createRole(role: Fields): void {
    this.call('createRole', { ...shortRole(role), ...(!!role.gameRoleSum && { gamerole_sum: role.gameRoleSum }) });
  }

  submitRole(role: Fields): void {
    this.call('enterGame', shortRole(role));
  }

  upgradeRole(role: Fields, done?: () => void): void {
    this.call('roleLevelUp', { drname: role.roleName, drlevel: role.roleLevel, ...role }, done);
  }

  /** Server and player are always named, if need be by empty texts. */
  dataReport(event: Fields): void {
    const { serverId, serverName, roleId, roleName, roleLevel, ...rest } = event;
    const who = Object.entries(shortNames(event)).map(([name, value]) => [name, value || '']);
    this.call('dataReport', { ...rest, ...Object.fromEntries(who) });
  }

  mediaReport(event: Fields): void {
    this.call('dataReport', event);
  }

  share(record: Fields, onOk: () => void, onFail: () => void): void {
    this.call('share', record, ({ state }) => (state === 1 ? onOk() : onFail()));
  }

  /** Calls back a player who has stayed away, by the link that leads him in. */
  recallUser(record: Fields, done?: Result<PageAnswer>): void {
    if (typeof record.openlink === 'string' && record.openlink) return this.call('recallUser', record, done);
    core.log.error('[recallUser] 入参错误：openlink 必须为 string 类型且不能为空');
    done?.(NO_LINK);
  }

  navigation(record: Fields, done?: Result): void {
    callBeside('BXNavigationSDK', 'navigation', record, done);
  }

  openBusinessView(record: Fields, onOk?: Result, onFail?: Result): void {
    callBeside('BXBusinessSDK', 'openBusinessView', record, onOk, onFail);
  }

  private use(onMissing: Result<typeof MISSING> | undefined, act: (page: PageSdk) => void): void {
    if (this.hasBXSDK()) act(pageSdk()!);
    else onMissing?.(MISSING);
  }
}

/** The publisher's smaller objects stand by themselves. Without one, the last callback hears of it. */
function callBeside(name: string, operation: string, record: Fields, ...callbacks: (Result | undefined)[]): void {
  const object: Record<string, (...args: unknown[]) => void> | undefined = Reflect.get(globalThis, name);
  if (object) return object[operation]!(record, ...callbacks);
  const msg = `没有在window设置${name}`;
  core.log.error(msg);
  callbacks.at(-1)?.({ code: -1, msg });
}
