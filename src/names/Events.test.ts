import { expect, it } from 'vitest';
import { Events } from './Events';

// Two names of one value wake each other's listeners. One pair does so on purpose.
it('gives each event a value of its own', () => {
  const names = Object.keys(Events) as (keyof typeof Events)[];
  const shared = names.filter(name => names.some(other => other !== name && Events[other] === Events[name]));
  expect(shared.sort()).toEqual(['Event_Guide_Trigger_EnterChallengeEnter', 'Event_Guide_Trigger_EnterLeague']);
});
