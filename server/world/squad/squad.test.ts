/*
 * Runs the squad modules together on test accounts: strength, roster, line-ups, outfits and
 * coaches, and at the end the requests of a client. Most tests start from `club()`, change it
 * within `act` and then read the result back through the public functions. Refusals are recognised
 * by part of their message. Entry ids matter throughout: the first line-up has 1 to 11, so the
 * first card added gets 12.
 */
import { describe, expect, it } from 'vitest';
import { STAND_INS } from '../../../content/catalogue/players';
import {
  coachReward,
  equipmentReward,
  itemReward,
  numberReward,
  playerReward,
} from '../../../content/catalogue/rewards';
import { formations, slotsOf } from '../../../content/catalogue/squad/formations';
import { stageIds, stageStrength } from '../../../content/catalogue/stages';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import { testAccount } from '../../testing/testAccount';
import { bots, usualStrength } from '../bots/bots';
import { botTeam, stageTeam } from '../bots/botTeam';
import { playerOf } from '../player';
import { give } from '../rewards';
import { newCard } from './cards/Card';
import { breakCard, levelInfo, levelUp } from './cards/cardLevels';
import { cardRecords } from './cards/cardRecords';
import { coachGroup, coachOf, consumeCoaches, setCoachGroup } from './coaches';
import { defineLineupKind, editedLineup, openLineup, substitutesFor } from './formationRecords';
import { canImprove, changeFormation, fillBest, joinTeam, lineupOf, MAIN, move, returnImages } from './lineups';
import { consumePieces, piecesOf, wearPiece } from './outfit/equipment';
import { findNumber, improveNumber, wearNumber } from './outfit/numberSkills';
import { outfitOf } from './outfit/outfitRecords';
import { addCard, addImage, cardOf, cardsOf, consume, playableCards } from './roster';
import { attrsOf, breakdownOf } from './strength';
import type { Team } from './Team';
import { ownTeam, teamOf } from './teams';

/** Of a new club: the card of its forward, and a better forward of the catalogue. */
const FORWARD = 11;
const STAR = 1018;
/**
 * A line-up other than the main one, which tests can change without touching `MAIN`.
 */
const CUP = { type: 58, args: 14 };

function club() {
  const club = testAccount();
  // Enough experience that levelling isn't stopped by its price.
  club.act(() => give(club.account, [itemReward('icon_memberexp', 1_000_000)]));
  const add = (memberId: number, copies = 1) => club.act(() => addCard(club.account, memberId, copies).id);
  // A function, not a value, so that each call reads the strength after the latest change.
  return { ...club, add, strength: () => playerOf(club.account).playerBattlePoint };
}

/**
 * Members must stand in the slots of their formation in order, each in his own line, with no
 * player twice.
 */
function expectPlayable({ members, formationId }: Team): void {
  expect(members.map(({ line, x }) => ({ line, x }))).toEqual(slotsOf(formations[formationId - 1]));
  expect(members.map(({ type }) => type)).toEqual(members.map(({ line }) => line));
  expect(new Set(members.map(({ memberId }) => memberId)).size).toBe(11);
}

describe('the scale of strength', () => {
  it.each([
    ['new', 1, 101],
    ['veteran', 60, 1009],
  ] as const)(
    'makes the %s club as strong as bots of its level, and stronger than its next stage',
    (start, lv, stage) => {
      const { account } = testAccount(start);
      const team = ownTeam(account);
      expectPlayable(team);
      expect(playerOf(account)).toMatchObject({ playerLv: lv, armyId: stage, playerBattlePoint: team.battlePoint });
      // The second argument is a number of digits: 0.5 allows a difference of about 0.16 from 1.
      expect(team.battlePoint / usualStrength(lv)).toBeCloseTo(1, 0.5);
      expect(team.battlePoint).toBeGreaterThan(stageStrength(stage));
    },
  );

  it('gives every bot and every stage a whole team of its strength', () => {
    const { world } = testAccount();
    // Pairs of a team and the strength it should have, so that bots and stages pass through the
    // same checks.
    const teams = [
      ...bots.map(bot => [teamOf(world, bot.playerId), bot.combatPower] as const),
      ...stageIds.map(id => [stageTeam(id), stageStrength(id)] as const),
    ];
    for (const [team, strength] of teams) {
      expectPlayable(team);
      // Much tighter than for clubs: 1.5 digits allow about 0.016.
      expect(team.members.reduce((sum, member) => sum + member.battlePoint, 0) / strength).toBeCloseTo(1, 1.5);
    }
    // The same name and strength must give the same team each time, while another name gives other
    // members.
    expect(botTeam('a', 9000)).toEqual(botTeam('a', 9000));
    expect(botTeam('a', 9000).members).not.toEqual(botTeam('b', 9000).members);
    expect(new Set(bots.map(({ name }) => name)).size).toBe(bots.length);
  });
});

describe('the roster', () => {
  it('stacks untouched copies, and parts from them the one that is used', () => {
    const { account, act, add } = club();
    const copies = () =>
      cardRecords(account).flatMap(card => (card.memberId === STAR ? [[card.group, card.overlapNum]] : []));
    const given = act(() => give(account, [playerReward(STAR), playerReward(STAR)]));
    // The amounts are counted after each reward, not once for the whole list.
    expect(given.map(({ currNum }) => currNum)).toEqual([1, 2]);
    const id = add(STAR);
    expect(copies()).toEqual([[0, 3]]);
    // A move reads as card id, column and line, here the forward's place.
    act(() => move(account, MAIN, `${id}|9|4`));
    add(STAR);
    // The card that moved keeps its entry with one copy. The two left over go to a new entry, and
    // the copy added since joins them there: 2 + 1 = 3.
    expect(copies()).toEqual([
      [1, 1],
      [0, 3],
    ]);
  });

  it('spends no starter, and no copy twice', () => {
    const { account, act, add } = club();
    const before = cardsOf(account);
    const id = add(STAR, 2);
    // The copy is spent before the starter is refused. That both copies can still be spent below
    // shows that `act` undoes a failed change as a whole.
    expect(() => act(() => consume(account, [id, FORWARD]))).toThrow('上阵中');
    // There are two copies, and the entry goes with the second, so the third mention finds
    // nothing.
    expect(() => act(() => consume(account, [id, id, id]))).toThrow('找不到该球员');
    expect(act(() => consume(account, [id, id]))).toHaveLength(2);
    expect(cardsOf(account)).toEqual(before);
  });

  it('sends a rented player home, also one of those who stand in for others in the story', () => {
    const { account, act } = club();
    // Copied because `playableCards` answers the stored array itself, into which `addImage`
    // pushes.
    const players = [...playableCards(account)];
    act(() => addImage(account, newCard(STAND_INS[1006], { quality: 4 })));
    act(() => returnImages(account));
    expect(playableCards(account)).toEqual(players);
  });

  it('has a player of the story take his place from whoever stood there when the club began', () => {
    const { account, act } = club();
    // Turns card 8 into another player than the catalogue names, so that `joinTeam` can't find
    // whom to replace by his `memberId`.
    act(() => Object.assign(cardOf(account, 8), { memberId: 1102 }));
    act(() => joinTeam(account, [1004]));
    expect(playableCards(account).map(({ memberId }) => memberId)).not.toContain(1102);
    expect(cardsOf(account).map(({ memberId }) => memberId)).toContain(1004);
  });

  it('gives back what a spent card wore, and fills his place in other line-ups', () => {
    const { account, act, add } = club();
    const id = add(STAR);
    act(() => {
      give(account, [equipmentReward(3001), numberReward(4009)]);
      // Must come before the number is put on, which needs level 20.
      levelUp(account, id, 20);
      wearPiece(account, id, 1);
      wearNumber(account, id, 4009);
      // Only in the cup: a place in the main line-up would make `consume` refuse him.
      move(account, CUP, `${id}|9|4`);
    });
    act(() => consume(account, [id]));
    expect([piecesOf(account)[0].pmId, findNumber(account, 4009)?.pmId]).toEqual([0, 0]);
    // With the spent card gone, the cup has the same cards as the main line-up again.
    expect(lineupOf(account, CUP).ids).toEqual(lineupOf(account).ids);
  });

  it('levels up to the cap for what it shows, and breaks it with material', () => {
    const { account, act, strength } = club();
    // Both are read before anything changes: the price shown here is checked against what
    // levelling really takes.
    const [before, info] = [strength(), levelInfo(account, cardOf(account, FORWARD))];
    // Three things can stop a break, and the test meets them in turn: a level below the cap,
    // missing material and, at the second break, the level of the club.
    expect(() => act(() => breakCard(account, FORWARD))).toThrow('等级不足');
    expect(() => act(() => levelUp(account, FORWARD, info.targetUpLv + 1))).toThrow('等级上限');
    act(() => levelUp(account, FORWARD, info.targetUpLv));
    expect(playerOf(account).memberExp).toBe(1_000_000 - info.upLvCost[0].num);
    expect(strength()).toBeGreaterThan(before);
    expect(() => act(() => breakCard(account, FORWARD))).toThrow('训练球鞋不足');
    act(() => give(account, [itemReward('item_boots', 99)]));
    act(() => breakCard(account, FORWARD));
    act(() => levelUp(account, FORWARD, 30));
    expect(() => act(() => breakCard(account, FORWARD))).toThrow('联赛等级不足');
  });
});

describe('line-ups', () => {
  // In turn: a slot that the formation lacks, no move at all, an unknown card, and a second card
  // of a player who already stands elsewhere.
  it.each([
    ['12|8|4', '该位置无法上阵'],
    ['', '该位置无法上阵'],
    ['99|9|4', '找不到该球员'],
    ['12|9|3', '同名球员'],
  ])('refuse the move "%s"', (moves, message) => {
    const { account, act, add } = club();
    // Gets id 12, which the moves name. He is the same player as the forward.
    add(1010);
    expect(() => act(() => move(account, MAIN, moves))).toThrow(message);
  });

  it('swap two players, who are weaker out of their lines, until the best are put in', () => {
    const { account, act, add, strength } = club();
    const before = strength();
    expect(canImprove(account)).toBe(false);
    // Both halves of the swap go in one call, separated by a comma.
    act(() => move(account, MAIN, `${FORWARD}|9|0,1|9|4`));
    expect(lineupOf(account).ids).toEqual([FORWARD, 2, 3, 4, 5, 6, 7, 8, 9, 10, 1]);
    // Out of his line a player shows only 0.6 of his attributes.
    expect(strength()).toBeLessThan(before);
    const star = add(STAR);
    act(() => fillBest(account));
    expectPlayable(ownTeam(account));
    expect(lineupOf(account).ids.at(-1)).toBe(star);
  });

  it('of competitions follow the main one until they are changed', () => {
    const { account, act, add } = club();
    const star = add(STAR);
    // Written through a kind of line-up that shares the main one; the cup then shows the star
    // without having been touched.
    act(() => move(account, { type: 1, args: 305 }, `${star}|9|4`));
    expect(lineupOf(account, CUP).ids).toContain(star);
    expect(() => act(() => changeFormation(account, CUP, 3))).toThrow('尚未解锁');
    act(() => changeFormation(account, CUP, 2));
    // From its first change on, the cup has a formation of its own and the main line-up keeps 1.
    expect([lineupOf(account).formationId, lineupOf(account, CUP).formationId]).toEqual([1, 2]);
  });

  it('show the opponent of their kind, and substitutes who could come in', () => {
    const { account, act, add } = club();
    // A kind that exists for this test alone, with the stage named by `args` as its opponent.
    defineLineupKind(99, (_account, args) => ({ opponent: stageTeam(Number(args)) }));
    const { attTeam, defTeam } = act(() => openLineup(account, { type: 99, args: 905 }));
    expect(editedLineup(account)).toEqual({ type: 99, args: 905 });
    expect(attTeam.members.at(-1)).toMatchObject({ memberId: 1010, line: 4, x: 9, canUpLv: true, rightLine: true });
    expect(attTeam.formationEffect.split(';')[3]).toBe('3,9,14');
    expect(attTeam.controlRate).toBeLessThan(0.4);
    // The two rates are shares of one whole, and the stronger stage has the larger.
    expect(attTeam.controlRate + defTeam.controlRate).toBeCloseTo(1);
    add(STAR);
    add(1010);
    const offered = (line: number) => substitutesFor(account, MAIN, { line, x: 9 }).map(({ id }) => id);
    expect([offered(4), offered(3)]).toEqual([[STAR, 1010], [STAR]]);
  });
});

describe('what cards wear', () => {
  it('counts as a suit when it is whole, and for the number from two pieces on', () => {
    const { account, act } = club();
    // The pieces get ids 1 to 4 in this order. The first three are one suit, but only two bear the
    // number 9.
    act(() =>
      give(account, [
        equipmentReward(3051, 9),
        equipmentReward(3052, 9),
        equipmentReward(3053, 7),
        equipmentReward(3021),
        numberReward(4009),
      ]),
    );
    expect(() => act(() => wearPiece(account, FORWARD, 1))).toThrow('10级');
    act(() => levelUp(account, FORWARD, 20));
    expect(() => act(() => wearPiece(account, FORWARD, 4))).toThrow('位置不适合');
    const card = () => cardOf(account, FORWARD);
    const fromEquipment = () => breakdownOf(account, card()).attrEquip.pass;
    act(() => [1, 2].map(id => wearPiece(account, FORWARD, id)));
    // Two pieces with the same number do nothing until the card wears that number itself.
    expect(fromEquipment()).toBe(0);
    act(() => wearNumber(account, FORWARD, 4009));
    const withNumber = fromEquipment();
    // Completes the suit in spite of its 7, so the suit's gain comes on top of the number's.
    act(() => wearPiece(account, FORWARD, 3));
    expect(withNumber).toBeGreaterThan(0);
    expect(fromEquipment()).toBeGreaterThan(withNumber);
    // The third piece counts for the suit but not for the number.
    expect(outfitOf(account, card()).equipInfo).toMatchObject([1, 1, 0].map(numState => ({ numState, suitState: 1 })));
    expect(ownTeam(account).members.at(-1)).toMatchObject({ suit: { suitId: 6, lv: 1 }, numberSkill: { number: 9 } });
    expect(() => act(() => consumePieces(account, [1]))).toThrow('穿戴中');
  });

  it('turns a second number into pieces for its stars', () => {
    const { account, act } = club();
    const given = act(() => give(account, [numberReward(4009), numberReward(4009)]));
    // The first is kept as a number; the second finds it owned and becomes the 20 pieces that
    // making one costs.
    expect(given).toMatchObject([{ dropType: 16 }, { dropType: 17, num: 20 }]);
    act(() => improveNumber(account, 4009));
    expect(findNumber(account, 4009)?.star).toBe(1);
    // The first star took 10 of the 20 pieces; the second costs 20, and only 10 are left.
    expect(() => act(() => improveNumber(account, 4009))).toThrow('碎片不足');
  });
});

it('seats coaches in open slots, where they strengthen every player', () => {
  const { account, act } = club();
  act(() => give(account, [coachReward(2004), coachReward(2004)]));
  // The position in the list is the slot and the value is the coach's id, with 0 for an empty one.
  expect(() => act(() => setCoachGroup(account, [1, 0, 0]))).toThrow('尚未解锁');
  act(() => Object.assign(playerOf(account), { playerLv: 50 }));
  expect(() => act(() => setCoachGroup(account, [1, 2, 0]))).toThrow('同名教练');
  const before = attrsOf(account, cardOf(account, 1)).hp;
  act(() => setCoachGroup(account, [0, 1, 0]));
  expect(coachGroup(account).attrs.hp).toBeGreaterThan(0);
  // The group's attributes are percentages: with 5, a player's 1000 would become 1050.
  expect(attrsOf(account, cardOf(account, 1)).hp).toBe(Math.round(before * (1 + coachGroup(account).attrs.hp / 100)));
  // Coach 2 is free, but coach 1 has a seat, and that is enough to refuse the whole list.
  expect(() => act(() => consumeCoaches(account, [2, 1], coachOf(account, 2)))).toThrow('教练组中');
});

it('shows real squads to clients, and gives by the console', async () => {
  const player = await TestPlayer.enter(testServer(), 'veteran');
  // Answers 1 for a command that was carried out and 0 for one that was refused.
  const gm = (cmd: string, param: string) => player.request('gm@gmcommand', { cmd, param }).state;
  const copies = () =>
    player.ask('player@getTeamInfo').memberList.filter((card: { memberId: number }) => card.memberId === 1001);
  // The refused ones are an unknown player, a piece with the number 0, and a level below the 60
  // that a veteran already has.
  expect([
    gm('player', '1001 3'),
    gm('player', '7'),
    gm('equip', '3051 0'),
    gm('coach', '2004'),
    gm('level', '59'),
  ]).toEqual([1, 0, 0, 1, 0]);
  expect(copies()).toMatchObject([{ overlapNum: 3 }]);
  // Looks at the player's own club and at a bot's, which must both answer with a full team in the
  // same form.
  for (const friendId of [player.ask('player@getTeamInfo').playerId, bots[7].playerId]) {
    const { memberList } = player.ask('player@getRemotePlayerInfo', { friendId }).data;
    expect(memberList).toHaveLength(11);
    expect(memberList[0].skillUnlockLv.split(',')).toHaveLength(memberList[0].skillInfo.length);
  }
});
