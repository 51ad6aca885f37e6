import { expect, it } from 'vitest';
import { BranchGuideManager } from '../../../src/guide/branch/BranchGuideManager';
import { branchGuide, mainGuide } from '../../../src/model/guides';
import { User } from '../../../src/model/User';
import { REPLACE_STEP } from '../../../src/names/guide/branchGuideIds';
import { pageHook } from '../../../src/start/pageHook';
import { shown } from '../harness/findNode';
import { Apprentice } from '../harness/followers/Apprentice';
import { MET_ELSEWHERE } from '../harness/followers/branchCases';
import { noteTrouble } from '../harness/followers/followBranch';
import { Newcomer } from '../harness/followers/Newcomer';
import { playGame } from '../harness/playGame';

const game = playGame();
const LAST_TRAINING_TASK = 4014;
const LAST_GUIDED_TASK = 4020;

it('leads a new club from its first stage to its first post, by guides and main tasks alone', {
  timeout: 300_000,
}, async () => {
  const trouble = noteTrouble();
  await game.enter('kim');
  await new Newcomer(game, '晨光').follow(mainGuide.guideEnd);
  const apprentice = new Apprentice(game);
  const engine = BranchGuideManager.Instance;
  await apprentice.follow(() => engine.isCurrGuideSmallStepEqual(REPLACE_STEP) && engine.widgets?.light.target1);
  // Elsewhere the badge of the player who is to be replaced opens his card, which would cover the rest of the lesson.
  game.finger.tap(engine.widgets!.light.target1!.find('upgrade')!);
  await game.advance(1);
  expect(shown('prefab_commonRoleDetail')).toBeUndefined();
  await apprentice.follow(() => User.Instance.getMainTaskId() > LAST_TRAINING_TASK);
  // From here on a player trains his team without being told.
  pageHook.gm('球员满级满星');
  await apprentice.follow(() => User.Instance.getMainTaskId() > LAST_GUIDED_TASK && !branchGuide.isGuiding());
  expect(trouble).toEqual([]);
  expect(User.Instance.branchGuide).toEqual(expect.arrayContaining(MET_ELSEWHERE.firstStages));
});
