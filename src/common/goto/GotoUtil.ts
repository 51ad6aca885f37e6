import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { Logger } from '../../core/log/Logger';
import { mainGuide } from '../../model/guides';
import { type GotoEntry, gotoTextOf } from '../../model/records/GotoEntry';
import type { SquadPlace } from '../../model/records/squad/SquadPlace';
import { Events } from '../../names/Events';
import { GotoType } from '../../names/GotoType';
import { guideWidgets } from '../guide/guideWidgets';
import { clickRole } from '../tips/people';
import { gotoLabel } from './gotoLabel';
import { screens, screensWithArguments } from './screens';
import { type Jump, toTown } from './steps';
import type { Town } from './Town';
import { posTypeGotoConfig, type Tour, taskGotoConfig, taskIdConfig } from './tours';

const TOUR_SECONDS = 3;

/** The words come from the server: "constructor" is none of ours. */
const rowOf = <T>(table: Readonly<Record<string, T>>, word: string): T | undefined =>
  Object.hasOwn(table, word) ? table[word] : undefined;

/** Takes the player where a goto entry leads: to a screen, on a tour of the town's camera, or to a place of the town. */
export class GotoUtil {
  private static instance?: GotoUtil;

  static get Instance(): GotoUtil {
    GotoUtil.instance ??= new GotoUtil();
    return GotoUtil.instance;
  }

  readonly taskGotoConfig = taskGotoConfig;
  readonly taskIdConfig = taskIdConfig;
  readonly posTypeGotoConfig = posTypeGotoConfig;
  readonly simGoToTxt = gotoLabel;

  private rootView?: Town;
  private inAnim = false;

  /** For the town, each time that it is built. */
  init(town: Town, callback?: () => void): void {
    this.inAnim = false;
    this.rootView = town;
    callback?.();
  }

  /**
   * An entry that no table knows leads nowhere.
   * @param leave closes what the caller shows; not every jump calls it
   * @param extra goes to the detail of a campaign stage
   */
  simGoTo(entry: GotoEntry, leave?: (() => void) | null, extra?: SquadPlace): void {
    const text = gotoTextOf(entry);
    if (!entry.gotoType) return Logger.warn('传入gototype错误');
    if (!text) return Logger.warn('传入gotoStr错误');
    const [word = '', ...args] = text.split(':');
    const jump = { args, leave, extra };
    switch (Number(entry.gotoType)) {
      case GotoType.screen:
        // All campaign stages share one panel: a link from one to another must not replace the first.
        if (gcore.uiMgr.getCurPanel() !== 'MissionDetail') gcore.uiMgr.renewPanel();
        return rowOf(args.length ? screensWithArguments : screens, word)?.(jump);
      case GotoType.tour:
        return this.showTour(rowOf(taskGotoConfig, text));
      case GotoType.place:
        if (word === 'shequ') this.moveTo(jump);
    }
  }

  gotoPlayerDetail(playerId: string): void {
    clickRole({ playerId });
  }

  private moveTo({ args: [name = ''], leave }: Jump): void {
    const place = rowOf(posTypeGotoConfig, name);
    if (!place) return;
    backToTown();
    core.message.dispatchEvent(Events.Event_SetUserPos, place.pos);
    leave?.();
  }

  private showTour(tour?: Tour): void {
    const town = this.rootView;
    if (this.inAnim || !town?.ui.isValid || !tour) return;
    backToTown();
    this.inAnim = true;
    town.joystick.stop();
    town.showFullScreenMaskWithTime(TOUR_SECONDS);
    if (tour.cameraPos) town.cityCamera.focus(tour.cameraPos);
    guideWidgets.closeHand();
    const isMarked = !mainGuide.finish();
    if (isMarked) showMarkers(town, tour);
    core.scheduler.delayTask(() => {
      this.inAnim = false;
      if (!town.ui.isValid) return;
      if (isMarked) guideWidgets.arrow.close();
      town.joystick.resume();
    }, TOUR_SECONDS);
  }
}

function backToTown(): void {
  toTown();
  gcore.uiMgr.closeAllDialog();
}

function showMarkers({ ui }: Town, { arrowPos, circlePos, circleSize, circleLayer }: Tour): void {
  const front = ui.find('mid/front');
  const layer = ui.find(`mid/${circleLayer}`);
  if (front && arrowPos) guideWidgets.arrow.show(front, arrowPos);
  if (layer && circlePos && circleSize) guideWidgets.circle.show(layer, circlePos, circleSize);
}
