import { expect, it } from 'vitest';
import type { CardRecord, Roster } from '../../model/records/squad/CardRecord';
import { RoleModel } from './RoleModel';

const card = (playerMemberId: number, memberType: number, quality: number, group: number, battlePoint: number) =>
  ({ playerMemberId, memberType, quality, group, battlePoint, appointType: 0 }) as CardRecord;

it('has lessons point at the best card of the position that shows: of equals at the strongest of the team', () => {
  const model = new RoleModel();
  const memberList = [card(1, 1, 3, 1, 200), card(2, 1, 3, 1, 100), card(3, 1, 3, 0, 300), card(4, 1, 2, 1, 400)];
  model.roleTableInfo = { memberList: [card(9, 4, 3, 1, 900), ...memberList] } as Roster;
  for (const [position, best] of [
    [4, 9],
    [1, 1],
  ] as const) {
    model.changeShowType(position);
    expect(model.bestQualityRoleId).toBe(best);
  }
});
