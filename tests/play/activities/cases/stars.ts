import { playersOf } from '../../../../content/catalogue/players';
import { addCard } from '../../../../server/world/squad/roster';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { GameModule } from '../../../../src/names/GameModule';
import { type ActivityCase, FIRST_SLOT, festivalBanner, opening } from '../ActivityCase';

/** The player signs the first two of each position, among whom are those that the goals ask for. */
const goals = (
  window: string,
  row: string,
  quality: number,
  entrance: Pick<ActivityCase, 'id' | 'with' | 'way'>,
): ActivityCase => ({
  ...entrance,
  window,
  progress(account) {
    for (const position of [1, 2, 3, 4])
      for (const { memberId } of playersOf(quality, position).slice(0, 2)) addCard(account, memberId);
  },
  hasDot: true,
  take: [`${window}/window/tableview/view/content/${row}/rewards/card2`],
  afterwards: ['window/tableview', '星'],
  again: '',
});

const festive = (id: ActivityId, window: string, button: ActivityId) =>
  goals(window, 'prefab_lineNode', 4, { id, with: [button], way: [FIRST_SLOT, festivalBanner(id)] });

export const cases: ActivityCase[] = [
  ...[ActivityId.chongxing_jiji, ActivityId.chongxing_dama, ActivityId.chongxing_wangzi].map(id =>
    goals('prefab_activity_chongxing', 'prefab_activity_chongxing_node', 5, {
      id,
      way: [opening('prefab_activity_chongxing', GameModule.Activity_Chongxing, null, id)],
    }),
  ),
  festive(ActivityId.ValentineCollect, 'prefab_valentine_upstar', ActivityId.ValentinePack),
  festive(ActivityId.WomenMember, 'prefab_women_upstar', ActivityId.WomenCharge),
];
