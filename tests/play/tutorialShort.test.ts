import { expect, it } from 'vitest';
import { readyAccount } from '../../server/world/readyAccounts';
import { runCommand } from '../../server/world/commands';
import { mainGuide } from '../../src/model/guides';
import { User } from '../../src/model/User';
import { Newcomer } from './harness/Newcomer';
import { playGame } from './harness/playGame';
import { GuideManager } from '../../src/guide/main/GuideManager';
import { town } from './harness/town';
import { appendFileSync, writeFileSync } from 'node:fs';

const game = playGame();

it('leads a new player from the overgrown ground to the second stage', async () => {
  writeFileSync('/tmp/tut-trace1.txt', '');
  (GuideManager.Instance as any).log = function (w: string) { if (w[0] === '设') appendFileSync('/tmp/tut-trace1.txt', `${this.bigStep} ${this.smallStepIndex} ${this.smallStepData.record.name} task=${User.Instance.getMainTaskId()} lv=${User.Instance.playerLv} gold=${User.Instance.gold} ${JSON.stringify(town()?.user?.node.position)}\n`); };
  const { world } = game.server; world.run(() => runCommand('tutorial', readyAccount(world, 'new')!, world, 'short'));
  await game.enter('new');
  try { await new Newcomer(game, '晨光联队').follow(() => mainGuide.guideEnd()); } finally { appendFileSync('/tmp/tut-trace1.txt', JSON.stringify([town()?.user?.node.position, ])); }
  expect(User.Instance.playerName).toBe('晨光联队');
}, 300_000);
