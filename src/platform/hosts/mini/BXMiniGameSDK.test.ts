import { afterEach, expect, it, vi } from 'vitest';
import { core } from '../../../core/core';
import { BXPlatformSDK } from './BXMiniGameSDK';

const sdk = new BXPlatformSDK();
Object.assign(core, { log: { error: () => {} } });
afterEach(() => vi.unstubAllGlobals());

it("reports under the publisher's names alone", () => {
  const dataReport = vi.fn();
  vi.stubGlobal('BXSDK', { dataReport });
  sdk.dataReport({ event_name: 'e', roleId: 7, dsid: 'own' });
  expect(dataReport.mock.lastCall?.[0]).toEqual({
    event_name: 'e',
    dsid: '',
    dsname: '',
    drid: 7,
    drname: '',
    drlevel: '',
  });
});

it('answers at once what can not reach the page', () => {
  const heard: unknown[] = [];
  const hear = (answer: unknown) => heard.push((answer as { msg: string }).msg);
  vi.stubGlobal('BXNavigationSDK', { navigation: (record: object, done: typeof hear) => done(record) });
  sdk.login({}, undefined, hear);
  sdk.recallUser({ openlink: '' }, hear);
  sdk.openBusinessView({}, undefined, hear);
  sdk.navigation({ msg: 'there' }, hear);
  expect(heard).toEqual(['没有在window设置BXSDK', '参数错误：openlink 无效', '没有在window设置BXBusinessSDK', 'there']);
});
