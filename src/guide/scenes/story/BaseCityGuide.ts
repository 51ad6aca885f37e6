import { guideWidgets } from '../../../common/guide/guideWidgets';
import { gcore } from '../../../core/gcore';
import { User } from '../../../model/User';
import { GameModule } from '../../../names/GameModule';
import type { CityView } from '../../../town/city/CityView';
import { lookForRise } from '../../../town/main/showPowerRise';
import type { TownStep } from '../../../town/townSlots';
import { vec } from '../../engine/stepParts';
import { popBattle } from '../rises';
import { Scene, type Script } from '../Scene';

const HAND = { after: 0.5, at: vec(0, -30), scale: vec(0.8, 0.8, 1) };

/** A scene in two parts: `excute` at its start, and `endGuide` after what the user has to do between them. */
export class BaseCityGuide implements TownStep {
  protected scene!: Scene;

  get rootView(): CityView {
    return this.scene.town;
  }

  init(town: CityView): void {
    this.scene = new Scene(town);
    this.play(() => this.excute());
  }

  handleTrigger(_name: string): void {}

  protected async excute(): Promise<void> {}

  protected async endGuide(): Promise<void> {}

  /** However a part ends, the player gets his controls back. */
  protected play(part: Script): void {
    void this.scene.play(part, () => {});
  }

  /** Points at the bar of the main task, and lets the user go. */
  async showTask(): Promise<void> {
    await this.scene.delay(HAND.after);
    const { task } = this.rootView.cityUI;
    if (!task) return;
    guideWidgets.showHand(HAND.at, task.getNode('btn_task'), null, HAND.scale);
    this.rootView.joystick.resume();
  }

  /** Shows the team's new level, if there is one. */
  async popLv(): Promise<void> {
    if (await this.awaitRise(levelRise)) await this.showLevel();
  }

  /** Shows a rise of strength, of one player or of the team, if there is one. */
  popBattle(isSingle = false): Promise<void> {
    return popBattle(this.scene, isSingle);
  }

  /** Shows a new level and then the strength that it has brought; neither without the other. */
  async popLVandBattle(): Promise<void> {
    const hasBoth = () => ((User.Instance.battleUpdateInfo?.addBattle ?? 0) > 0 ? levelRise() : undefined);
    if (!(await this.awaitRise(hasBoth))) return;
    await this.showLevel();
    await this.popBattle();
  }

  private awaitRise(find: typeof levelRise): Promise<ReturnType<typeof levelRise>> {
    return this.scene.wait(done => lookForRise(this.rootView.main, find, done));
  }

  private async showLevel(): Promise<void> {
    const { joystick } = this.rootView;
    const { oldLv, newLv } = levelRise()!;
    joystick.stop();
    this.rootView.closeFullScreenMask();
    await this.scene.wait(done =>
      gcore.uiMgr.openUI('prefab_teamLevelUp_popWindow', GameModule.Common, null, oldLv, newLv, done),
    );
    joystick.resume();
    User.Instance.lvUpdateInfo = undefined;
  }
}

function levelRise() {
  const rise = User.Instance.lvUpdateInfo;
  return rise && rise.newLv > rise.oldLv ? rise : undefined;
}
