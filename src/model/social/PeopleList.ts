import type { SocialPlayer } from './SocialPlayer';

/** People by id, in the order in which they came. */
export class PeopleList {
  readonly map = new Map<string, SocialPlayer>();
  readonly list: SocialPlayer[] = [];

  add(player: SocialPlayer): SocialPlayer {
    this.map.set(player.playerId, player);
    this.list.push(player);
    return player;
  }

  get(playerId: string): SocialPlayer | undefined {
    return this.map.get(playerId);
  }

  indexOf(playerId: string): number | undefined {
    const index = this.list.findIndex(player => player.playerId === playerId);
    return index < 0 ? undefined : index;
  }

  hasNewMessage(): boolean {
    return this.list.some(player => player.hasNewMessage);
  }
}
