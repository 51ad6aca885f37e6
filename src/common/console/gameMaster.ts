import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { format } from '../../core/util/texts/StringHelper';
import { GUIDE_FINISHED } from '../../model/PlayerState';
import type { MatchRecord, Replay } from '../../model/records/match/MatchRecord';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { User } from '../../model/User';
import { ServerType } from '../../names/ServerType';
import type { ServerInfo } from '../../net/connection/ServerInfo';
import { Actions, Network } from '../../net/Network';
import { BattleManager } from '../battle/BattleManager';
import { saveProgress } from '../guide/saveProgress';
import type { Output } from './Output';

/** With `initData`, all of it is a recorded match. */
interface GameMasterReply extends Partial<Replay> {
  msg?: string;
  reward?: RewardRecord[];
  /** A match that has been started for the player. */
  match?: MatchRecord;
  /** A live match that he has been joined to: where it runs, and whose side he is shown. */
  live?: { server: ServerInfo; coachPlayerId: string };
}

type Order = [word: string, param: string];

const FIRST_TRANSPORT = 1;
const TOWN_BUILDING = 7;
const BRANCH_GUIDES = 52;
const TRIGGER_GUIDES = 20;

const range = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => `${first + i}`);

const RICHES: Order[] = [
  ['掉落', 'gold:3:1:999999999'],
  ['掉落', 'item:3:1:1000000:90001'],
  ['代币', '10000'],
];

/** The last match that the server has sent to be watched. */
let lastReplay: Replay | undefined;

const isReplay = (reply: GameMasterReply): reply is GameMasterReply & Replay => !!reply.initData;

/** Opens the match or the replay that a reply brings. Answers whether it brings one. */
export function openMatch(reply: GameMasterReply): boolean {
  if (reply.match) BattleManager.Instance.initBattle(reply.match);
  if (reply.live) {
    Network.Instance.connMgr.setServerInfo(ServerType.KFMatchServer, reply.live.server);
    BattleManager.Instance.createKFMatch(reply.live.coachPlayerId);
  }
  if (!isReplay(reply)) return !!(reply.match ?? reply.live);
  lastReplay = reply;
  BattleManager.Instance.playVedio(reply);
  return true;
}

function send(output: Output, ...orders: Order[]): void {
  const show = (reply: GameMasterReply) => {
    output.createItem(reply.msg || '发送成功');
    if (reply.msg) return;
    gcore.uiMgr.showDropReward(reply.reward);
    if (openMatch(reply)) output.open(false);
  };
  for (const order of orders) Network.Instance.send(Actions.gm, ({ data }) => show(data ?? {}), ...order);
}

/** The server does what its operators allow. */
export function sendGameMaster(output: Output, words: string[]): void {
  const [, command, ...param] = words;
  output.createItem(format('输入GM指令:{}', words.join(' ')));
  if (command && param.length) send(output, [command, param.join(' ')]);
  else output.createItem('错误的GM指令');
}

export function replay(output: Output): void {
  if (!lastReplay) return output.createItem('没有可播放的比赛录像');
  BattleManager.Instance.playVedio(lastReplay);
  output.open(false);
}

/** Takes an account past the tutorial, with money and the first functions. */
export function makeSuper(output: Output): void {
  const functions = [...range(6, 19), '25', '32', '38', '40', '50'].map((id): Order => ['功能', id]);
  send(output, ['关卡', '101'], ...RICHES, ['经验', '100000'], ['任务', '4004'], ...functions);
  send(output, ['钻石', '5000'], ['副本章节', '0']);
  leaveTutorial();
}

/** Gives an account everything, and spares it all guides. */
export function makeAdmin(output: Output): void {
  send(output, ...RICHES, ['经验', '999999'], ['钻石', '5000'], ['页签掉落', '1 1'], ['页签掉落', '2 999']);
  for (const id of range(1, BRANCH_GUIDES)) User.Instance.saveBranchGuide(id);
  for (const id of range(1, TRIGGER_GUIDES)) User.Instance.saveTriggerGuide(id);
  core.scheduler.delayTask(() => send(output, ['功能', '0'], ['联赛等级', '4'], ['任务', '4004']), 1);
  send(output, ['副本章节', '25'], ['球员满级满星', '1'], ['avatar', '1']);
  leaveTutorial();
}

function leaveTutorial(): void {
  User.Instance.saveGuide(GUIDE_FINISHED);
  saveProgress();
  Network.Instance.send(Actions.TransportUpTransport, null, FIRST_TRANSPORT);
  Network.Instance.send(Actions.StructureUpGrade, null, TOWN_BUILDING);
  // The side buttons register themselves.
  if (!gcore.uiMgr.topAround) void gcore.uiMgr.openCommUI('topui/prefab_toparound', null, false);
}

declare module '../../net/Replies' {
  interface Replies {
    'gm@gmcommand': GameMasterReply;
  }
}
