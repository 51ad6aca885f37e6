import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { SCORE_EVENT, ScoreEvent, type ScoreSettings } from './ScoreEvent';

/** The event whose score comes from all kinds of play. */
export class CQZX extends ScoreEvent {
  protected readonly settings: ScoreSettings = {
    ...SCORE_EVENT,
    id: ActivityId.CQZX,
    levelRow: 'prefab_rewardNode',
    scoreText: 'text18487',
  };

  protected goForPoints(): void {
    this.tabs.select('btn_task');
  }
}

registerComponent('CQZX', CQZX);
