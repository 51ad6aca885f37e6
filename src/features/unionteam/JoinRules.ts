import type { BaseView } from '../../core/view/BaseView';
import { setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { EditBox } from '../../engine/widgets/EditBox';
import { conditionOf } from '../../names/society/club';
import { sendable } from '../../net/frame/argumentText';
import { Actions, Network } from '../../net/Network';
import { POWER_UNIT } from './parts';

const MALE = 1;

/** What the forms that found and change a club share: the name with its dice, and who may join. */
export class JoinRules {
  private needsApproval = false;
  private hasLimit = false;
  private readonly nameBox: EditBox;
  private readonly powerBox: EditBox;

  /** `onLimitChosen` runs after each tap on one of the two choices of strength. */
  constructor(
    view: BaseView,
    private readonly form: Node,
    onLimitChosen = () => {},
  ) {
    this.nameBox = form.find('editName')!.get(EditBox)!;
    this.powerBox = form.find('editPower')!.get(EditBox)!;
    const chooseLimit = (hasLimit: boolean) => () => {
      this.setLimitPw(hasLimit);
      onLimitChosen();
    };
    view.onClickNode(form.find('btnRandom'), () => this.random());
    view.onClickNode(form.find('btnAnyone'), () => this.setApply(false));
    view.onClickNode(form.find('btnApproval'), () => this.setApply(true));
    view.onClickNode(form.find('btnNoLimit'), chooseLimit(false));
    view.onClickNode(form.find('btnLimit'), chooseLimit(true));
    this.setApply(false);
    this.setLimitPw(false);
  }

  get name(): string {
    return sendable(this.nameBox.text);
  }

  set name(name: string) {
    this.nameBox.text = name;
  }

  get autoJoinFlag(): number {
    return this.needsApproval ? 0 : 1;
  }

  /** What is no number counts as 0. */
  get condition(): string {
    return this.hasLimit ? conditionOf(Math.round((Number(this.powerBox.text) || 0) * POWER_UNIT)) : '';
  }

  showLeastPower(points: number): void {
    this.powerBox.text = `${points / POWER_UNIT}`;
  }

  setApply(needsApproval: boolean): void {
    this.needsApproval = needsApproval;
    this.mark('btnApproval', 'btnAnyone', needsApproval);
  }

  setLimitPw(hasLimit: boolean): void {
    this.hasLimit = hasLimit;
    this.mark('btnLimit', 'btnNoLimit', hasLimit);
    this.powerBox.node.active = hasLimit;
  }

  private random(): void {
    Network.Instance.send(
      Actions.ClubRandomName,
      ({ data }) => {
        this.name = data.playerName;
      },
      MALE,
    );
  }

  private mark(yes: string, no: string, isYes: boolean): void {
    setShown(this.form.find(`${yes}/selected`), isYes);
    setShown(this.form.find(`${no}/selected`), !isYes);
  }
}
