import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import type { StageLine, StormMeans } from '../../model/records/competitions/campaign';
import { chapterOf, LineState, placeOf } from '../../names/competitions/stages';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { paysWithItems, type StormSize, stormCount } from '../stage/StormCashier';
import { showStageStars } from '../stage/stageStars';
import { maySweepSeveral, SEVERAL } from '../stage/sweep';

/** What the buttons of a line do. */
export interface LineActions {
  go(): void;
  sweep(count: number): void;
  storm(size: StormSize): void;
}

/** Fills the line of a stage that drops a material. */
export function fillStageLine(view: BaseView, node: Node, line: StageLine, means: StormMeans, act: LineActions): void {
  const { armyId, state, attTimes } = line;
  const sweeps = state === LineState.sweepable && attTimes > 0;
  const storms = state === LineState.sweepable && attTimes === 0;
  const several = Math.min(attTimes, SEVERAL);
  const offer = (name: string, isOffered: boolean, action: () => void) => {
    setShown(node.find(name), isOffered);
    view.onClickNode(node.find(name), action);
  };
  setLabel(node.find('label_task'), getText('text01336', chapterOf(armyId), placeOf(armyId)));
  showStageStars(node.find('starGroup'), line.star);
  for (const [i, slot] of node.find('rewards')!.children.entries()) {
    slot.active = i < line.reward.length;
    if (slot.active) CardFactory.Instance.setCard(slot.find('item')!, line.reward[i], null, false, true);
  }
  offer('btn_goto', state === LineState.unreached || state === LineState.playable, act.go);
  offer('btn_wipe', sweeps, () => act.sweep(1));
  offer('btn_wipeNum', sweeps && maySweepSeveral(), () => act.sweep(several));
  offer('btn_strike', storms, () => act.storm('single'));
  offer('btn_strikeNum', storms && maySweepSeveral(), () => act.storm('several'));
  setLabel(node.find('btn_wipeNum/txt'), getText('text00546', several));
  setLabel(node.find('btn_strikeNum/txt'), getText('text00547', stormCount(means, 'several')));
  setShown(node.find('label_times'), sweeps);
  setLabel(node.find('label_times'), getText('text00545', attTimes));
  setShown(node.find('strike_cardCost'), storms && paysWithItems(means));
  setLabel(node.find('strike_cardCost/txtNum'), means.stormItemNum);
  setShown(node.find('strike_diamCost'), storms && !paysWithItems(means));
  setLabel(node.find('strike_diamCost/txtNum'), getText('text00548', means.stormCost[0]?.num));
}
