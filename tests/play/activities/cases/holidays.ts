import { count } from '../../../../server/world/progress/counters';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { type ActivityCase, FIRST_SLOT, festivalBanner } from '../ActivityCase';

type Entrance = Pick<ActivityCase, 'id' | 'with' | 'way'>;

const NEW_YEAR = 'prefab_yuandan_accumulatecharge';

const onWomensDay = (id: ActivityId): Entrance => ({
  id,
  with: [ActivityId.WomenCharge],
  way: [FIRST_SLOT, festivalBanner(id)],
});

const login = (window: string, entrance: Entrance): ActivityCase => ({
  ...entrance,
  window,
  hasDot: true,
  take: [],
  afterwards: ['window/cd', '13天'],
  again: -1,
});

const ladder = (window: string, entrance: Entrance): ActivityCase => ({
  ...entrance,
  window,
  progress: account => count(account, 'paid', 30),
  hasDot: true,
  take: [game => game.tapText(`${window}/window/tableview`, '领取')],
  afterwards: ['window/tableview', '30/98'],
  again: '',
});

export const cases: ActivityCase[] = [
  login('prefab_women_login', onWomensDay(ActivityId.WomenLogin)),
  login('prefab_yuandan_login', {
    id: ActivityId.yuandan_login,
    with: [ActivityId.yuandan_charge],
    way: [FIRST_SLOT, `${NEW_YEAR}/window/btn_more`, festivalBanner(ActivityId.yuandan_login)],
  }),
  ladder('prefab_women_accumulatecharge', onWomensDay(ActivityId.WomenLeiChong)),
  ladder(NEW_YEAR, { id: ActivityId.yuandan_charge, way: [FIRST_SLOT] }),
];
