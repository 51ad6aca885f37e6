import { beforeAll, describe, expect, it, vi } from 'vitest';
import type { Sight } from '../../../server/world/match/Play';
import { castTeam } from '../../../server/world/match/staging';
import { PlayerState } from '../../../src/names/match/BattleConst';
import { Effect } from '../../../src/names/match/Effect';
import { Costume } from '../../../src/names/match/skills';
import { openedMatch, playMatch } from '../harness/match';
import { playGame } from '../harness/playGame';
import { kickOff, playToEnd, serversScore } from '../harness/wholeMatch';

const game = playGame();

beforeAll(() => game.enter(), 60_000);

/** Each way in which a flow of a partner's or an active skill can end, or hand over to another. */
const SCENES = `
  XWZ; XZBW goal; QSBF; SDZS; SJHF; XZQ; YDJG; DZSY; DZSY FJLX; FJLX goal; XJFJ FJLX; TXFC; TXFC lostDuel; TXFC lostDribble;
  TXFC 8; TXFC DZSY; HLFR SYS; HLFR lostDribble; HLFR lostDribble forwardThrowIn; FRZS QSBF;
  ASYQ; KKKK; PHSY; DGYR; GQFS; GQFS lostDuel 8; GQFS lostDuel DZSY; HTEZW; CHGR goal; CHGR lostDuel; CHGR lostDuel 12; CHGR lostDuel 8; CHGR lostDuel DZSY; SDJG; ZQEGY; YHCD;
  CLSQ goal; CLSQ wide; CLSQ post; CLSQ XZQ; CLSQ 15; CLSQ BWCS; CLSQ HTEZW; ZFYTL goal; ZFYTL penalty;
  GS; SM; YHBY; EYTX; EYTX yellowCard; WBBS; BSTNL; BFGR; EMPJ; GLY; LSSHS SKIN_FJMS;
  MRCF; MRCF XJFJ counter; WXWB; WXWB goal; SJK; SJK goal; GWZY; GWZY TTZD; GWZY V_FXZD; HXHJC; HXHJC YDJG; HXHJC forwardInterception; HXHJC TTZD;
  LDJDS goal; LDJDS wide; LDJDS XZQ; LDJDS parry; LDJDS ownGoal; LDJDS SJK; LDJDS BWCS; LDJDS XJFJ counter`
  .split(';')
  .map(scene => scene.trim());

const sightsOf = (scene: string) => scene.split(' ') as Sight[];

describe.each([
  ['left', false],
  ['right', true],
])('an attack of the %s team', (_side, defending) => {
  it.each(SCENES)("shows %s, and ends with the server's score", async scene => {
    kickOff(game, { show: sightsOf(scene), defending });
    expect(await playToEnd(game)).toEqual(serversScore(game));
  });
});

it('ends when the one who heads a cross away has marked its passer, who kicks his markers aside', async () => {
  kickOff(game, { show: ['HXHJC', '5'], host: castTeam('h3') });
  expect(await playToEnd(game)).toEqual(serversScore(game));
});

it.each(['SJHF', 'FJLX', 'HLFR lostDribble', 'WXWB', 'HXHJC', 'HTEZW'])(
  'has everybody back as he was after %s',
  async scene => {
    kickOff(game, { show: sightsOf(scene) });
    const battle = await openedMatch(game);
    const { field } = battle;
    const look = () =>
      field.players().map(({ data, body, state, node, offsetY }) => ({
        id: data.id,
        isSeen: body.active && body.find('spine')!.active && body.y === 0,
        isFree: state === PlayerState.none,
        offsetY,
        carries:
          node.children.length + body.children.length - (node.find('prefab_battle_effect')?.active === false ? 1 : 0),
      }));
    await game.waitFor(() => battle.workflow.currFlow);
    const before = look().map(player => ({ ...player, isSeen: true, isFree: true }));
    await playMatch(game, { until: ({ blackBoard }) => blackBoard.end });
    battle.changeRound();
    expect(look()).toEqual(before);
    await playToEnd(game);
  },
);

it.each([
  ['CLSQ', Costume.clsq, Effect.skin_clsq],
  ['MRCF', Costume.mrcf, Effect.skill_mrcf2],
] as const)('gives %s an effect of its own in its costume', async (code, avatar, effect) => {
  const team = castTeam('host');
  const members = team.members.map(member => ({ ...member, avatar }));
  kickOff(game, { show: [code], host: { ...team, members } });
  const taken = vi.spyOn((await openedMatch(game)).factory, 'getEffect');
  await playToEnd(game);
  expect(taken.mock.calls.map(([key]) => key)).toContain(effect);
});
