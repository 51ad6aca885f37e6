import type { PointData } from '../../../engine/pixi';
import { triggerStep } from '../../../model/guideEvents';
import { branchGuide } from '../../../model/guides';
import { Events } from '../../../names/Events';
import { LaolunsiStep, ScenePlayerAnim } from '../../../names/society/plazaScenes';
import { WalkLayer } from '../../../town/walk/WalkLayer';
import { tenthsBetween } from '../field/chance';
import { STAGE_LAYER } from '../scene/SceneField';
import type { ScenePlayer } from '../scene/ScenePlayer';
import type { Performer } from './records';
import { type StepRun, WINGS } from './StepRun';
import { slotsFor } from './stageSlots';

const BETWEEN_ROUNDS = ['text00917', 'text00918', 'text00919'];
/** In seconds. */
const TIMES = { walkOn: 1, pointsFade: 3.33, cheer: 2, walkOff: 1.5, firstFlower: 8 };

async function walkOn(run: StepRun, performer: Performer, slot: PointData): Promise<ScenePlayer> {
  const figure = await run.figureOf(performer);
  figure.changeLayer(STAGE_LAYER);
  await figure.walkTo(slot);
  figure.playAnim(ScenePlayerAnim.cheer, true);
  return figure;
}

function stroll(run: StepRun, figure: ScenePlayer): void {
  run.after(tenthsBetween(1, 2), async () => {
    figure.changeLayer(WalkLayer.mid_mid);
    await figure.walkTo({ x: tenthsBetween(-180, 282), y: tenthsBetween(-292, -211) });
    figure.playAnim(ScenePlayerAnim.cheer, true);
    run.after(TIMES.cheer, () => stroll(run, figure));
  });
}

/** Those of the round, each with his place on the stage. */
function cast({ show }: StepRun): [Performer, PointData][] {
  const performers = show.performersOf(LaolunsiStep.onstage);
  return slotsFor(performers.length).map((slot, i) => [performers[i], slot]);
}

function comming(run: StepRun): void {
  if (run.field.inGuide) run.talk(['text00907'], 6, 6);
  else run.talk(['text00908', 'text00909', 'text00910'], 2, 3);
}

function preview(run: StepRun): void {
  if (run.field.inGuide) run.talk(['text00916'], 4.3);
  else run.talk(BETWEEN_ROUNDS, 4);
  for (const performer of run.show.performersOf(LaolunsiStep.preview)) void run.figureOf(performer);
}

function onstage(run: StepRun): void {
  const { effects } = run.show;
  for (const [, slot] of cast(run)) effects.addPoint(slot);
  effects.playLight('idle2', false);
  run.after(TIMES.walkOn, () => {
    for (const [performer, slot] of cast(run)) void walkOn(run, performer, slot);
  });
  run.after(TIMES.pointsFade, () => effects.fadeOutPoints());
  run.onEnd(() => {
    effects.playLight('idle1', true);
    effects.fadeOutPoints();
  });
}

function praise(run: StepRun): void {
  const { field, show } = run;
  show.view.setPraising(true);
  run.onEnd(() => show.view.setPraising(false));
  for (const [performer, slot] of cast(run)) {
    const figure = field.extras.get(String(performer.playerId));
    if (figure) stroll(run, figure);
    else void walkOn(run, performer, slot).then(arrived => stroll(run, arrived));
  }
  if (field.inGuide) run.talk(['text00911'], 15, 15);
  else run.talk(['text00912', 'text00913', 'text00914', 'text00915'], 4, 3);
  triggerStep(Events.Event_Guide_Trigger_StepPraise);
  if (!field.inGuide) return;
  run.after(TIMES.firstFlower, () => {
    if (show.llsData?.myFlowerNum) return;
    show.view.clickFlower();
    branchGuide.closeHighLight();
  });
}

function reward(run: StepRun): void {
  run.talk(BETWEEN_ROUNDS, 4);
  for (const figure of run.field.extras.values()) figure.autoMove(WINGS);
  run.after(TIMES.walkOff, () => run.show.removePerformers());
}

function end({ show, field }: StepRun): void {
  show.effects.clearFlowers();
  if (field.inGuide) void field.walkOff();
}

/** What happens on the stage in each step. */
export const stageSteps: Partial<Record<LaolunsiStep, (run: StepRun) => void>> = {
  [LaolunsiStep.comming]: comming,
  [LaolunsiStep.preview]: preview,
  [LaolunsiStep.onstage]: onstage,
  [LaolunsiStep.praise]: praise,
  [LaolunsiStep.reward]: reward,
  [LaolunsiStep.end]: end,
};
