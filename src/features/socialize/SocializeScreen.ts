import type { BaseView } from '../../core/view/BaseView';
import type { Node } from '../../engine/scene/Node';
import type { ChatPartner } from '../../model/records/society/FriendEntry';
import type { MailRecord } from '../../model/records/society/MailRecord';
import type { Social } from '../../model/social/Social';
import type { SocialPlayer } from '../../model/social/SocialPlayer';
import type { SocializeModel } from './SocializeModel';

/** What the social dialog does for its controller. */
export interface SocializeScreen extends BaseView {
  readonly model: SocializeModel;
  readonly social: Social;
  openFriend(isChat?: boolean, player?: ChatPartner): void;
  openUnfriend(isChat?: boolean, player?: ChatPartner): void;
  openConfirm(player: SocialPlayer, onConfirm: () => void): void;
  openSearch(): void;
  closeSearch(): void;
  openMailDetail(mail: MailRecord): void;
  /** Fetches the mails and shows them. `fetched` runs in between. */
  refreshMail(fetched?: () => void): void;
  /** Fetches the friends and shows their list. */
  refreshFriend(): void;
  clickClose(): void;
  /** Without a path, the node lies over the whole panel. */
  addChild(path: string | undefined, node: Node): void;
}
