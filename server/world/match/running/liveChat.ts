import { BattleType } from '../../../../src/names/match/battle';
import { ChatType } from '../../../../src/names/society/chat';
import { bots } from '../../bots/bots';
import { pick } from '../../chance';
import type { Person } from '../../people';
import { senderOf } from '../../society/publicChat';
import type { World } from '../../World';
import type { Play, Sight } from '../Play';
import { audienceOf, type LiveMatch } from './LiveMatch';

const CHANNELS: Partial<Record<BattleType, ChatType>> = {
  [BattleType.kfMatch]: ChatType.kfMatch,
  [BattleType.kfMatch2]: ChatType.kfMatch,
  [BattleType.spcup_xiaozu]: ChatType.spCup_danmu,
  [BattleType.spcup_taotai]: ChatType.spCup_danmu,
  [BattleType.worldcup_xiaozu]: ChatType.worldcup_danmu,
  [BattleType.worldcup_taotai]: ChatType.worldcup_danmu,
  [BattleType.spcup_xiaozu2]: ChatType.spCup_danmu2,
  [BattleType.spcup_taotai2]: ChatType.spCup_danmu2,
};

const COMMENTS: Partial<Record<Sight, string[]>> = {
  goal: ['漂亮！', '球进了！！', '这球门将真没办法', '世界波！'],
  save: ['门将立功了', '神扑！', '这都能扑出来？'],
  wide: ['打飞机了……', '可惜啊', '换我上我也行'],
  post: ['门柱！', '就差一点点'],
  redCard: ['红牌！这下难踢了'],
  halfTime: ['下半场加油！', '该换人了吧'],
};

/** Lets a line fly over the pitch of all who watch. */
export function sayInMatch(world: World, match: LiveMatch, from: Person, msg: string): void {
  const type = CHANNELS[match.fixture.type];
  if (type === undefined) return;
  const chatSend = { type, msg, ...senderOf(from), currTime: world.clock.now() };
  for (const account of audienceOf(world, match)) world.push(account, 'push@chat', { chatSend });
}

/** The managers that the server plays have their say on what they see. */
export function commentOn(world: World, match: LiveMatch, { shows }: Play): void {
  const lines = shows.flatMap(sight => COMMENTS[sight] ?? []);
  if (lines.length > 0 && match.present.length > 0)
    sayInMatch(world, match, pick(world.random, bots), pick(world.random, lines));
}
