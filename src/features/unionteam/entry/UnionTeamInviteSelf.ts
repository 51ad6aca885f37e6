import { RecordList } from '../../../common/screen/RecordList';
import { seenFirst } from '../../../common/screen/secondTap';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setRichText } from '../../../core/view/widgets';
import { escapeText } from '../../../engine/draw/richtext/escapeText';
import type { Node } from '../../../engine/scene/Node';
import { User } from '../../../model/User';
import { Actions, Network } from '../../../net/Network';
import { showFlag } from '../parts';
import type { ClubInvitation } from '../records';
import type { ClubEntry } from './UnionTeamCtrl';

/** The invitations that clubs have sent the player. */
export class UnionTeamInviteSelf {
  private readonly list: RecordList<ClubInvitation>;

  constructor(
    private readonly view: ClubEntry,
    private readonly node: Node,
  ) {
    this.list = new RecordList(view, `${node.name}/window/table`, 'node/prefab_inviteLineNode', (row, invitation) =>
      this.updateCard(row, invitation),
    );
    for (const path of ['mask', 'window/btn_close']) view.onClickNode(node.find(path), () => this.handleClose());
  }

  showNode(): void {
    User.Instance.removeTipsMap('clubInvite');
    this.node.active = true;
    this.updateInfo();
  }

  private handleClose(): void {
    this.node.active = false;
  }

  private updateInfo(): void {
    Network.Instance.send(
      Actions.ClubGetInviteList,
      // The next invitation moves to where the last one was.
      this.view.whileOpen(seenFirst(({ data }) => this.list.show(data.inviteList))),
    );
  }

  private updateCard(row: Node, invitation: ClubInvitation): void {
    const { id, invitePlayer, memberNum, memberMaxNum, name, lv, battlePoint, pic } = invitation;
    const { view } = this;
    setRichText(row.find('inviter'), getText('text01594', escapeText(invitePlayer.playerName)));
    setLabel(row.find('members'), getText('text01118', memberNum, memberMaxNum));
    setLabel(row.find('name'), getText('text00324', name, lv));
    setLabel(row.find('power'), getText('text00290', battlePoint));
    showFlag(row.find('flag'), pic);
    view.onClickNode(row.find('btnAgree'), () => Network.Instance.send(Actions.ClubAcceptInvite, view.ctrl.enter, id));
    view.onClickNode(row.find('btnRefuse'), () =>
      Network.Instance.send(Actions.ClubRefuseInvite, () => this.updateInfo(), id),
    );
  }
}
