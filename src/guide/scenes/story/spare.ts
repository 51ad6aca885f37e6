import { BattleManager } from '../../../common/battle/BattleManager';
import { guideWidgets } from '../../../common/guide/guideWidgets';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel } from '../../../core/view/widgets';
import { GameConst as G } from '../../../model/const/GameConst';
import { User } from '../../../model/User';
import { Events } from '../../../names/Events';
import { Actions } from '../../../net/Network';
import { CityLayer } from '../../../town/city/CityConst';
import { COACH, vec } from '../../engine/stepParts';
import { Banners, runBy } from '../crowd';
import { find, orPatience, press, shown } from '../highlights';
import type { Scene } from '../Scene';
import { StepGuide18 } from './homecoming';
import { StepGuide9, StepGuide10 } from './visitors';

// Other tellings of some scenes. The present story uses none of them: a number in `townScripts` puts one into it.

const TEAM = ['voridudi', 'nubrik', 'sevtan', 'folmet', 'pirwalt', 'hesmar'];
const PARTY_SECONDS = 7.5;

/** The team runs by cheering, and parcels come. */
async function teamCelebrates(scene: Scene): Promise<void> {
  const mates = await Promise.all(TEAM.map(skin => scene.cast(skin, true)));
  await scene.ask(Actions.GuideChestBox);
  for (const [i, mate] of mates.entries()) runBy(scene, mate, i % 2 ? Banners.wide : undefined);
  await scene.delay(PARTY_SECONDS);
}

/** The visit from the country in one piece: arrival, match, farewell and party. */
export async function GuideStep15(scene: Scene): Promise<void> {
  const played = scene.event(Events.Event_Battle_End);
  await StepGuide9(scene);
  scene.release();
  // Walking into the match sign starts the match.
  await played;
  while (BattleManager.Instance.battle) await scene.delay(0.1);
  await StepGuide10(scene);
  await teamCelebrates(scene);
  User.Instance.downTask('army', '1');
}

async function explain(scene: Scene, textKey: string, first: string, second = first): Promise<void> {
  const target = await shown(scene, first);
  const other = second === first ? undefined : find(second);
  if (target)
    await scene.wait<unknown>(done =>
      guideWidgets.light.show5(target, other, getText(textKey), 'user', vec(0, 250), done),
    );
}

/** The club gets its name, and the user finds his own way through the first stage. */
export async function GuideStep24(scene: Scene): Promise<void> {
  const pressFor = async (path: string, event: Parameters<Scene['event']>[0]) => {
    const opened = scene.event(event);
    await press(scene, await shown(scene, path));
    await orPatience(scene, opened);
  };
  await StepGuide18(scene);
  scene.hold();
  await scene.say(scene.user, 'spare.gone');
  gcore.uiMgr.topNav?.unlockFuben();
  await scene.say(scene.user, 'spare.train');
  await pressFor(G.Guide_UI_TopNav_Fuben, Events.Event_EenterMission);
  await pressFor(G.Guide_UI_TopNav_missionDetail1, Events.Event_EenterMissionDetail);
  await explain(scene, 'spare.goal', G.Guide_UI_TopNav_missionDetail_tag, G.Guide_UI_TopNav_missionDetail_require);
  await explain(scene, 'spare.cost', G.Guide_UI_TopNav_missionDetail_cost, G.Guide_UI_TopNav_missionDetail_hp);
  await pressFor(G.Guide_UI_TopNav_missionDetail_btnLeague, Events.Event_EenterEmbattle);
  await explain(scene, 'spare.lineup', G.Guide_UI_EmBattle_Mid);
  await press(scene, find(G.Guide_UI_EmBattle_btnStart));
  scene.release();
  await scene.event(Events.Event_ExitGetMissionDetailReward);
  User.Instance.downTask('power_army:101', '1');
}

/** The coach walks off, and calls a last word back. */
export async function coachLeaves(scene: Scene): Promise<void> {
  scene.hold();
  const coach = await scene.npc(COACH);
  await scene.walk(coach, [700, 100], 1);
  scene.remove(coach);
  const call = await scene.prop('city/prefab_city_common_dialog2', [150, 200]);
  call.parent = scene.town.layer(CityLayer.mid_front);
  setLabel(call.find('label_content'), getText('text00803'));
  await scene.tap();
  call.destroy();
}
