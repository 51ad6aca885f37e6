import { RecordList } from '../../../common/screen/RecordList';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { clickRole } from '../../../common/tips/people';
import { toast } from '../../../common/tips/toast';
import { showEmblem } from '../../../common/tournament/teams';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import type { ClubMember } from '../../../model/records/society/ClubInfo';
import { ClubConst } from '../../../names/society/club';
import { Actions, Network } from '../../../net/Network';
import type { LeagueMatch } from '../records';

/** The name of each position, and its colour. */
const JOBS: Record<ClubConst, [key: string, color: string]> = {
  [ClubConst.cap]: ['text00759', '#FB3838'],
  [ClubConst.vice]: ['text00758', '#ffc617'],
  [ClubConst.member]: ['text00760', '#FFFFFF'],
};

/** Where the button that sets him stands, from the upper left corner of a member's row. */
const BUTTON = { right: 314, down: 100 };

/** Lets an officer choose the member whose squad plays for the club. */
export class KFMatchSetCoach extends WindowDialog {
  declare args: [onChanged: () => void, match: LeagueMatch];

  private memberList: ClubMember[] = [];
  private list!: RecordList<ClubMember>;
  private coachPlayerId = '';
  private changeCoach = false;

  protected onOpen(): void {
    const { attTeam, defTeam } = this.args[1];
    this.coachPlayerId = String((attTeam.isSelf ? attTeam : defTeam).coachPlayerId);
    this.list = new RecordList(this, 'window/tableview', 'prefab_kfmatch_setcoach_node', (row, member) =>
      this.updateNode(row, member),
    );
    this.onClickNode('window/btn_closeset', () => this.showSetBtn(false));
    const show = this.whileOpen((memberList: ClubMember[]) => {
      this.memberList = memberList;
      this.handleData();
    });
    Network.Instance.send(Actions.ClubGetMemberInfo, ({ data }) => show(data.memberList));
  }

  override handleClose(): void {
    const closeFunc = this.args[0];
    if (this.changeCoach) closeFunc();
    super.handleClose();
  }

  private isCoach({ playerId }: ClubMember): boolean {
    return String(playerId) === this.coachPlayerId;
  }

  /** The coach player first, then by position. */
  private handleData(): void {
    this.list.show(
      [...this.memberList].sort((a, b) => Number(this.isCoach(b)) - Number(this.isCoach(a)) || b.pos - a.pos),
    );
  }

  private updateNode(row: Node, member: ClubMember): void {
    const [job, color] = JOBS[member.pos];
    setLabel(row.find('label_job'), getText(job), color);
    setLabel(row.find('label_name'), member.playerName);
    setLabel(row.find('label_lv'), `Lv.${member.playerLv}`);
    setLabel(row.find('label_power'), member.battlePoint);
    setShown(row.find('player/sprite_coach'), this.isCoach(member));
    showEmblem(row.find('player/sprite_badge'), { role: member.role });
    this.onClickNode(row.find('player'), () => clickRole(member));
    this.onClickNode(row, () => this.choose(row, member));
  }

  private choose(row: Node, member: ClubMember): void {
    const button = this.getNode('window/setcoach')!;
    const corner = button.parent!.toLocal(row.toWorld({ x: -row.width / 2, y: row.height / 2 }));
    button.setPosition(corner.x + BUTTON.right, corner.y - BUTTON.down);
    this.onClickNode(button, () => this.clickSetCoach(member));
    this.showSetBtn(true);
  }

  private showSetBtn(isShown: boolean): void {
    for (const path of ['window/btn_closeset', 'window/setcoach']) this.setShown(path, isShown);
  }

  private clickSetCoach(member: ClubMember): void {
    if (this.isCoach(member)) return toast('text00761');
    const changed = this.whileOpen(() => {
      this.changeCoach = true;
      this.coachPlayerId = String(member.playerId);
      toast('text00762');
      this.handleData();
      this.showSetBtn(false);
    });
    Network.Instance.send(Actions.KFMatchSetCoachPlayer, changed, member.playerId);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'kfmach-dialog-setcoach:prefab_kfmatch_setcoach': KFMatchSetCoach['args'];
  }
}
registerComponent('KFMatchSetCoach', KFMatchSetCoach);
