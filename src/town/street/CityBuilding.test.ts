/*
 * Sets a main task and its state, then checks by name which props of the default street
 * `standsNow` lets through.
 */
import { expect, it } from 'vitest';
import type { TaskRecord } from '../../model/records/TaskRecord';
import { User } from '../../model/User';
import { standsNow } from './CityBuilding';
import { CityLevel1 } from './levels';

const OLD_FIELD = 'border_mid border_mid2 border_right ornament_dianxiangan door_left door_right';

// The first two rows differ only in the state, which alone takes `house1` away. Names are compared
// as one string, so a changed order in the level's map fails as well.
it.each([
  [1005, 0, `wall2 wall3 wall1 house1 ${OLD_FIELD}`],
  [1005, 1, `wall2 wall3 wall1 ${OLD_FIELD}`],
  [2005, 0, 'wall2 wall3 wall1 ornament_dianxiangan'],
  [3005, 1, 'ornament_dianxiangan bus_station'],
  [60010, 0, 'ornament_dianxiangan ornament_qiecai ornament_chaocai bus_station'],
  [9999999, 0, 'bus_station'],
])('builds the street of main task %i in state %i', (id, state, names) => {
  User.Instance.setTaskData({ taskList: [{ id, state } as TaskRecord] });
  const standing = Object.values(CityLevel1.map).filter(standsNow);
  expect(standing.map(({ buildingName }) => buildingName).join(' ')).toBe(names);
});
