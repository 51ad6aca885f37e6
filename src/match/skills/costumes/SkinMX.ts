import { BaseSkill } from '../BaseSkill';
import { healAll } from '../healing';

/** A goal gives the whole side strength. */
export class SkinMX extends BaseSkill {
  protected override onExcute(): void {
    healAll(this.battle, this.data.recoverInfo);
  }
}
