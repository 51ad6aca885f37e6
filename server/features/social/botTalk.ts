import { players } from '../../../content/catalogue/players';
import type { ChatPayload } from '../../../src/model/records/society/ChatPayload';
import { FuncId } from '../../../src/names/FuncId';
import { ChatType, ShareType } from '../../../src/names/society/chat';
import type { Account } from '../../world/Account';
import { onEveryVisit } from '../../world/accounts/visits';
import { bots } from '../../world/bots/bots';
import { between, pick, type Random, seeded, shuffled } from '../../world/chance';
import { isFunctionOpen } from '../../world/functions';
import { defineSlice } from '../../world/Owner';
import { findPerson, type Person, personOf } from '../../world/people';
import { sayToClub } from '../../world/society/clubChat';
import { allClubs, clubOf, clubPower, membersOf } from '../../world/society/clubs';
import { sayTo } from '../../world/society/privateChat';
import { publish, SYSTEM_VOICE, senderOf } from '../../world/society/publicChat';
import type { World } from '../../world/World';
import { calling, waitingBotTeam } from '../teamBattle/lobby';

/** Milliseconds that a manager of the server takes to answer, and between two lines of the world channel. */
const TYPING = 3000;
const PAUSE = 4 * 60_000;
/** After a silence, so many lines are made up for. */
const MOST_AT_ONCE = 12;

const SMALL_TALK = [
  '有人一起踢联赛吗？',
  '刚抽到一个好前锋！',
  '新手求带，阵型怎么摆？',
  '今晚的比赛太精彩了',
  '最后一分钟被绝杀，心态崩了',
  '门将的装备千万别省，我的门将刚刚连扑三个点球，硬是把比赛拖进了加时',
  '体力又用完了，冰箱里还有存货吗',
  '左脚球员放在左路真的不一样',
  '终于升级了，下一轮联赛等着我！',
  '教练和阵型搭配好，战力能涨一大截',
  '街上的宝箱别忘了捡',
];
const ANNOUNCEMENTS = [
  '请文明发言，不要向任何人透露你的账号和密码。',
  '完成每日任务可以领取活跃奖励，不要错过。',
  '加入俱乐部，就能租借其他成员的球员。',
];
const ANSWERS = ['哈哈，说得对！', '等我踢完这场再聊。', '下次一起组队吧！', '你的阵容很强啊。', '好的，没问题。'];
const CLUB_ANSWERS = ['收到！', '今天的俱乐部任务我做完了。', '谁有好前锋可以租给我？', '大家加油，冲排名！'];

/** One of the turns in which the world channel goes on. */
interface Moment {
  world: World;
  turn: number;
  random: Random;
}

type Line = Omit<ChatPayload, 'currTime'>;
const local = (from: Person, msg = ''): Line => ({ type: ChatType.local, msg, ...senderOf(from) });

const announcement = ({ turn }: Moment): Line => ({
  ...SYSTEM_VOICE,
  type: ChatType.system,
  msg: ANNOUNCEMENTS[Math.floor(turn / PROGRAMME.length) % ANNOUNCEMENTS.length],
});
const smallTalk = ({ random, turn }: Moment): Line => local(pick(random, bots), SMALL_TALK[turn % SMALL_TALK.length]);

function luckyDraw({ random }: Moment): Line {
  const stars = shuffled(
    random,
    players.filter(({ sp }) => sp === 1),
  );
  const times = 10 * between(random, 1, 60);
  const cards = stars.slice(0, between(random, 2, 3)).map(({ name }) => ({ name, times }));
  return { ...local(pick(random, bots)), shareType: ShareType.card, shareData: { cards } };
}

function clubAdvert(moment: Moment): Line {
  const { random, world } = moment;
  const led = allClubs(world).filter(club => membersOf(world, club)[0].person.isBot);
  if (led.length === 0) return smallTalk(moment);
  const club = pick(random, led);
  const shareData = { clubId: club.id, name: club.name, pic: club.pic, battlePoint: clubPower(world, club) };
  return { ...local(membersOf(world, club)[0].person), shareType: ShareType.unionTeam, shareData };
}

function partnerWanted(moment: Moment): Line {
  const { world } = moment;
  const team = waitingBotTeam(world);
  if (!team) return smallTalk(moment);
  const shareData = { ...calling(world, team), battlePoint: team.needBattlePoint };
  return { ...local(findPerson(world, team.ids[0])!), shareType: ShareType.team, shareData };
}

const PROGRAMME: ((moment: Moment) => Line)[] = [
  ...[announcement, smallTalk, smallTalk, luckyDraw, smallTalk, smallTalk],
  ...[partnerWanted, smallTalk, smallTalk, clubAdvert, smallTalk, smallTalk],
];

const talk = defineSlice('botTalk', () => ({ turn: 0 }));

/** The world channel goes on while anybody is there to read it. */
onEveryVisit((_account, world) => {
  const now = Math.floor(world.clock.now() / PAUSE);
  const said = talk(world.shared);
  for (let turn = Math.max(said.turn, now - MOST_AT_ONCE) + 1; turn <= now; turn++) {
    const line = PROGRAMME[turn % PROGRAMME.length]({ world, turn, random: seeded(`talk${turn}`) });
    publish(world, { ...line, currTime: turn * PAUSE });
    said.turn = turn;
  }
});

const welcome = defineSlice('chatWelcome', () => ({ isSaid: false }));

// Somebody writes first, as soon as the player can read it.
onEveryVisit((account, world) => {
  if (welcome(account).isSaid || !isFunctionOpen(account, FuncId.Socail)) return;
  welcome(account).isSaid = true;
  sayTo(world, bots[bots.length - 1], personOf(account), '你好，加个好友吧！');
});

export function answerInPrivate(account: Account, bot: Person): void {
  const { world } = account;
  const answer = pick(world.random, ANSWERS);
  world.at(world.clock.now() + TYPING, () => sayTo(world, bot, personOf(account), answer));
}

export function answerInClub({ world, playerId }: Account): void {
  world.at(world.clock.now() + TYPING, () => {
    const club = clubOf(world, playerId);
    const others = club ? membersOf(world, club).filter(({ person }) => person.isBot) : [];
    if (club && others.length > 0)
      sayToClub(world, club, pick(world.random, others).person, pick(world.random, CLUB_ANSWERS));
  });
}
