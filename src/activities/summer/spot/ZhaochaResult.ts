import { WindowDialog } from '../../../common/screen/WindowDialog';
import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import type { RewardRecord } from '../../../model/records/RewardRecord';
import { GameModule } from '../../../names/GameModule';
import { AttemptEnd } from './Attempt';
import type { SpotLevel } from './ZhaochaConfig';

/** How an attempt has ended, and the ways on from there. */
export interface AttemptResult {
  data: SpotLevel;
  result: AttemptEnd;
  reward?: RewardRecord[] | null;
  /** No further level is open today. */
  isLast: boolean;
  /** Closes the pictures. */
  closeFunction(): void;
  restartFunction(): void;
  nextMissionFunction(): void;
}

const DEFEATS = {
  [AttemptEnd.timeOut]: { title: 'text01968', picture: 'ui/icon/hourglass-done' },
  [AttemptEnd.noLives]: { title: 'text01969', picture: 'ui/icon/broken-heart' },
};

/** Lies over the pictures of an attempt that has ended. */
export class ZhaochaResult extends WindowDialog {
  declare args: [record: AttemptResult];
  protected override readonly settings = { closers: [] };

  protected onOpen(): void {
    const [{ data, result, reward, isLast, restartFunction, nextMissionFunction }] = this.args;
    this.onClickNode('lose/btn_exit', () => this.leave());
    this.onClickNode('lose/btn_restart', () => this.leave(restartFunction));
    this.onClickNode('win/btn_exit', () => this.leave(nextMissionFunction));
    this.setShown(result === AttemptEnd.won ? 'win' : 'lose', true);
    if (result === AttemptEnd.won) {
      this.setLabel('win/label_info', data.name + getText('text00317'));
      this.setLabel('win/label_reward_num', `x${reward?.[0]?.num ?? 0}`);
      this.setSpriteNode('win/sprite_mission', data.picture('bot'), this.module);
      this.setLabel('win/btn_exit/label_btn', getText(isLast ? 'text01966' : 'text01967'));
    } else {
      this.setLabel('lose/label_title', getText(DEFEATS[result].title));
      this.setSpriteNode('lose/sprite_type', DEFEATS[result].picture, GameModule.Common);
    }
  }

  private leave(next?: () => void): void {
    this.args[0].closeFunction();
    this.handleClose();
    next?.();
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'activity-dls:zhaocha/prefab_dls_zhaocha_result': ZhaochaResult['args'];
  }
}
registerComponent('ZhaochaResult', ZhaochaResult);
