import { beforeAll, expect, it } from 'vitest';
import { serverInfo } from '../../../server/net/serverKinds';
import { startLiveFriendly } from '../../../server/world/match';
import { castTeam } from '../../../server/world/match/staging';
import { openMatch } from '../../../src/common/console/gameMaster';
import { Sprite } from '../../../src/engine/draw/sprite/Sprite';
import { User } from '../../../src/model/User';
import { BattleType, MatchForm } from '../../../src/names/match/battle';
import { ServerType } from '../../../src/names/ServerType';
import { findNode, shows } from '../harness/findNode';
import { leaveMatch, openedMatch } from '../harness/match';
import { playGame } from '../harness/playGame';

const game = playGame();
const VIEWER = 'prefab_battle_viewer';
const REST = 'prefab_battle_zhanshu/mid/middlerest';

beforeAll(() => game.enter(), 60_000);

function enter(wishes: Parameters<typeof startLiveFriendly>[1] = {}) {
  const { world } = game.server;
  const account = game.veteran;
  const { fixture } = world.run(() => {
    const teams = { seed: 1, host: { ...castTeam('host'), id: account.playerId }, guest: castTeam('guest') };
    return startLiveFriendly(account, { ...teams, form: MatchForm.full, ...wishes });
  });
  openMatch({
    live: { server: serverInfo(ServerType.KFMatchServer), coachPlayerId: fixture.guest.id || fixture.host.id },
  });
  return openedMatch(game);
}

it("takes a player who never taps through a live match, by the server's time", async () => {
  const battle = await enter();
  await game.waitFor(() => Number(game.textOf(`${VIEWER}/countdown/label_time`)) > 0, 200);
  await game.waitFor(() => Number(game.textOf(`${REST}/btn_xiabanchang/label_time`)) > 0, 400);
  await game.waitFor('prefab_battle_result/kfmatch', 400);
  expect(game.textOf('prefab_battle_result/kfmatch/label_host_name')).toBe(battle.data.attTeam.name);
  await leaveMatch(game);
}, 120_000);

it('lets a spectator see his own line fly by, and leave', async () => {
  User.Instance.initSocialData();
  const battle = await enter({ watching: true });
  await game.waitFor(`${VIEWER}/dialogs`, 60);
  await game.type(`${VIEWER}/dialogs/input_dialog/editbox`, '好球&msg=x');
  await game.waitFor(() => battle.view.viewer!.ui.find('msgs')!.children.length);
  expect(game.textOf(`${VIEWER}/msgs/prefab_battle_msg/label_msg`)).toMatch(/^好球/);
  await game.waitFor(`${VIEWER}/dialogs`, 60);
  await game.tap(`${VIEWER}/dialogs/btn_quit`);
  await game.tap('prefab_tip_window/window/btn_left');
  await game.waitFor(() => !battle.isValid);
}, 120_000);

it('counts half time down for a spectator, who can not change the teams', async () => {
  const battle = await enter({ watching: true });
  await game.waitFor(() => Number(game.textOf(`${REST}/btn_xiabanchang/label_time`)) > 0, 400);
  expect([shows(`${REST}/btn_xiabanchang`), shows(`${REST}/btn_changerole`)]).toEqual([true, false]);
  battle.forceQuit();
  await game.waitFor(() => !battle.isValid);
}, 120_000);

it('keeps the flags of the world event when a guest changes his line-up at half time', async () => {
  const [hostInfo, guestInfo] = ['br', 'ar'].map(countryPic => ({ serverName: '', countryPic }));
  const battle = await enter({
    type: BattleType.worldcup_xiaozu,
    metaData: { hostInfo, guestInfo },
    host: castTeam('host'),
    guest: { ...castTeam('guest'), id: User.Instance.playerId },
  });
  await game.waitFor(`${REST}/btn_changerole`, 400);
  await game.tap(`${REST}/btn_changerole`);
  const flagOf = (side: string) => findNode(`prefab_embattle/${side}/badge/badge/sprite_head`)?.get(Sprite)?.picture;
  await game.waitFor(() => flagOf('bot/user_info') && flagOf('top/enemy_info'));
  expect(['bot/user_info', 'top/enemy_info'].map(side => flagOf(side)?.path)).toEqual([
    'texture/country/ar',
    'texture/country/br',
  ]);
  battle.forceQuit();
  await game.waitFor(() => !battle.isValid);
}, 120_000);
