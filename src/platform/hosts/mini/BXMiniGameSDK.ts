import { core } from '../../../core/core';
import type { PayInfo } from '../../sdk/records';
import { type PageAnswer, type PageSdk, type PlainOperation, pageSdk, type Result } from '../page/pageSdk';
import { type Fields, shortNames, shortOrder, shortRole } from '../reports';

const MISSING = { code: -1, msg: '没有在window设置BXSDK' };
const PAY_FAILED = { code: -1, msg: '支付失败' };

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
    this.call('createRole', shortRole(role));
  }

  submitRole(role: Fields): void {
    this.call('enterGame', shortRole(role));
  }

  upgradeRole(role: Fields, done?: () => void): void {
    this.call('roleLevelUp', { drname: role.roleName, drlevel: role.roleLevel, ...role }, done);
  }

  /** Server and player are named, though empty. */
  dataReport(event: Fields): void {
    const nobody = Object.fromEntries(Object.keys(shortNames({})).map(name => [name, '']));
    this.call('dataReport', { ...event, ...nobody });
  }

  mediaReport(event: Fields): void {
    this.call('dataReport', event);
  }

  share(record: Fields, onOk: () => void, onFail: () => void): void {
    this.call('share', record, ({ state }) => (state === 1 ? onOk() : onFail()));
  }

  private use(onMissing: Result<typeof MISSING> | undefined, act: (page: PageSdk) => void): void {
    if (this.hasBXSDK()) act(pageSdk()!);
    else onMissing?.(MISSING);
  }
}
