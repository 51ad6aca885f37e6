import { beforeAll, expect, it } from 'vitest';
import type { Sight } from '../../../server/world/match';
import { findSight } from '../../../server/world/match/staging';
import '../../../src/match';
import { flowClasses } from '../../../src/match/flows/registry';
import { buffClasses, coachSkillClasses, skillClasses } from '../../../src/match/skills/registry';
import { playGame } from '../harness/playGame';
import { FORMS, playSeeded } from '../harness/seededMatch';
import { kickOff, playToEnd, serversScore } from '../harness/wholeMatch';

const game = playGame();

beforeAll(() => game.enter(), 60_000);

/** Each form is played so often before the rest is left to staged matches. */
const TIMES = 4;

/** What shows a class whose key names no skill, or takes more than that skill. */
const SCENES: Record<string, Sight[]> = {
  'play:Wulong': ['LDJDS', 'ownGoal'],
  'play:KSFJ': ['TXFC', '8'],
  'play:QDBS': ['15'],
  'play:YuanShe': ['GWZY'],
  'play:JWQ': ['12'],
  'play:JS': ['JS'],
  'play:XJZJ': ['XJZJ'],
  'play:SPQFJ': ['V_SPQFJ'],
  'play:BWCSCounter': ['BWCS'],
  'play:XJTTFJCounter': ['XJSHDD'],
  'play:Dianqiu': ['penalty'],
  'play:DianqiuDazhan': ['shootout'],
  'play:Renyiqiu': ['freeKick'],
  'play:Line3Intercept': ['midfieldInterception'],
  'play:Line4Intercept': ['forwardInterception'],
  'play:Line4GaokongHorizontalPass': ['HXHJC'],
  'link:FJLX_Counter': ['FJLX'],
  'skill:LSSHS_FJMS': ['LSSHS', 'SKIN_FJMS'],
  'buff:xuanyun': ['MZZ'],
  'buff:2': ['V_JGTF'],
  'buff:3': ['DLJGT', 'goal'],
  'buff:4': ['CHGR'],
  'buff:jijia': ['JJXT'],
  'buff:shihua': ['XJSHDD'],
  'buff:shoushang': ['BLPQ', 'lostDuel'],
  'buff:forbidSkill': ['PHSY'],
  'buff:frzs': ['FRZS'],
};

/** The classes that have yet to run, each with a key under which it is registered. */
function watchClasses(): Map<unknown, string> {
  const waiting = new Map<unknown, string>();
  const watch = (prefix: string, classes: Map<unknown, { prototype: object }>, ...methods: string[]) => {
    for (const [key, type] of classes) {
      if (waiting.has(type)) continue;
      waiting.set(type, `${prefix}${key}`);
      const prototype = type.prototype as Record<string, (...args: unknown[]) => unknown>;
      for (const name of methods) {
        const original = prototype[name];
        prototype[name] = function (this: object, ...args) {
          waiting.delete(this.constructor);
          return original.apply(this, args);
        };
      }
    }
  };
  watch('', flowClasses, 'play');
  watch('', skillClasses, 'excute', 'passShoot');
  watch('coach:', coachSkillClasses, 'excute');
  watch('buff:', buffClasses, 'init');
  return waiting;
}

it("plays matches of every form until every flow, skill and buff has run, each to the server's score", async () => {
  const waiting = watchClasses();
  for (let seed = 0; seed < TIMES * FORMS.length; seed++) {
    const { counted, settled } = await playSeeded(game, seed);
    expect(counted, `seed ${seed}`).toEqual(settled);
  }
  for (const key of waiting.values()) {
    const sight = findSight(key.split(':')[1]);
    const show = SCENES[key] ?? (sight && [sight]);
    if (!show) continue;
    kickOff(game, { show });
    expect(await playToEnd(game), key).toEqual(serversScore(game));
  }
  expect([...waiting.values()]).toEqual([]);
}, 300_000);
