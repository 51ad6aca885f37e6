import { onEveryVisit } from '../accounts/visits';
import { defineSlice, type Owner } from '../Owner';
import { type Letter, sendMail } from './mail';

const post = defineSlice('laterMail', () => ({ waiting: [] as { time: number; letter: Letter }[] }));

/** Sends a mail at a time of the world's clock, or with the player's first visit after it. */
export function sendMailAt(to: Owner, time: number, letter: Letter): void {
  post(to).waiting.push({ time, letter });
}

onEveryVisit((account, world) => {
  const box = post(account);
  const due = box.waiting.filter(({ time }) => time <= world.clock.now());
  box.waiting = box.waiting.filter(one => !due.includes(one));
  for (const { letter } of due) sendMail(account, letter);
});
