import type { Game } from '../play/harness/Game';

/** What may befall a player's connection. It lasts up to `longest` seconds. */
interface Trouble {
  name: string;
  longest: number;
  begin(game: Game): void;
  end(game: Game): void;
}

/** What the client logs of a request to a server that is away. */
export const UNANSWERED = /^http#error#.*#0#/;

const LAG_MS = 400;
/** Seconds from one trouble to the next, at most. */
const LONGEST_CALM = 90;

const restore = ({ network }: Game) => network.restore();

const TROUBLES: Trouble[] = [
  { name: 'the connection dies without a word', longest: 1, begin: ({ network }) => network.die(), end: () => {} },
  { name: 'the connection is cut', longest: 12, begin: ({ network }) => network.cut(), end: restore },
  { name: 'the server restarts', longest: 12, begin: game => game.restartServer(), end: restore },
  {
    name: 'the connection lags, then breaks',
    longest: 15,
    begin: ({ network }) => {
      network.delay = LAG_MS;
    },
    end: ({ network }) => {
      network.cut();
      network.delay = 0;
      network.restore();
    },
  },
];

/** Brings troubles over a game at random moments of its clock, whatever the player is doing. */
export class Weather {
  /** How many have come. */
  troubles = 0;
  private timer?: number;
  private current?: Trouble;

  constructor(
    private readonly game: Game,
    private readonly tell: (what: string) => void,
  ) {}

  start(): void {
    this.within(LONGEST_CALM, () => {
      const trouble = TROUBLES[Math.floor(this.game.platform.random() * TROUBLES.length)];
      this.current = trouble;
      this.troubles++;
      this.tell(trouble.name);
      trouble.begin(this.game);
      this.within(trouble.longest, () => {
        this.calm();
        this.start();
      });
    });
  }

  /** Ends the trouble that there is, and lets no other come. */
  calm(): void {
    if (this.timer !== undefined) this.game.clock.clearTimeout(this.timer);
    if (this.current) this.tell('the connection is well again');
    this.current?.end(this.game);
    this.current = undefined;
  }

  private within(seconds: number, action: () => void): void {
    this.timer = this.game.clock.setTimeout(action, this.game.platform.random() * seconds * 1000);
  }
}
