import { getText } from '../../../core/text/LanguageMgr';
import type { Node } from '../../../engine/scene/Node';
import type { OwnClub } from '../../../model/records/society/ClubInfo';
import { leastPowerOf } from '../../../names/society/club';
import { JoinRules } from '../JoinRules';
import { coverWhileModerated, showFlag } from '../parts';
import type { ClubHome } from './UnionClubCtrl';

/** The captain's settings. They keep what was entered until the club's home closes. */
export class UnionClubEdit {
  private rules?: JoinRules;

  constructor(
    private readonly home: ClubHome,
    private readonly node: Node,
  ) {
    for (const path of ['mask', 'window/btn_close']) home.onClickNode(node.find(path), () => this.close());
    coverWhileModerated(home, node.find('window/nameCover'), getText('text18559'));
  }

  show(): void {
    this.node.active = true;
    if (!this.rules) this.home.ctrl.getTeamCreateInfo(this.club.continent, () => this.fill());
  }

  close(): void {
    this.node.active = false;
  }

  private get club(): OwnClub {
    return this.home.model.clubInfo!;
  }

  private fill(): void {
    const form = this.node.find('window')!;
    const leastPower = () => leastPowerOf(this.club.joinCondition);
    const rules: JoinRules = new JoinRules(this.home, form, () => rules.showLeastPower(leastPower()));
    this.rules = rules;
    rules.name = this.club.name;
    rules.setApply(this.club.autoJoinFlag === 0);
    rules.setLimitPw(leastPower() > 0);
    rules.showLeastPower(leastPower());
    showFlag(form.find('flag'), this.club.pic);
    this.home.onClickNode(form.find('btnSave'), () => this.save(rules));
  }

  private save({ name, autoJoinFlag, condition }: JoinRules): void {
    this.home.ctrl.modify(name, this.club.pic, autoJoinFlag, condition, () => {
      this.home.refresh();
      this.close();
    });
  }
}
