import { expect, it } from 'vitest';
import { setPlatform } from './current';
import { download } from './download';
import { httpResponse } from './FetchClient';
import { HeadlessPlatform } from './HeadlessPlatform';
import { VirtualClock } from './VirtualClock';

it.each([
  ['a file that was lost twice', [0, 0, 200], 200],
  ['no file that is missing', [404, 200], 404],
  ['no file for ever', [0, 0, 0, 0, 0, 0, 200], 0],
])('asks again for %s', async (_which, answers, status) => {
  const clock = new VirtualClock();
  const send = async () => httpResponse(answers.shift()!, new Uint8Array());
  setPlatform(new HeadlessPlatform({ clock, http: { send } }));
  let answer: number | undefined;
  void download('/file').then(last => {
    answer = last.status;
  });
  const later = () => {
    clock.advance(1000);
    return answer;
  };
  await expect.poll(later, { interval: 1 }).toBe(status);
});
