import { FuncId } from '../../../../src/names/FuncId';
import { LaolunsiStep } from '../../../../src/names/society/plazaScenes';
import type { Account } from '../../../world/Account';
import { isFunctionOpen } from '../../../world/functions';
import { defineSlice } from '../../../world/Owner';
import { MINUTE } from '../../../world/time/periods';
import type { World } from '../../../world/World';

const SECOND = 1000;
/** A public show begins with each such stretch of the clock. */
const EVERY = 10 * MINUTE;
/** What is left of the wait before a show that a developer has called. */
const SHORT_NOTICE = 8 * SECOND;

/** Seconds of each step, and what is asked of the audience. */
interface Script {
  comming: number;
  praise: number;
  rounds: number;
  boxFlowerNum: number;
}

const PUBLIC: Script = { comming: 120, praise: 25, rounds: 3, boxFlowerNum: 20 };
const GUIDED: Script = { comming: 6, praise: 15, rounds: 1, boxFlowerNum: 1 };

export interface Show {
  start: number;
  script: Script;
}

/** Where a show stands. Rounds count from 1; before and after them it is 0. */
export interface ShowPhase {
  step: LaolunsiStep;
  round: number;
  /** Milliseconds left of the step. */
  cd: number;
}

const called = defineSlice('stageShow', () => ({ start: 0 }));

function stepsOf({ comming, praise, rounds }: Script): [step: LaolunsiStep, round: number, seconds: number][] {
  const round = (number: number): ReturnType<typeof stepsOf> => [
    [LaolunsiStep.preview, number, 6],
    [LaolunsiStep.onstage, number, 6],
    [LaolunsiStep.praise, number, praise],
    [LaolunsiStep.reward, number, 3],
  ];
  return [
    [LaolunsiStep.comming, 0, comming],
    ...Array.from({ length: rounds }, (_, i) => round(i + 1)).flat(),
    [LaolunsiStep.end, 0, 6],
  ];
}

export function phaseOf({ start, script }: Show, now: number): ShowPhase {
  let end = start;
  for (const [step, round, seconds] of stepsOf(script)) {
    end += seconds * SECOND;
    if (now < end) return { step, round, cd: end - now };
  }
  return { step: LaolunsiStep.quit, round: 0, cd: 0 };
}

/** When its first round begins. */
export const curtainOf = ({ start, script }: Show): number => start + script.comming * SECOND;

/** The public show that runs, or else the last one. */
export function publicShow(world: World): Show {
  const now = world.clock.now();
  const extra = { start: called(world.shared).start, script: PUBLIC };
  return phaseOf(extra, now).step === LaolunsiStep.quit ? { start: now - (now % EVERY), script: PUBLIC } : extra;
}

export const guidedShow = (world: World): Show => ({ start: world.clock.now(), script: GUIDED });

export const isShowOn = (world: World): boolean =>
  phaseOf(publicShow(world), world.clock.now()).step < LaolunsiStep.end;

export const minutesToNextShow = (world: World): number => Math.ceil((EVERY - (world.clock.now() % EVERY)) / MINUTE);

/** Lets a show begin in a moment, whatever the clock says. */
export function callShow(world: World): void {
  called(world.shared).start = world.clock.now() - PUBLIC.comming * SECOND + SHORT_NOTICE;
}

/** What an invitation says of its show. */
const InviteFlag = { soon: 1, running: 2 };
/** The start of the last show that each player was asked to. */
const asked = new WeakMap<Account, number>();

/** Once for each show. Afterwards the invitation is taken back: it would lead to a closed door. */
export function inviteToShow(account: Account): void {
  const { world } = account;
  if (!isShowOn(world)) {
    if (asked.delete(account)) world.push(account, 'push@laurensInvite', {});
    return;
  }
  const show = publicShow(world);
  if (asked.get(account) === show.start || !isFunctionOpen(account, FuncId.Laolunsi)) return;
  asked.set(account, show.start);
  const isSoon = phaseOf(show, world.clock.now()).step === LaolunsiStep.comming;
  world.push(account, 'push@laurensInvite', { invite: { flag: isSoon ? InviteFlag.soon : InviteFlag.running } });
}
