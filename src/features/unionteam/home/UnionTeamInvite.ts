import { RecordList } from '../../../common/screen/RecordList';
import { type Tab, TabHost } from '../../../common/screen/TabHost';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { toast } from '../../../common/tips/toast';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setPressable, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import { CandidateType } from '../../../names/society/club';
import { Actions, Network } from '../../../net/Network';
import { showHead } from '../parts';
import type { Candidate } from '../records';
import type { ClubHome } from './UnionClubCtrl';

type Page = keyof typeof CandidateType;

/** Friends and other managers whom an officer may invite. */
export class UnionTeamInvite extends WindowDialog {
  declare args: [home?: ClubHome];
  /** Who was invited since the lists were fetched. */
  private readonly hasInviteMap = new Set<string>();
  private lists!: Record<Page, RecordList<Candidate>>;

  override handleClose(): void {
    this.args[0]?.refresh();
    super.handleClose();
  }

  protected onOpen(): void {
    const list = (page: Page) =>
      new RecordList<Candidate>(this, `window/${page}/table`, 'node/prefab_inviteNode', (row, candidate) =>
        this.updateCard(row, candidate),
      );
    const tab = (page: Page): Tab => ({
      page: `window/${page}`,
      once: true,
      fetch: ready => this.updateInfo(page, candidates => ready(() => this.lists[page].show(candidates))),
      onEnter: () => this.redraw(),
    });
    this.lists = { friends: list('friends'), recommended: list('recommended') };
    this.onClickNode('window/recommended/btnRefresh', this.refresh);
    new TabHost(this, 'window/tabs', { friends: tab('friends'), recommended: tab('recommended') }).select('friends');
  }

  private updateInfo(page: Page, then: (candidates: Candidate[]) => void): void {
    Network.Instance.send(
      Actions.ClubGetRecommendList,
      this.whileOpen(({ data }) => then(data.recommendList)),
      CandidateType[page],
    );
  }

  private refresh(): void {
    this.updateInfo('friends', friends =>
      this.updateInfo('recommended', recommended => {
        this.hasInviteMap.clear();
        this.lists.friends.show(friends);
        this.lists.recommended.showFromStart(recommended);
      }),
    );
  }

  private redraw(): void {
    for (const list of Object.values(this.lists)) list.show(list.records);
  }

  private updateCard(row: Node, candidate: Candidate): void {
    const { playerId, playerName, playerLv, role, battlePoint, onlineState, inviteFlag } = candidate;
    const isInvited = inviteFlag === 1 || this.hasInviteMap.has(playerId);
    const invited = () => {
      toast('text01117');
      this.hasInviteMap.add(playerId);
      this.redraw();
    };
    showHead(row.find('head'), role);
    setLabel(row.find('name'), getText('text01116', playerName, playerLv));
    setLabel(row.find('power'), battlePoint);
    setShown(row.find('online'), onlineState === 1);
    setLabel(row.find('btnInvite/txt'), getText(isInvited ? 'text00505' : 'text00506'));
    setPressable(row.find('btnInvite'), !isInvited);
    this.onClickNode(row.find('btnInvite'), () =>
      Network.Instance.send(Actions.ClubInvite, this.whileOpen(invited), playerId),
    );
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'unionteam:view/prefab_invite': UnionTeamInvite['args'];
  }
}
registerComponent('UnionTeamInvite', UnionTeamInvite);
