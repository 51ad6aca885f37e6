import { beforeAll, expect, it, vi } from 'vitest';
import { problemReports } from '../../../server/host/publisherServices';
import { GameModule } from '../../../src/names/GameModule';
import type { BXDIALOGSDK } from '../../../src/platform/bxdialogsdk/BXDIALOGSDK';
import { loadPublisherKit, placeKitDialog } from '../../../src/platform/sdk/publisherKit';
import { SdkManager } from '../../../src/platform/sdk/SdkManager';
import { findNode } from '../harness/findNode';
import { playGame } from '../harness/playGame';

const game = playGame();
const ROWS = 'SelfInfoDialog/Safe/MainList';
const PARTNERS = 'ThirdPartDialog/Safe/ScrollView';
const FORM = 'AbnormalReportDialog/gameContainer/Background';
const BANNER = 'ImageListDialog/Safe/MainList/view/content/ImageItem_0';

let kit: typeof BXDIALOGSDK;

beforeAll(async () => {
  await game.enter();
  void loadPublisherKit().then(entry => {
    kit = entry!;
  });
  await game.waitFor(() => kit);
});

it('lists what is collected within the time that the player chooses', async () => {
  await game.open('prefab_setting', GameModule.Team);
  await game.tap('prefab_setting/bg/bottom/btn_listUserInfo');
  await game.tapText(ROWS, '登录IP');
  await game.waitForText(ROWS, '182次');
  await game.tapText(ROWS, '时间段');
  await game.advance(0.5);
  await game.tapText('SelfInfoDialog/BXBottomDialog', '最近7天');
  await game.advance(0.5);
  expect(game.textOf(ROWS)).not.toContain('次');
  await game.tapText(ROWS, '登录IP');
  expect(game.textOf(ROWS)).toMatch(/最近7天[\s\S]*收集情况：\s*7次/);
  await game.tap('SelfInfoDialog/Safe/Header/CloseButton');
  expect(findNode('SelfInfoDialog')).toBeUndefined();
  await game.tap('prefab_setting/bg/topInfo/btn_close');
});

it("asks by numbers, shows a partner's markup as plain text, and a failure when the signature is wrong", async () => {
  Object.assign(SdkManager.Instance.sdk, { gid: '70', pid: '7' });
  await loadPublisherKit();
  const text = JSON.stringify({ state: 1, data: { word_text: '<p>&lt;size=90&gt;大字</p>' } });
  const send = game.platform.http.send;
  const once = vi
    .spyOn(game.platform.http, 'send')
    .mockImplementationOnce(async request => ({ ...(await send(request)), text }));
  void kit.showAppThirdPartDialog(placeKitDialog);
  await game.waitForText(PARTNERS, '<size=90>大字');
  expect(JSON.parse(String(once.mock.calls[0]![0].body))).toMatchObject({ gid: 70, pid: 7 });
  await game.tap('ThirdPartDialog/Safe/Header/CloseButton');
  once.mockRestore();

  kit.init('', '', 'another key');
  void kit.showAppThirdPartDialog(placeKitDialog);
  await game.waitForText(PARTNERS, '获取数据失败');
  await game.tap('ThirdPartDialog/Safe/Header/CloseButton');
  await loadPublisherKit();
});

it('shows configured dialogs only once the configuration is there, and by the very id', async () => {
  const failed = vi.fn();
  kit.showGsDialog(3, placeKitDialog, failed);
  await kit.getConfig();
  kit.showGsDialog('3', placeKitDialog, failed);
  expect(failed.mock.calls).toEqual([['没有该id内容'], ['没有该id内容']]);
  const window = 'gameContainer/Background';
  for (const [open, name, text, closer] of [
    [() => kit.showGsDialog(3, placeKitDialog), 'GSDialog', '客服小绿', 'close_btn'],
    [() => kit.showEventDialog(1, placeKitDialog), 'EventDialog', '', 'gameContainer/background/close_btn'],
    [() => kit.showNoticeDialog(1, placeKitDialog), 'NoticeDialog', '不会真正扣费', `${window}/ConfirmBtn`],
    [() => kit.showAgeAppropriateDialog(placeKitDialog), 'AgeAppropriateDialog', '8周岁', `${window}/CloseBtn`],
    [() => kit.showUserAgreementDialog(placeKitDialog), 'PrivacyDialog', '请文明游戏', `${window}/ConfirmBtn`],
  ] as const) {
    void open();
    await game.waitForText(name, text);
    await game.tap(`${name}/${closer}`);
    expect(findNode(name)).toBeUndefined();
  }
});

it('sends a described problem, and no empty one', async () => {
  const [reported, failed] = [vi.fn(), vi.fn()];
  void kit.showAbnormalReportDialog({ sdkLog: '日志' }, placeKitDialog, reported, failed);
  await game.tap(`${FORM}/ConfirmBtn`);
  expect(failed).toHaveBeenCalledWith('Content is Empty');
  await game.tap(`${FORM}/comboBox`);
  await game.tapText(`${FORM}/dropDown`, '卡顿（画面有延迟，操作延迟等）');
  await game.type(`${FORM}/contentNode`, '比赛时很卡');
  await game.tap(`${FORM}/ConfirmBtn`);
  await game.tap('AbnormalReportDialog/generalSolution/Background/ConfirmBtn');
  await game.waitFor(() => reported.mock.calls.length);
  expect(problemReports(game.server.world)).toEqual([{ type: 3, content: '比赛时很卡' }]);
});

it('follows a banner, whose red dot goes for good', async () => {
  const navigateToMiniProgram = vi.fn();
  vi.stubGlobal('BXSDK', { navigateToMiniProgram });
  void kit.showImageListDialog(placeKitDialog);
  await game.waitFor(`${BANNER}/RedDot`);
  await game.tap(BANNER);
  await game.tap('ImageListDialog/Safe/CloseButton');
  expect(navigateToMiniProgram.mock.lastCall?.[0]).toMatchObject({ appId: 'assistant' });
  void kit.showImageListDialog(placeKitDialog);
  expect((await game.waitFor(BANNER)).find('RedDot')?.active).toBe(false);
});
