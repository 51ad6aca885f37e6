import { describe, expect, it, onTestFinished } from 'vitest';
import { itemReward } from '../../../content/catalogue/rewards';
import { playerOf } from '../../../server/world/player';
import { countHeld } from '../../../server/world/rewards';
import { cardsOf } from '../../../server/world/squad/roster';
import { guideData, tutorialOf } from '../../../server/world/tutorial/progress';
import { guideWidgets } from '../../../src/common/guide/guideWidgets';
import { gcore } from '../../../src/core/gcore';
import { GuideManager } from '../../../src/guide/main/GuideManager';
import { branchGuide, mainGuide } from '../../../src/model/guides';
import { User } from '../../../src/model/User';
import { GameModule } from '../../../src/names/GameModule';
import { GuideBattle } from '../../../src/names/match/battle';
import { pageHook } from '../../../src/start/pageHook';
import { shows } from '../harness/findNode';
import { Apprentice } from '../harness/followers/Apprentice';
import { MET_ELSEWHERE } from '../harness/followers/branchCases';
import { noteTrouble } from '../harness/followers/followBranch';
import { Newcomer } from '../harness/followers/Newcomer';
import { Reader } from '../harness/followers/Reader';
import { runningMatch } from '../harness/match';
import { playGame } from '../harness/playGame';
import { placesOfTown, town } from '../harness/town';
import { answerYes, BESIDE } from '../harness/windows';
import { Persister, troubleRequests } from './troubleRequests';

const game = playGame();
const LONG = 180_000;

async function begin(name: string, isShort: boolean): Promise<Newcomer> {
  await game.enterAgain(name);
  if (isShort) {
    pageHook.gm('tutorial short');
    await game.advance(0.5);
    await game.enterAgain(name);
  }
  return new Newcomer(game, `晨光${name}`);
}

/** What the tutorial has given, as far as chance has no part in it. */
function gains(name: string) {
  const user = User.Instance;
  const account = game.server.world.accountNamed(name)!;
  const cards = cardsOf(account).reduce((sum, card) => sum + card.copies, 0);
  return {
    cards,
    tickets: countHeld(account, itemReward('icon_draw', 0)),
    stage: playerOf(account).armyId,
    name: user.playerName.replace(name, ''),
  };
}

it('brings a player who reads every line to the first match well within three minutes', { timeout: LONG }, async () => {
  const { clock } = game.server.world;
  const start = clock.now();
  await game.enterAgain('eve');
  await new Reader(game, '晨光').follow(runningMatch);
  expect((clock.now() - start) / 1000).toBeLessThan(165);

  // The first shot is saved, and the coach says that only a stronger one goes in.
  const figure = (path: string) => Number(/\d+/.exec(game.textOf(`prefab_battle_qte/${path}`) ?? '')?.[0]);
  await game.waitFor(() => figure('keepInfo/label_hp'));
  await game.advance(1);
  expect(figure('attackInfo/dam') + figure('right')).toBeLessThan(figure('keepInfo/label_hp'));
  pageHook.closeAll();
  await game.waitFor(() => !runningMatch());
});

it('names the ways to a reward, but leads nobody off the tutorial by them', { timeout: LONG }, async () => {
  const newcomer = await begin('hal', true);
  await newcomer.follow(() => shows('DropReward'));
  await game.tap('DropReward/prefab_drop_common/window/sprite_bg/ScrollView/view/content/prefab_common');
  await game.tap('prefab_itemDetail/window/taskGroup/view/content/line1/btn_goto');
  await game.waitFor('Toast');
  expect(shows('prefab_itemDetail')).toBe(true);
});

it('leaves a player the last match before his gift when the connection breaks at his login', async () => {
  await begin('ada', true);
  const account = game.server.world.accountNamed('ada')!;
  game.server.world.run(() => {
    tutorialOf(account).passed = GuideBattle.countrySide;
    guideData(account).text = 'Guide_Step11||';
  });
  const trouble = troubleRequests(game, () => (trouble.asked.size > 0 ? undefined : 'login'));
  await game.enterAgain('ada');
  trouble.end();
  expect([...trouble.asked]).toEqual(['login player@getPlayerInfo']);
  expect(User.Instance.armyId).toBe(GuideBattle.guestFight);
});

it('goes on after a match for a player who had opened its stage before the mask came', { timeout: LONG }, async () => {
  const newcomer = await begin('ivy', true);
  await newcomer.follow(() => GuideManager.Instance.smallStepData?.light);
  await gcore.uiMgr.openUI('prefab_missionDetail', GameModule.Mission, null, 0, 100_001, 1);
  await newcomer.follow(() => mainGuide.currGuideEqual('Guide_Step3'));
});

it('opens what a newcomer presses by himself after he has skipped the pointing at it', { timeout: LONG }, async () => {
  const newcomer = await begin('kim', true);
  for (const button of ['prefab_mission/btn_drop', 'prefab_topnav/btn_qiuyuan', 'prefab_topnav/btn_kuaidi']) {
    await newcomer.follow(() => button.endsWith(`/${guideWidgets.light.target1?.name}`));
    while (!shows('prefab_tip_window')) {
      game.finger.tap(BESIDE);
      await game.advance(1);
    }
    await answerYes(game);
    await game.tap(button);
  }
  await newcomer.follow(() => mainGuide.currGuideEqual('Guide_Step10'));
});

describe.each([
  { kind: 'in the town', isShort: false, names: ['ann', 'bob', 'fay'], end: { cards: 11, tickets: 10, stage: 102 } },
  { kind: 'of matches', isShort: true, names: ['cai', 'dee', 'gus'], end: { cards: 22, tickets: 0, stage: 101 } },
])('the tutorial $kind', ({ isShort, names: [steady, restless, unlucky], end }) => {
  it('leads a player who only follows it to its end, and leaves him a game that goes on', {
    timeout: LONG,
  }, async () => {
    const newcomer = await begin(steady, isShort);
    await newcomer.follow(mainGuide.guideEnd);
    expect(gains(steady)).toEqual({ ...end, name: '晨光' });

    // The one has started a last match; the other has yet to show its town.
    if (!isShort) return newcomer.follow(() => User.Instance.armyId > end.stage);
    // Neither a new login nor a button leads there too soon; the guides of the gift and of the town do.
    await game.enterAgain(steady);
    await game.waitFor('prefab_mission/btn_drop');
    expect([town(), shows('prefab_mission/btn_back')]).toEqual([undefined, false]);
    const trouble = noteTrouble();
    const isAtHome = () =>
      MET_ELSEWHERE.shorterTutorial.every(User.Instance.hasBranchGuide) && !branchGuide.isGuiding();
    const apprentice = new Apprentice(game);
    await apprentice.follow(town);
    // He is quicker than the town's first guide, which brings him back for its scene.
    await game.waitFor(pageHook.isTownSeen);
    // Where a new day has just begun, it greets him with an offer.
    gcore.uiMgr.closeAllDialog();
    await game.tap('prefab_topnav/btn_qiuyuan');
    await game.waitFor('prefab_role');
    await game.waitFor(() => town().stepGuide);
    expect(shows('prefab_role')).toBe(false);
    await apprentice.follow(isAtHome);
    expect(trouble).toEqual([]);
    await game.waitFor(() => placesOfTown().length);
  });

  it('goes on wherever he leaves it, and gives nothing twice', { timeout: LONG }, async () => {
    const newcomer = await begin(restless, isShort);
    const left = new Set<unknown>();
    let isNewStep = false;
    const isAtNewStep = () => {
      const step = GuideManager.Instance.smallStepData?.record;
      const key = `${User.Instance.guide} ${step?.name} ${JSON.stringify(step?.actionArg)}`;
      isNewStep ||= !left.has(key);
      left.add(key);
      return isNewStep || mainGuide.guideEnd();
    };
    while (!mainGuide.guideEnd()) {
      isNewStep = false;
      await newcomer.follow(isAtNewStep);
      await game.advance(0.2);
      await game.enterAgain(restless);
    }
    expect(left.size).toBeGreaterThan(50);
    expect(gains(restless)).toEqual({ ...end, name: '晨光' });
  });

  it('goes on after lost answers in every big step, and gives nothing twice', {
    timeout: LONG,
  }, async () => {
    let isUnderWay = false;
    const trouble = troubleRequests(game, () =>
      isUnderWay && !mainGuide.guideEnd() ? User.Instance.guide : undefined,
    );
    onTestFinished(trouble.end);
    await begin(unlucky, isShort);
    isUnderWay = true;
    await new Persister(game, `晨光${unlucky}`).follow(mainGuide.guideEnd);
    await game.advance(10);
    expect(trouble.asked.size).toBeGreaterThan(80);
    expect(gains(unlucky)).toEqual({ ...end, name: '晨光' });
    expect(guideData(game.server.world.accountNamed(unlucky)!).text).toMatch(/^Finish/);
  });
});
