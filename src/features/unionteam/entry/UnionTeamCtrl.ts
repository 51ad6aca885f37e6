import { enterClub } from '../../../common/goto/enterClub';
import type { BaseView } from '../../../core/view/BaseView';
import { GameConst } from '../../../model/const/GameConst';
import { branchGuide } from '../../../model/guides';
import { Actions, Network } from '../../../net/Network';
import type { UnionTeamModel } from './UnionTeamModel';

type Done = () => void;

/** The dialog of a player without a club, as its parts know it. */
export interface ClubEntry extends BaseView {
  readonly model: UnionTeamModel;
  readonly ctrl: UnionTeamCtrl;
  handleClose(): void;
}

/** Nothing lets the player choose another. */
const CONTINENT = 1;

const queueGuide = () => branchGuide.insertNextGuide(GameConst.guide_branch_unionTeam_enter);

/** The requests of a player who looks for a club. */
export class UnionTeamCtrl {
  constructor(private readonly view: ClubEntry) {}

  /** He is in a club now: its home takes the dialog's place. */
  readonly enter = (): void => {
    if (!this.view.markClose) this.view.handleClose();
    enterClub();
  };

  /** An application may have been accepted since the dialog was asked for. */
  getTeamInfo(done: Done): void {
    Network.Instance.send(
      Actions.ClubGetInfo,
      this.view.whileOpen(({ data }) => (data.hasClub ? this.enter() : done())),
    );
  }

  getTeamListInfo(done: Done): void {
    Network.Instance.send(
      Actions.ClubGetClubList,
      this.view.whileOpen(({ data }) => {
        this.view.model.setTeamListInfo(data);
        done();
      }),
      CONTINENT,
    );
  }

  getTeamCreateInfo(done: Done): void {
    Network.Instance.send(
      Actions.ClubGetCreateInfo,
      this.view.whileOpen(({ data }) => {
        this.view.model.setTeamCreateInfo(data);
        done();
      }),
      CONTINENT,
    );
  }

  getTeamCreate(name: string, pic: string, notice: string, autoJoinFlag: number, condition: string, done: Done): void {
    Network.Instance.send(Actions.ClubCreate, done, name, pic, notice, autoJoinFlag, condition);
  }

  applyEnter(clubId: number, done: Done): void {
    const applied = () => {
      queueGuide();
      done();
    };
    Network.Instance.send(Actions.ClubApply, applied, clubId);
  }

  applyQuickEnter(done: (hasJoined: boolean) => void): void {
    Network.Instance.send(Actions.ClubquickJoin, ({ data }) => {
      if (data.clubId > 0) queueGuide();
      done(data.clubId > 0);
    });
  }
}
