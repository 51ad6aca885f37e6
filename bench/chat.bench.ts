import { core } from '../src/core/core';
import { gcore } from '../src/core/gcore';
import { director } from '../src/engine/scene/Director';
import { ScrollView } from '../src/engine/widgets/ScrollView';
import { User } from '../src/model/User';
import { Events } from '../src/names/Events';
import { GameModule } from '../src/names/GameModule';
import { ChatType } from '../src/names/society/chat';
import { Game } from '../tests/play/harness/Game';
import { typical } from './page/timing';

const LIST = 'socialize/window/prefab_socialize_world_dialog/input/list_view';
const ROUNDS = 6;
const STEPS = 30;
/** Units a frame. */
const SPEED = 150;

function hear(line: number): void {
  const sender = { from: '邻居', fromId: '1', role: 'sprite_badge_10', lv: 1, vip: 0, fromServerName: '' };
  const msg = `${line}：${'今晚的比赛太精彩了'.repeat(1 + (line % 4))}`;
  core.message.dispatchEvent(Events.Event_Chat, { ...sender, type: ChatType.local, msg, currTime: line });
}

/** Milliseconds of each step with the frame that follows it. */
const timed = (step: (index: number) => void): number[] =>
  Array.from({ length: STEPS }, (_, index) => {
    const start = performance.now();
    step(index);
    director.step(1 / 60);
    return performance.now() - start;
  });

async function chatOf(game: Game, lines: number) {
  User.Instance.social!.getTypeMsgs(ChatType.local).length = 0;
  for (let line = 0; line < lines; line++) hear(line);
  await game.open('socialize', GameModule.Socialize, 'dialog');
  const list = (await game.waitFor(LIST)).get(ScrollView)!;
  await game.advance(0.5);
  const adding = timed(hear);
  await game.advance(0.5);
  const scrolling = timed(() => list.scrollToOffset(0, list.offset.y - SPEED));
  gcore.uiMgr.closeAllDialog();
  return { adding, scrolling };
}

/** A long chat against a short one. */
export async function run() {
  const game = new Game();
  await game.start();
  await game.enter();
  const short: Awaited<ReturnType<typeof chatOf>>[] = [];
  const long: typeof short = [];
  for (let round = 0; round < ROUNDS; round++) {
    short.push(await chatOf(game, 50));
    long.push(await chatOf(game, 1000));
  }
  game.stop();
  const ratio = (what: 'adding' | 'scrolling') =>
    typical(long.slice(1).flatMap(times => times[what])) / typical(short.slice(1).flatMap(times => times[what]));
  return [
    { name: 'a new line in a chat of 1,000, against 50', ratio: ratio('adding'), limit: 1.25 },
    { name: 'scrolling a chat of 1,000 lines, against 50', ratio: ratio('scrolling'), limit: 1.25 },
  ];
}
