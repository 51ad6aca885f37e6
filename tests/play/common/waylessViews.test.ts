import { beforeAll, expect, it } from 'vitest';
import { playerReward } from '../../../content/catalogue/rewards';
import { UpType } from '../../../src/common/growth/starUp';
import { gcore } from '../../../src/core/gcore';
import { GameModule } from '../../../src/names/GameModule';
import { ATTR_KEYS } from '../../../src/names/squad/attrs';
import { playGame } from '../harness/playGame';

// No button leads to these views, or none with what this server says.

const game = playGame();
const attrs = (value: number) => Object.fromEntries(ATTR_KEYS.map(key => [key, value]));
const starUp = { attrsBefore: attrs(100), attrsAfter: attrs(125), beforeQuality: 3, afterQuality: 4, sp: 0 };
const skill = { skillName: '稳守', skillQuality: 4, skillPic: 'SJK', skillIntro: '防守提高' };

beforeAll(() => game.enter());

it.each<[path: string, module: string, args: unknown[], text: string]>([
  ['Dialog', GameModule.Common, [null, null, '提示', '要离开吗？'], '要离开吗？'],
  ['role/prefab_skillDetail1', GameModule.Common, [skill], '防守提高'],
  ['prefab_cangPinFHLX', GameModule.CangPin, [], '烈焰流星'],
  ['prefab_roleUpStar', GameModule.Role, [starUp, UpType.quality], '125'],
  [
    'prefab_roleUpResult',
    GameModule.Role,
    [1018, 0, { mainAttrsBefore: attrs(100), mainAttrsAfter: attrs(125) }],
    '125',
  ],
  ['prefab_roleDetailStarTip', GameModule.Role, [{ ...playerReward(1018), nextBreakStar: 4 }], '4星'],
  ['prefab_notice_monthcard', GameModule.Activity_NoticeMonthCard, [], '月卡'],
])('%s shows what it is opened with', async (path, module, args, text) => {
  gcore.uiMgr.closeAllDialog();
  await game.open(path, module, ...args);
  await game.advance(0.5);
  expect(game.textOf(path.split('/').at(-1)!)).toContain(text);
});
