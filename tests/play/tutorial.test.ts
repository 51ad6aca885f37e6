import { expect, it } from 'vitest';
import { mainGuide } from '../../src/model/guides';
import { User } from '../../src/model/User';
import { Newcomer } from './harness/Newcomer';
import { playGame } from './harness/playGame';
import { GuideManager } from '../../src/guide/main/GuideManager';
import { town } from './harness/town';
import { appendFileSync, writeFileSync } from 'node:fs';

const game = playGame();

it('leads a new player from the overgrown ground to the second stage', async () => {
  writeFileSync('/tmp/tut-trace0.txt', '');
  (GuideManager.Instance as any).log = function (w: string) { if (w[0] === '设') appendFileSync('/tmp/tut-trace0.txt', `${this.bigStep} ${this.smallStepIndex} ${this.smallStepData.record.name} task=${User.Instance.getMainTaskId()} lv=${User.Instance.playerLv} gold=${User.Instance.gold} ${JSON.stringify(town()?.user?.node.position)}\n`); };
  await game.enter('new');
  try { await new Newcomer(game, '晨光联队').follow(() => mainGuide.guideEnd()); } finally { appendFileSync('/tmp/tut-trace0.txt', JSON.stringify([town()?.user?.node.position, town().joystick.pause])); }
  expect(User.Instance.playerName).toBe('晨光联队');
}, 300_000);
