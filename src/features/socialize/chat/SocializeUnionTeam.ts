import type { Prefab } from '../../../engine/prefab/Prefab';
import { Events } from '../../../names/Events';
import { ChatType } from '../../../names/society/chat';
import { OpenChannelPage } from './OpenChannelPage';

/** The chat of the player's club. */
export class SocializeUnionTeam extends OpenChannelPage {
  protected readonly channel = {
    type: ChatType.unionTeam,
    event: Events.Event_SocialGetNewUnionTeamMsg,
    list: 'input/list_view',
  };

  protected override onOpen(): void {
    this.host.social.refreshClubChat();
  }

  protected override build(template: Prefab): void {
    super.build(template);
    // It shares its layout with the world channel, and paths must tell the two apart.
    this.node.name = 'prefab_socialize_unionteam_dialog';
  }
}
