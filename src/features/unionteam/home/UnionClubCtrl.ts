import type { BaseView } from '../../../core/view/BaseView';
import { Actions, Network } from '../../../net/Network';
import type { UnionClubModel } from './UnionClubModel';

type Done = () => void;

/** The club's home, as the screens that it opens know it. */
export interface ClubHome extends BaseView {
  readonly model: UnionClubModel;
  readonly ctrl: UnionClubCtrl;
  /** Fetches the club and its members, and shows them anew. */
  refresh(): void;
  updaTateTips(): void;
  handleClose(): void;
}

/** The requests of the club's home. Nothing follows a reply that comes after it has closed. */
export class UnionClubCtrl {
  constructor(private readonly view: ClubHome) {}

  /** The screen closes when the player is in no club any more. */
  getClubInfo(done: Done): void {
    const { view } = this;
    Network.Instance.send(
      Actions.ClubGetInfo,
      view.whileOpen(({ data }) => {
        if (!data.hasClub) return view.handleClose();
        view.model.setClubInfo(data);
        done();
      }),
    );
  }

  getClubMemberInfo(done: Done): void {
    Network.Instance.send(
      Actions.ClubGetMemberInfo,
      this.view.whileOpen(({ data }) => {
        this.view.model.setMemberInfo(data);
        done();
      }),
    );
  }

  quitClub(done: Done): void {
    Network.Instance.send(Actions.ClubquitClub, this.view.whileOpen(done));
  }

  setNotice(notice: string): void {
    Network.Instance.send(Actions.ClubSetNotice, null, notice);
  }

  modify(name: string, pic: string, autoJoinFlag: number, condition: string, done: Done): void {
    Network.Instance.send(Actions.ClubChange, this.view.whileOpen(done), name, pic, autoJoinFlag, condition);
  }

  getTeamCreateInfo(continent: number, done: Done): void {
    Network.Instance.send(
      Actions.ClubGetCreateInfo,
      this.view.whileOpen(({ data }) => {
        this.view.model.setTeamCreateInfo(data);
        done();
      }),
      continent,
    );
  }
}
