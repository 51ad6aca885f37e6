import { setLabel } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import type { ChatPartner } from '../../../model/records/society/FriendEntry';
import type { SocialPlayer } from '../../../model/social/SocialPlayer';
import { showAge } from '../chat/messageRow';
import { PeoplePage } from './PeoplePage';

/** People who are no friends, and with whom the player has talked. */
export class SocializeUnfriend extends PeoplePage {
  protected readonly prefabs = [
    'prefab_socialize_unfriend',
    'prefab_socialize_unfriend_node',
    'prefab_socialize_dialog_node',
  ];

  protected get people(): readonly SocialPlayer[] {
    return this.host.social.strangerList;
  }

  protected recordOf(player: ChatPartner): SocialPlayer {
    return this.host.social.getStrangar(player);
  }

  protected fillRow(row: Node, { msgs }: SocialPlayer): void {
    const last = msgs.at(-1);
    if (last) showAge(this.host, row.find('label_time'), last);
    else setLabel(row.find('label_time'), '');
  }
}
