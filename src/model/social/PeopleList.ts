import type { SocialPlayer } from './SocialPlayer';

/** People by id, be it a text or a number, in the order in which they came. */
export class PeopleList {
  readonly map = new Map<string, SocialPlayer>();
  readonly list: SocialPlayer[] = [];

  add(player: SocialPlayer): SocialPlayer {
    this.map.set(player.playerId, player);
    this.list.push(player);
    return player;
  }

  get(playerId: string): SocialPlayer | undefined {
    return this.map.get(String(playerId));
  }

  indexOf(playerId: string): number | undefined {
    const player = this.get(playerId);
    return player && this.list.indexOf(player);
  }

  hasNewMessage(): boolean {
    return this.list.some(player => player.hasNewMessage);
  }
}
