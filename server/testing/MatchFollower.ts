import type { Frame } from '../../src/model/records/match/Frame';
import type { MatchPush } from '../../src/model/records/match/MatchRecord';
import type { TestPlayer } from './TestPlayer';

/** Asks for a match's frames as a client does, with its way of counting them. */
export class MatchFollower {
  frameNum = 0;

  constructor(
    readonly player: TestPlayer,
    private readonly server: 'match' | 'rtmatch' = 'match',
  ) {}

  /** What has been pushed since the last look. */
  pushes(): MatchPush[] {
    return this.player.pushed('push@match');
  }

  startRound(): Frame | undefined {
    this.player.ask(`${this.server}@startRound`, { round: 1, frameNum: ++this.frameNum });
    return this.pushes()[0]?.event;
  }

  update(): Frame | undefined {
    this.player.ask(`${this.server}@doUpdate`, { arg: '', frameNum: ++this.frameNum });
    return this.pushes()[0]?.event;
  }

  /** Nothing while the other side has yet to choose. */
  choose(arg: number): Frame | undefined {
    this.frameNum += 2;
    this.player.ask(`${this.server}@doUpdate`, { arg, frameNum: this.frameNum });
    return this.pushes()[0]?.event;
  }
}
