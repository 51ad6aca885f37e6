import { type ScoreSettings, ScoreWindow } from '../frame/ScoreWindow';
import { durationOnHeader } from '../frame/timeLine';

/** What the views of both festivals have in common. */
export const FESTIVAL_SETTINGS = {
  opening: 'dialogFirst',
  claimOrder: 'fetchFirst',
  time: durationOnHeader({ fromList: true }),
  scoreText: 'text00289',
  targetPath: 'window/sprite_header/label_note',
  scrollDelay: 0.2,
} satisfies Partial<ScoreSettings>;

/** The points, tasks and packs that go with a festival's draw. */
export abstract class FestivalView extends ScoreWindow {
  declare args: [onClosed?: (() => void) | null];

  protected override onOpen(): void {
    super.onOpen();
    this.onClickNode('window/btnDetail', this.openPrize);
  }

  protected override onLeave(): void {
    this.args[0]?.();
  }
}
