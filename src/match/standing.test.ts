import { describe, expect, it } from 'vitest';
import type { MatchRecord } from '../model/records/match/MatchRecord';
import { BattleType } from '../names/match/battle';
import { BattleBlackBoard, ShootoutPhase } from './BattleBlackBoard';
import { checkGuest } from './turns/checkGuest';

const record = (fields: Partial<MatchRecord>) =>
  ({ turns: [], attTeam: { id: 'host' }, defTeam: { id: 'guest' }, ...fields }) as MatchRecord;

describe('who comes late', () => {
  it.each([
    [7, [1, 0, 1], ShootoutPhase.firstFive, 1, [true, false, true]],
    [13, [1, 1, 1, 0, 1, 0], ShootoutPhase.suddenDeath, 2, [false]],
  ])('finds the shoot-out at kick %i', (spotTurn, hostSpotInfo, phase, series, kicks) => {
    const board = new BattleBlackBoard(record({ hostScore: 2, turnFrameNum: 61, spotTurn, hostSpotInfo }));
    board.handleReenter();
    expect(board).toMatchObject({
      ...{ scoreLeft: 2, scoreRight: 0, frameNum: 61, dianqiuDazhan: true },
      ...{ dianqiuDazhanType: phase, dianqiuDazhanRound: series, dianqiuDazhanHostScoreHistroy: kicks },
    });
  });
});

describe('the side of the screen', () => {
  it.each([
    ['the guest of a league match', BattleType.league, 'guest', undefined, [true, false, 'guest']],
    ['the partner in a team match', BattleType.team, 'guest', undefined, [false, false, 'guest']],
    ['the guest of a cup match', BattleType.spcup_taotai, 'guest', 'guest', [true, false, 'guest']],
    ['who watches the guest', BattleType.kfMatch, 'other', 'guest', [true, true, 'guest']],
    ['who watches the host', BattleType.worldcup_xiaozu, 'other', 'host', [false, true, 'host']],
    ['the replay of a cup match', BattleType.spcup_xiaozu, 'host', undefined, [false, false, 'host']],
  ])('for %s', (_name, matchType, playerId, coachPlayerId, side) => {
    const { isGuest, isViewer, userPlayerId } = checkGuest(record({ matchType, coachPlayerId }), playerId);
    expect([isGuest, isViewer, userPlayerId]).toEqual(side);
  });

  it.each([BattleType.league, BattleType.kfMatch])('for a guest whose id comes as a number, in kind %i', matchType => {
    const [attTeam, defTeam] = ['1', '2'].map(id => ({ id }) as never);
    const side = checkGuest(record({ matchType, attTeam, defTeam, coachPlayerId: '2' }), 2 as never);
    expect(side).toMatchObject({ isGuest: true, isViewer: false });
  });
});
