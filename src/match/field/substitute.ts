import { Logger } from '../../core/log/Logger';
import type { LineUps } from '../../model/records/match/MatchRecord';
import type { MemberRecord } from '../../model/records/match/MemberRecord';
import { BattleTeam } from '../../names/match/BattleConst';
import type { BattleEngine } from '../BattleEngine';

const SIDES = [
  { key: 'attTeam', team: BattleTeam.left, arrives: '[battle] 我方中场球员替换 增加name:{} id:{}' },
  { key: 'defTeam', team: BattleTeam.right, arrives: '[battle] 对方中场球员替换 增加name:{} id:{}' },
] as const;

/** Those who stay take their new places and cards; the others leave. */
function keepListed({ field }: BattleEngine, team: BattleTeam, members: MemberRecord[]): void {
  for (const player of [...field.teamOf(team).values()]) {
    const { data } = player;
    const member = members.find(({ id }) => id === data.id);
    if (member) {
      data.changeLine(member);
      data.yellowCard = member.yellowCardNum;
      field.fileInLine(player);
    } else {
      Logger.info('[battle] 移除球员 name:{} id:{}', data.name, data.id);
      field.removeActor(player);
    }
  }
}

/** Makes the players on the pitch those of the line-ups. `onDone` comes when the last new one is there. */
export function substitute(battle: BattleEngine, lineUps: LineUps, onDone: () => void): void {
  const { field, data } = battle;
  field.clearLineMap();
  const arrivals = SIDES.flatMap(({ key, team, arrives }) => {
    data[key].member = lineUps[key].member;
    keepListed(battle, team, data[key].member);
    const newcomers = data[key].member.filter(({ id }) => !field.getActor(id));
    for (const member of newcomers) {
      member.cloth = data[key].clothes;
      Logger.info(arrives, member.name, member.id);
    }
    return newcomers.map(member => ({ member, team }));
  });
  if (!arrivals.length) return onDone();

  let arrived = 0;
  const count = ({ name, id }: MemberRecord) => {
    Logger.info('[battle] 球员替换完毕 name:{} id:{}', name, id);
    Logger.info('[battle] 球员替换完成{}/{}', ++arrived, arrivals.length);
    if (arrived < arrivals.length) return;
    Logger.info('[battle] 全部球员替换完毕');
    onDone();
  };
  for (const { member, team } of arrivals) field.addActor(member, team, true, () => count(member), true);
}
