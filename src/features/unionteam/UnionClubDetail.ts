import { RecordList } from '../../common/screen/RecordList';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { ColorAuto } from '../../names/ColorAuto';
import { ClubConst } from '../../names/society/club';
import { Actions, Network } from '../../net/Network';
import { showFlag, showHead } from './parts';
import { openPersonMenu } from './personMenu';
import type { ForeignClub } from './records';

const POSITIONS = {
  [ClubConst.cap]: ['text00759', ColorAuto.Red],
  [ClubConst.vice]: ['text00758', ColorAuto.Yellow0],
  [ClubConst.member]: ['text00760', ColorAuto.White],
} as const;

type ForeignMember = ForeignClub['memberList'][number];

const standing = ({ pos, battlePoint }: ForeignMember) => 10_000_000 * pos + battlePoint;

/** Any club with its members. */
export class UnionClubDetail extends WindowDialog {
  declare args: [clubId: number];

  protected onOpen(): void {
    const list = new RecordList<ForeignMember>(this, 'window/table', 'node/prefab_lineDetail', (row, member) =>
      this.fillRow(row, member),
    );
    Network.Instance.send(
      Actions.ClubGetClubInfo,
      this.whileOpen(({ data }) => {
        this.showCard(data);
        list.show([...data.memberList].sort((a, b) => standing(b) - standing(a)));
      }),
      this.args[0],
    );
  }

  private showCard({ pic, name, lv, rank, id, activePoint, battlePoint }: ForeignClub): void {
    showFlag(this.getNode('window/card/flag'), pic);
    this.setLabel('window/card/name', getText('text01112', name));
    this.setLabel('window/card/lv', getText('text01113', lv));
    this.setLabel('window/card/rank', getText('text00416', rank));
    this.setLabel('window/card/id', getText('text01114', id));
    this.setLabel('window/card/active', getText('text01115', activePoint));
    this.setLabel('window/card/power', battlePoint);
  }

  private fillRow(row: Node, member: ForeignMember): void {
    const [position, color] = POSITIONS[member.pos] ?? POSITIONS[ClubConst.member];
    setLabel(row.find('position'), getText(position), `#${color}`);
    showHead(row.find('head'), member.role);
    setLabel(row.find('name'), member.playerName);
    setLabel(row.find('lv'), getText('text00010', member.playerLv));
    setLabel(row.find('power'), member.battlePoint);
    this.onClickNode(row.find('head'), () => openPersonMenu(this, this.getNode('grid')!, member));
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'unionteam:view/prefab_clubDetail': UnionClubDetail['args'];
  }
}
registerComponent('UnionClubDetail', UnionClubDetail);
