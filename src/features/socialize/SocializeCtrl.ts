import { claim } from '../../common/claim/claim';
import { chatButton, FRIENDS, friendButton, openPlayerCard } from '../../common/tips/people';
import { toast } from '../../common/tips/toast';
import type { ChatPartner, FriendMatch, FriendPush } from '../../model/records/society/FriendEntry';
import type { SocialPlayer } from '../../model/social/SocialPlayer';
import { User } from '../../model/User';
import type { ChatType } from '../../names/society/chat';
import { Actions, Network } from '../../net/Network';
import type { SocializeScreen } from './SocializeScreen';

type Done = () => void;
type Somebody = { playerId: string };

/** Every request of the social dialog. Lists of people come as pushes, not as replies. */
export class SocializeCtrl {
  private view!: SocializeScreen;
  /** Each waits for one push, and gives way to a later request. */
  private onFriends?: Done;
  private onRequests?: Done;

  setView(view: SocializeScreen): void {
    this.view = view;
  }

  destroy(): void {
    this.onFriends = this.onRequests = undefined;
  }

  // --- Friends ---

  getFriendData(onList: Done): void {
    this.onFriends = onList;
    Network.Instance.send(Actions.FriendGetList);
  }

  getFriendApplyData(onList: Done): void {
    this.onRequests = onList;
    Network.Instance.send(Actions.FriendGetApplyList, () => this.view.social.getFriendData());
  }

  acceptFriend({ playerId }: Somebody, done: Done): void {
    const accepted = () => {
      this.view.social.getFriendData();
      User.Instance.removeNewFriend(playerId);
      done();
    };
    Network.Instance.send(Actions.FriendAccept, accepted, playerId);
  }

  refuseFriend({ playerId }: Somebody, done: Done): void {
    const refused = () => {
      done();
      User.Instance.removeNewFriend(playerId);
    };
    Network.Instance.send(Actions.FriendRefuse, refused, playerId);
  }

  /** Without applicants, `done` never runs. */
  refuseAll(done: Done): void {
    const applicants = this.view.model.applyData.info;
    for (const applicant of applicants)
      Network.Instance.send(Actions.FriendRefuse, () => applicant === applicants.at(-1) && done(), applicant.playerId);
    User.Instance.removeAllNewFrien();
  }

  /** Asks first. */
  delFriend(player: SocialPlayer, done?: Done): void {
    const deleted = () => {
      this.view.social.getFriendData();
      done?.();
    };
    this.view.openConfirm(player, () => Network.Instance.send(Actions.FriendDelFriend, deleted, player.playerId));
  }

  searchUser(name: string, done?: Done): void {
    Network.Instance.send(Actions.FriendSearch, () => done?.(), name);
  }

  handleFriendData(_event: string, { info, apply, search }: FriendPush): void {
    const { onFriends, onRequests } = this;
    if (info) {
      this.onFriends = undefined;
      onFriends?.();
    }
    if (apply) {
      this.view.model.applyData = { info: apply.info ?? [] };
      this.onRequests = undefined;
      onRequests?.();
    }
    if (search) this.showMatch(search.players?.[0]);
  }

  gotoDetail({ playerId }: Somebody): void {
    Network.Instance.send(
      Actions.GetPlayerDetail,
      this.view.whileOpen(({ data: { relation, data } }) =>
        openPlayerCard(
          playerId,
          this.friendButton(relation, data),
          chatButton(() => this.openSelfDialog(relation, data)),
        ),
      ),
      playerId,
    );
  }

  /** Opens the conversation with a player, on the tab where he belongs. */
  openSelfDialog(relation: number, player: ChatPartner): void {
    if (relation === FRIENDS && this.view.social.getFriend(player.playerId)) this.view.openFriend(true, player);
    else this.view.openUnfriend(true, player);
  }

  // --- Mail ---

  getMailData(done: Done): void {
    Network.Instance.send(
      Actions.MailGetInfo,
      this.view.whileOpen(({ data }) => {
        this.view.model.setMailData(data);
        done();
      }),
    );
  }

  readMail(mailId: number, done: Done): void {
    Network.Instance.send(Actions.MailRead, this.view.whileOpen(done), mailId);
  }

  receiveMail(mailId: number, done: Done): void {
    claim(Actions.MailReceiveItem, [mailId], { refetch: this.view.whileOpen(done) });
  }

  receiveAllMail(done: Done): void {
    claim(Actions.MailReceiveAll, [], { refetch: this.view.whileOpen(done) });
  }

  delMail(mailId: number, done: Done): void {
    Network.Instance.send(Actions.MailDelete, this.view.whileOpen(done), mailId);
  }

  delAllMail(done: Done): void {
    Network.Instance.send(Actions.MailDeleteRead, this.view.whileOpen(done));
  }

  // --- Chat ---

  /** The message shows when the server sends it back. */
  sendMsg(text: string, chatType: ChatType, target: string, done: Done): void {
    Network.Instance.send(Actions.ChatSend, this.view.whileOpen(done), target, text, chatType);
  }

  private friendButton(relation: number, player: ChatPartner) {
    return friendButton(
      relation,
      player,
      this.view.whileOpen(() => this.view.refreshFriend()),
    );
  }

  private showMatch(match?: FriendMatch): void {
    if (!match) return toast('text00955');
    const { info, relation } = match;
    const chat = () => {
      this.openSelfDialog(relation, info);
      this.view.closeSearch();
    };
    openPlayerCard(info.playerId, { ...this.friendButton(relation, info), clickClose: true }, chatButton(chat));
  }
}
