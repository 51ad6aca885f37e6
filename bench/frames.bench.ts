import { fillArguments } from '../src/net/frame/argumentText';
import { ByteBuf } from '../src/net/frame/ByteBuf';
import { decodeReply, encodeReply } from '../src/net/frame/replyFrame';
import { encodeRequest } from '../src/net/frame/requestFrame';

const ROUNDS = 200;
const EXCHANGES = 400;
const decoder = new TextDecoder();

const player = (id: number) => ({ id, name: `球员${id}`, quality: id % 6, star: 3, level: 41, power: 1234.5 * id });
const replyOf = (count: number) => ({ state: 1, data: { list: Array.from({ length: count }, (_, id) => player(id)) } });

/** Bodies as a session brings them: many short answers, some pages of a list, now and then a whole squad. */
const bodies = Array.from({ length: EXCHANGES }, (_, index) =>
  new TextEncoder().encode(JSON.stringify(replyOf(index % 50 === 0 ? 200 : index % 5 === 0 ? 20 : 2))),
);
const frames = bodies.map((body, index) => encodeReply(index + 1, 'formation@getInfo', body));

function parseOnly(): number {
  let sum = 0;
  for (const body of bodies) sum += JSON.parse(decoder.decode(body)).state;
  return sum;
}

function exchange(): number {
  let sum = 0;
  for (const [index, frame] of frames.entries()) {
    const args = fillArguments('id={}&name={}', [index, '球员']);
    encodeRequest(1001, 1, index + 1, 'formation@getInfo', args);
    const buffer = new ByteBuf(frame);
    sum += JSON.parse(decoder.decode(decodeReply(buffer, buffer.getInt32()).body)).state;
  }
  return sum;
}

function timeOf(work: () => number): number {
  const start = performance.now();
  if (work() !== EXCHANGES) throw new Error('a reply was read wrongly');
  return performance.now() - start;
}

/** A request and its reply, frames and all, against reading the reply's text alone. The best round of each counts. */
export async function run(): Promise<{ name: string; ratio: number; limit: number }[]> {
  const best = { plain: Number.POSITIVE_INFINITY, framed: Number.POSITIVE_INFINITY };
  for (let round = 0; round < ROUNDS; round++) {
    best.plain = Math.min(best.plain, timeOf(parseOnly));
    best.framed = Math.min(best.framed, timeOf(exchange));
  }
  return [{ name: 'frames coded and read, against JSON and text alone', ratio: best.framed / best.plain, limit: 1.5 }];
}
