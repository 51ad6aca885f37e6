import { expect, it, vi } from 'vitest';
import { playersOf } from '../../../content/catalogue/players';
import { equipmentReward, itemReward, numberReward } from '../../../content/catalogue/rewards';
import { makeAttrs } from '../../../content/catalogue/squad/attributes';
import { playerOf } from '../../../server/world/player';
import { give, showReward } from '../../../server/world/rewards';
import { lifeOf, newInvitationId } from '../../../server/world/society/clubLife';
import { allClubs, leaveClub } from '../../../server/world/society/clubs';
import { ownLegend, progressWith } from '../../../server/world/squad/greatMembers';
import { piecesOf } from '../../../server/world/squad/outfit/equipment';
import { findNumber } from '../../../server/world/squad/outfit/numberSkills';
import { addCard, cardOf, cardsOf } from '../../../server/world/squad/roster';
import { openFirstCharge } from '../../../src/common/hud/buttons/activityRules';
import { showsNew } from '../../../src/common/screen/secondTap';
import { askThen } from '../../../src/common/tips/askThen';
import { ResLoader } from '../../../src/core/assets/ResLoader';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { popMgr } from '../../../src/core/view/popup/popMgr';
import { Label } from '../../../src/engine/draw/text/Label';
import { touches } from '../../../src/engine/input/TouchHub';
import type { PointData } from '../../../src/engine/pixi';
import type { Node } from '../../../src/engine/scene/Node';
import type { SceneField } from '../../../src/features/plaza/scene/SceneField';
import { queueLevelUp } from '../../../src/model/pushes/popups';
import { User } from '../../../src/model/User';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { Events } from '../../../src/names/Events';
import { GameModule } from '../../../src/names/GameModule';
import { equipForge } from '../../../src/names/squad/equip';
import { Actions, Network } from '../../../src/net/Network';
import { Pay } from '../../../src/platform/pay/Pay';
import { pageHook } from '../../../src/start/pageHook';
import { byList } from '../activities/ActivityCase';
import { startAlone } from '../activities/playing';
import { shown } from '../harness/findNode';
import { beatEverybody, START } from '../harness/intoMatches';
import { SKIP } from '../harness/match';
import { play } from '../harness/moves';
import { playGame } from '../harness/playGame';
import { enterPlaza, openScene, visitBuilding } from '../harness/plaza';
import { tapCell } from '../harness/tapCell';
import { steerTo, stickSpot } from '../harness/town';
import { BESIDE, closeRewards } from '../harness/windows';
import { withoutGuides } from '../harness/withoutGuides';

const game = playGame();
const tapTwice = async (place: PointData, pause = 0.1) => {
  game.finger.tap(place);
  await game.advance(pause);
  game.finger.tap(place);
};
const openRewards = () => gcore.uiMgr.showDropReward([showReward(game.veteran, itemReward('icon_memberexp', 1))]);

it.each([
  ['rewards', 'DropReward', openRewards],
  ['a new level', 'prefab_teamLevelUp_popWindow', () => queueLevelUp(User.Instance, 2, 3)],
])('keeps the second of two quick taps on %s off the stage beneath', async (_, window, open) => {
  await game.enterAgain('veteran');
  pageHook.closeAll();
  await game.tap('prefab_topnav/btn_fuben');
  await game.advance(1);
  const stage = shown('prefab_mission/Mission/mission2')!.worldPosition;
  open();
  await game.waitFor(window);
  await game.advance(0.7);
  for (let taps = 0; taps < 2; taps++) game.finger.tap(stage);
  expect(shown(window)).toBeUndefined();
  await game.advance(1);
  expect(gcore.uiMgr.getCurPanel()).toBe('Mission');
  game.finger.tap(stage);
  await game.waitFor('prefab_missionDetail');
});

it('keeps it off the chapter that a won match leads back to', async () => {
  withoutGuides();
  beatEverybody();
  await game.enterAgain('veteran');
  pageHook.closeAll();
  await game.tap('prefab_topnav/btn_fuben');
  await game.advance(1);
  const stage = { ...shown('prefab_mission/Mission/mission2')!.worldPosition };
  await play(game, ['prefab_mission/Mission/mission3', 'prefab_missionDetail/bottom/btnGroup/btn_league', START]);
  await game.waitFor(SKIP);
  await game.advance(1);
  const skip = { ...shown(SKIP)!.worldPosition };
  await tapTwice(skip);
  // The result is there to be read.
  await game.waitFor('prefab_battle_result/label_close');
  game.finger.tap(stage);
  await game.advance(0.1);
  game.finger.tap(stage);
  await closeRewards(game);
  expect(gcore.uiMgr.getCurPanel()).toBe('Mission');
});

it('keeps it off a dialog in the town', async () => {
  await game.enterAgain('veteran');
  pageHook.closeAll();
  await startAlone(game, ActivityId.SevenRush);
  await play(game, byList(ActivityId.SevenRush));
  const tasks = await game.waitFor('prefab_sevenrush');
  const label = await game.waitFor(() => tasks.getAllBelow(Label).find(({ text }) => text === '前往'));
  const wayOut = { ...label!.node.worldPosition };
  openRewards();
  await game.waitFor('DropReward');
  await game.advance(0.7);
  game.finger.tap(wayOut);
  await game.advance(0.1);
  game.finger.tap(wayOut);
  await game.advance(1);
  expect(shown('DropReward')).toBeUndefined();
  expect(tasks.activeInHierarchy).toBe(true);
  game.finger.tap(wayOut);
  await game.waitFor(() => !tasks.isValid);
});

it('keeps the second of two quick taps beside a window in the town off the button there', async () => {
  await game.enterAgain('veteran');
  pageHook.closeAll();
  await game.advance(1);
  const campaign = { ...shown('prefab_topnav/btn_fuben')!.worldPosition };
  await game.tap('prefab_toparound/left_top/btn_list/btn_activitylist');
  const list = await game.waitFor('prefab_activity_list');
  await game.advance(1);
  game.finger.tap(campaign);
  await game.advance(0.1);
  game.finger.tap(campaign);
  await game.advance(1);
  expect([list.isValid, gcore.uiMgr.getCurPanel()]).toEqual([false, undefined]);
  game.finger.tap(campaign);
  await game.waitFor(() => gcore.uiMgr.getCurPanel() === 'Mission');
});

it('keeps the tap after the last of several windows in the town off the button there, however soon it came', async () => {
  await game.enterAgain('veteran');
  pageHook.closeAll();
  await game.advance(1);
  const campaign = { ...shown('prefab_topnav/btn_fuben')!.worldPosition };
  queueLevelUp(User.Instance, 2, 3);
  gcore.uiMgr.showDropReward([showReward(game.veteran, itemReward('icon_memberexp', 1))], undefined, true);
  await game.waitFor('DropReward');
  await game.advance(0.7);
  for (let taps = 0; taps < 3; taps++) {
    game.finger.tap(campaign);
    await game.advance(0.28);
  }
  expect([shown('prefab_teamLevelUp_popWindow'), gcore.uiMgr.getCurPanel()]).toEqual([undefined, undefined]);
});

it('unfolds the buttons in the town by two quick taps, and takes the press on one of them that follows soon', async () => {
  const GROUP = 'prefab_toparound/left_bot/elasticBtnGroup';
  await game.enterAgain('veteran');
  pageHook.closeAll();
  await game.advance(1);
  const arrow = { ...shown('prefab_toparound/left_bot/btn_arrow_open')!.worldPosition };
  await tapTwice(arrow);
  await game.advance(0.2);
  game.finger.tap({ ...shown(`${GROUP}/btn_rank`)!.worldPosition });
  await game.waitFor('prefab_rank');
});

it.each([
  [
    'a goal of a new club',
    'prefab_toparound/right_top/btn_list/btn_leagueopen',
    'prefab_activityMix/content/prefab_leagueopen',
  ],
  ['the bag', 'prefab_toparound/right_bot/btn_bag', 'prefab_bag'],
  ['the mail and chats', 'prefab_toparound/mid_bot/dialog/btn_open', 'socialize'],
])(
  'keeps the second of two quick taps on the cross of %s off the button that lies there',
  async (_, button, window) => {
    await game.enterAgain('veteran');
    pageHook.closeAll();
    await startAlone(game, ActivityId.LeagueOpen);
    await game.tap(button);
    const cross = await game.waitFor(`${window}/window/btn_close`);
    await game.advance(1);
    const place = { ...cross.worldPosition };
    game.finger.tap(place);
    await game.advance(0.1);
    game.finger.tap(place);
    await game.advance(1);
    expect([shown(window), gcore.uiMgr.dialog, gcore.uiMgr.getCurPanel()]).toEqual([undefined, undefined, undefined]);
  },
);

/** Of a player who can go up to level 20 at once, and then needs a break. */
async function openCard(lv: number): Promise<Node> {
  const [card] = cardsOf(game.veteran);
  game.change(() => Object.assign(card!, { lv, breakNum: 0 }));
  return game.open('role/prefab_commonRoleDetail', GameModule.Common, 1, card!.id);
}

/** One that fits everybody, over the card of a player. */
const PLAIN_SHIRT = 3001;

async function openSparePiece(): Promise<Node> {
  const card = await openCard(20);
  game.change(() => give(game.veteran, [equipmentReward(PLAIN_SHIRT)]));
  const { id } = piecesOf(game.veteran).at(-1)!;
  await game.advance(1);
  return game.open('prefab_equipDetail', GameModule.Equip, card.get('CommonRoleDetail'), id, 2);
}

/** Four clubs have invited him. */
async function openInvitations(): Promise<Node> {
  const { world } = game.server;
  const to = User.Instance.playerId;
  game.change(() => {
    leaveClub(world, to);
    for (const club of allClubs(world).slice(3, 7))
      lifeOf(world, club).invitations.push({
        id: newInvitationId(world),
        from: club.members[0]!.playerId,
        to,
        time: 0,
      });
  });
  const clubs = await game.open('view/prefab_enter', GameModule.UnionTeam);
  await game.tap('prefab_enter/prefab_teamList/board/btnInvite');
  return clubs;
}

async function openVideo(): Promise<Node> {
  const COSTS = 'prefab_skillvideoActiveView/content/costInfo/costGroup';
  await game.open('prefab_skillvideo', GameModule.SkillVideo);
  await tapCell(game, 'prefab_skillvideo/content/videoList', 0, 'skillVideoItem');
  await game.tap(`${COSTS}/cost1/prefab_commonRoleCard`);
  for (const index of [0, 1]) await tapCell(game, 'prefab_svCostSelectList/window/ItemList', index);
  await game.tap('prefab_svCostSelectList/window/btn_confirm');
  return shown('prefab_skillvideoActiveView')!;
}

const [TEN, SEVEN] = [4010, 4007];

async function openJerseys(): Promise<Node> {
  game.change(account => give(account, [numberReward(TEN, 100)]));
  return game.open('role/cloth/prefab_clothTotalView', GameModule.Common);
}

async function openRefining(): Promise<Node> {
  game.change(account => {
    give(account, [itemReward('item_thread', 100)]);
    // No round ends, whose celebration would take the second tap.
    Object.assign(findNumber(account, SEVEN)!.legend!, { refineAttr: makeAttrs(() => 0) });
  });
  return game.open('role/clothchuanqi/prefab_clothchaunqiDetail', GameModule.Common, SEVEN, () => {});
}

async function openPost(): Promise<Node> {
  await game.open('prefab_appoint', GameModule.Appoint);
  await game.tap('prefab_appoint/window/appoint/ItemList/view/content/jianshen/card1');
  return game.waitFor('prefab_appointMember');
}

const SPECIAL_PACK = 'mid_bot/sprite_bg/content/prefab_tehui/tableview/view/content/prefab_tehui_node';

it.each([
  [
    'a free gift, whose place a pack for money takes',
    () => game.open('prefab_pay', GameModule.Pay, 2),
    `${SPECIAL_PACK}/btn_buy`,
    [Actions.PayCreateOrder, 0],
  ],
  [
    'diamonds for money',
    () => game.open('prefab_pay', GameModule.Pay),
    'mid_bot/sprite_bg/content/prefab_chongzhi/pay/view/content/node4',
    [Actions.PayCreateOrder, 1],
  ],
  [
    'new players in the market',
    () => game.open('prefab_marketView', GameModule.Market),
    'refresh/btn_refresh',
    [Actions.RefreshMarket, 1],
  ],
  [
    'new goods in the arena',
    () => game.open('prefab_arenaView', GameModule.Arena, null, 2),
    'bg/sprite_ground_bg/content/prefab_shopView/btn_refresh',
    [Actions.RefreshArenaShopItem, 1],
  ],
  [
    "equipment to wear, over the button for its player's next break",
    openSparePiece,
    'window/body/btns/btn_wear',
    [Actions.MemberBreakLv, 0],
  ],
  [
    'the ranges of traits, over the refining',
    async () => {
      const screen = await game.open('prefab_mingrentangWindow', GameModule.Mingrentang, 7012);
      for (const button of ['tabs/traits', 'traits/btn_range'])
        await game.tap(`prefab_mingrentangWindow/window/${button}`);
      await game.waitFor('prefab_mingrentangWindow/range');
      return screen;
    },
    'window/traits/refine/buttons/btn_refine',
    [Actions.GreatMemberRefine, 0],
  ],
  ['a player for a post', openPost, 'window/memberList/view/content/0', [Actions.OffAppointMember, 0]],
  ['the activation of a video', openVideo, 'content/btn_video', [Actions.VideoskillUpStar, 1]],
  [
    "the refusal of a club's invitation",
    openInvitations,
    'prefab_inviteSelf/window/table/view/content/prefab_inviteLineNode/btnRefuse',
    [Actions.ClubRefuseInvite, 1],
  ],
  ["a jersey's star", openJerseys, 'window/ItemList/view/content/0/btn_star', [Actions.UpStarNumberSkill, 1]],
  [
    'ten refinements of a jersey',
    openRefining,
    'window/chuanqi/content/prefab_clothqianghua/btngrouop/btn_ten',
    [Actions.MemberRefineLegendSkill, 1],
  ],
  ["a player's last level before a break", () => openCard(1), 'window/upLevel/btn_upLevel', [Actions.MemberBreakLv, 0]],
] as const)(
  'lets the second of two quick taps on %s pay for nothing more',
  async (_, open, button, [action, payments]) => {
    await game.enterAgain('veteran');
    pageHook.closeAll();
    game.dropPayPoints();
    const { name } = await open();
    const node = await game.waitFor(`${name}/${button}`);
    await game.advance(1);
    const ways = (['send', 'sendWithDirectCallback'] as const).map(way => vi.spyOn(Network.Instance, way));
    await tapTwice({ ...node.worldPosition }, 0.25);
    await game.advance(1);
    const sent = ways.flatMap(({ mock }) => mock.calls.map(([sent]) => sent));
    expect(sent.filter(one => one === action)).toHaveLength(payments);
    for (const way of ways) way.mockRestore();
  },
);

it('has a question about money read before it is answered, and presses no price beneath with the second tap on 取消', async () => {
  const QUESTION = 'prefab_tip_window/window';
  const payPoint = 500;
  game.change(account => Object.assign(playerOf(account), { payPoint }));
  await game.enterAgain('veteran');
  pageHook.closeAll();
  await game.open('prefab_pay', GameModule.Pay);
  await game.advance(1);
  askThen('', () => {});
  const place = { ...(await game.waitFor(`${QUESTION}/btn_right`)).worldPosition };
  await game.advance(1);
  await tapTwice(place);
  await game.advance(1);
  expect(shown(QUESTION)).toBeUndefined();
  await tapTwice(place);
  await game.advance(1);
  expect([game.textOf(`${QUESTION}/btn_right`), User.Instance.payPoint]).toEqual(['点券支付', payPoint]);
});

it('has the next question read, too, when one answer leads to it', async () => {
  const LEFT = 'prefab_tip_window/window/btn_left';
  await game.enterAgain('veteran');
  pageHook.closeAll();
  const answer = vi.fn();
  askThen('', () => askThen('', answer));
  const place = { ...(await game.waitFor(LEFT)).worldPosition };
  await game.advance(1);
  await tapTwice(place);
  expect([!!shown(LEFT), answer.mock.calls.length]).toEqual([true, 0]);
  await game.advance(1);
  game.finger.tap(place);
  expect(answer).toHaveBeenCalledOnce();
});

const offerPack = async () => {
  game.gm('pack', '1');
  await game.waitFor(() => User.Instance.popBagListInfo?.some(({ isRead }) => !isRead));
  User.Instance.checkNeedPopBag();
};

const offerBargain = async () => {
  await game.advance(1);
  await game.open('prefab_yyth', GameModule.Activity_YiYuanTeHui);
};

it.each([
  ['the first recharge', [ActivityId.FirstCharge], openFirstCharge, 'prefab_activity_firstcharge/window/btn_buy'],
  ['a new pack', [], offerPack, 'prefab_tanlian/window/btnBuy'],
  ['the bargain', [ActivityId.YiYuanTeHui], offerBargain, 'prefab_yyth/window/btnBuy'],
])(
  'keeps a tap that was meant for what lay there off the offer of %s that has just opened',
  async (_, activities, open, button) => {
    await game.enterAgain('veteran');
    pageHook.closeAll();
    await startAlone(game, ...activities);
    await open();
    const buy = await game.waitFor(button);
    await game.advance(0.2);
    const [orders, place] = [vi.spyOn(Pay.Instance, 'pay').mockReturnValue(), { ...buy.worldPosition }];
    game.finger.tap(place);
    await game.advance(1);
    expect(orders).not.toHaveBeenCalled();
    game.finger.tap(place);
    expect(orders).toHaveBeenCalledOnce();
    orders.mockRestore();
  },
);

it('keeps no tap off the town for an offer that a tutorial has turned away', async () => {
  await game.enterAgain('veteran');
  pageHook.closeAll();
  await startAlone(game, ActivityId.FirstCharge);
  const campaign = shown('prefab_topnav/btn_fuben')!;
  const guide = { wasAsked: false };
  const refuse = () => {
    guide.wasAsked = true;
    gcore.uiMgr.setGuideState(true);
  };
  core.message.on(Events.Event_Guide_CheckInGuide, refuse, guide);
  openFirstCharge();
  await game.waitFor(() => guide.wasAsked);
  core.message.offOwner(guide);
  game.finger.tap(campaign);
  await game.waitFor(() => gcore.uiMgr.getCurPanel() === 'Mission');
});

it('asks once for an offer whose button around the town is tapped twice: a second one would open after the first', async () => {
  await game.enterAgain('veteran');
  pageHook.closeAll();
  game.gm('pack', '1');
  const button = await game.waitFor('prefab_toparound/right_top/btn_list/btn_popbag');
  await game.advance(1);
  const asked = vi.spyOn(popMgr.Instance, 'addPopup');
  await tapTwice({ ...button.worldPosition });
  expect(asked).toHaveBeenCalledOnce();
  asked.mockRestore();
  await game.waitFor('prefab_tanlian');
});

it('takes a press elsewhere at once, in the town and on a panel', async () => {
  await game.enterAgain('veteran');
  pageHook.closeAll();
  await game.tap('prefab_toparound/right_bot/btn_bag');
  await game.waitFor('prefab_bag');
  await game.advance(1);
  game.finger.tap(BESIDE);
  await game.advance(0.1);
  game.finger.tap(shown('prefab_topnav/btn_fuben')!);
  await game.waitFor('prefab_mission');
  await game.advance(1);
  openRewards();
  await game.waitFor('DropReward');
  await game.advance(0.7);
  game.finger.tap(BESIDE);
  await game.advance(0.1);
  game.finger.tap(shown('prefab_mission/Mission/mission2')!);
  await game.waitFor('prefab_missionDetail');
});

it('lets a finger go on that was down before something opened', async () => {
  await game.enterAgain('veteran');
  pageHook.closeAll();
  const mission = await game.open('prefab_mission', GameModule.Mission);
  await game.advance(1);
  const onCancel = vi.fn();
  mission.on('touchCancel', onCancel);
  showsNew();
  await game.advance(0.2);
  touches.press({ x: 375, y: 700 });
  await game.advance(0.1);
  showsNew();
  await game.advance(0.3);
  touches.release({ x: 375, y: 700 });
  await game.advance(0.1);
  expect(onCancel).not.toHaveBeenCalled();
});

it('leaves a window open that two quick taps beside its place have opened', async () => {
  await game.enterAgain('veteran');
  pageHook.closeAll();
  const market = await game.open('prefab_marketView', GameModule.Market);
  await game.advance(1);
  await tapTwice({ ...market.find('btn_detail')!.worldPosition });
  await game.advance(1);
  const window = shown('prefab_marketDetail');
  expect(window).toBeDefined();
  game.finger.tap(BESIDE);
  expect(window!.isValid).toBe(false);
});

it.each([
  ['in the town', undefined],
  ['over the squad', 'prefab_topnav/btn_qiuyuan'],
])('keeps it off the portrait %s that leads back into the panel', async (_, tab) => {
  await game.enterAgain('veteran');
  pageHook.closeAll();
  if (tab) await play(game, [tab]);
  await game.advance(1);
  const before = gcore.uiMgr.getCurPanel();
  await game.tap('prefab_topui/role/userhead');
  const back = await game.waitFor('prefab_team/top/btn_back');
  await game.advance(1);
  await tapTwice({ ...back.worldPosition });
  await game.advance(1);
  expect(gcore.uiMgr.getCurPanel()).toBe(before);
});

it.each(['top/btn_back', 'bot/menu/btn_save'])('keeps it off what lies beneath %s of the line-up', async button => {
  await game.enterAgain('veteran');
  pageHook.closeAll();
  await play(game, ['prefab_topnav/btn_qiuyuan', 'prefab_role/btnGroup/btn_formation']);
  const way = await game.waitFor(`prefab_embattle/${button}`);
  await game.advance(1);
  await tapTwice({ ...way.worldPosition });
  await game.advance(1);
  expect([shown('prefab_embattle'), gcore.uiMgr.getCurPanel()]).toEqual([undefined, 'RoleView']);
});

it('keeps who presses where the match will be started, before the line-up is there, off the tab that still lies there', async () => {
  withoutGuides();
  await game.enterAgain('veteran');
  pageHook.closeAll();
  const town = { ...shown('prefab_topnav/btn_shequ')!.worldPosition };
  await play(game, ['prefab_topnav/btn_fuben', 'prefab_mission/Mission/mission3']);
  const challenge = await game.waitFor('prefab_missionDetail/bottom/btnGroup/btn_league');
  await game.advance(1);
  const page = gcore.uiMgr.getCurPanel();
  const load = ResLoader.prototype.loadPrefab;
  const slowly = vi.spyOn(ResLoader.prototype, 'loadPrefab').mockImplementation(function (this: ResLoader, ...values) {
    core.scheduler.delayTask(() => load.apply(this, values), 0.1);
  });
  game.finger.tap(challenge);
  while (!shown(START)) {
    game.finger.tap(town);
    await game.advance(0.02);
  }
  slowly.mockRestore();
  expect(gcore.uiMgr.getCurPanel()).toBe(page);
});

it('keeps it off the buttons that spend experience and cards on the next step of a player', async () => {
  const CARD = 'prefab_commonRoleDetail/window';
  const [LEVEL, STAR] = [`${CARD}/upLevel/btn_upLevel`, `${CARD}/upStar/btn/btn_upStar`];
  await game.enterAgain('veteran');
  pageHook.closeAll();
  const { memberId } = playersOf(4, 0)[2]!;
  const card = game.change(() => addCard(game.veteran, memberId, 9));
  const tapAway = async (result: string, place: PointData) => {
    await game.waitFor(result);
    await game.advance(1);
    await tapTwice(place);
    await game.advance(1);
  };
  await game.open('role/prefab_commonRoleDetail', GameModule.Common, 1, card.id);
  await game.tap(LEVEL);
  await game.waitFor(() => game.textOf(`${LEVEL}/txt`) === '突破');
  await game.advance(1);
  const { lv } = cardOf(game.veteran, card.id);
  const place = { ...shown(LEVEL)!.worldPosition };
  game.finger.tap(place);
  await tapAway('prefab_roleBreak_popWindow', place);
  await game.tap(`${CARD}/btn_star_tag`);
  await game.advance(0.5);
  const starPlace = { ...shown(STAR)!.worldPosition };
  await tapTwice(starPlace);
  await tapAway('prefab_roleUpStarResult', starPlace);
  expect(cardOf(game.veteran, card.id)).toMatchObject({ lv, star: 1 });
});

it("keeps it off the button for a player's next level, which comes to lie over his card in the squad", async () => {
  const CARD = 'prefab_commonRoleDetail/window';
  const levels = () => new Set(cardsOf(game.veteran).map(({ lv }) => lv));
  await game.enterAgain('veteran');
  pageHook.closeAll();
  for (const card of cardsOf(game.veteran)) game.change(() => Object.assign(card, { lv: 1 }));
  await play(game, ['prefab_topnav/btn_qiuyuan']);
  const card = await game.open('role/prefab_commonRoleDetail', GameModule.Common, 1, cardsOf(game.veteran)[0]!.id);
  await game.advance(1);
  const { worldPosition, height } = shown(`${CARD}/upLevel/btn_upLevel`)!;
  const upperEdge = { x: worldPosition.x, y: worldPosition.y + 0.4 * height };
  game.finger.tap(shown(`${CARD}/btn_close`)!);
  await game.waitFor(() => !card.isValid);
  await game.advance(1);
  await tapTwice(upperEdge, 0.25);
  await game.waitFor(CARD);
  await game.advance(1);
  expect(levels()).toEqual(new Set([1]));
  await game.tap(`${CARD}/upLevel/btn_upLevel`);
  await game.waitFor(() => levels().size > 1);
});

it("keeps it off the button for a great member's next star, when the one that he has gained is tapped away", async () => {
  const [ID, RESULT] = [7003, 'prefab_mingrenroleUpStar'];
  await game.enterAgain('veteran');
  pageHook.closeAll();
  game.change(() => Object.assign(ownLegend(game.veteran, ID), { star: 1, pieces: 100 }));
  await game.open('prefab_mingrentangWindow', GameModule.Mingrentang, ID);
  const button = await game.waitFor('prefab_mingrentangWindow/window/details/step/btn_upStar');
  await game.advance(1);
  const place = { ...button.worldPosition };
  game.finger.tap(place);
  await game.waitFor(RESULT);
  await game.advance(1);
  await tapTwice(place);
  await game.advance(1);
  expect([progressWith(game.veteran, ID).star, shown(RESULT)]).toEqual([2, undefined]);
});

it('scraps no equipment by the second of two quick taps on its choice, whose place the button for that takes', async () => {
  const FORGE = 'equipShopMain/content/prefab_equipForge/bgBottom/btns/decompose';
  await game.enterAgain('veteran');
  pageHook.closeAll();
  await game.open('equipShop/equipShopMain', GameModule.Equip, equipForge.decompose);
  const { worldPosition, width } = await game.waitFor(`${FORGE}/btnAuto`);
  await game.advance(1);
  const owned = piecesOf(game.veteran).length;
  await tapTwice({ x: worldPosition.x + 0.3 * width, y: worldPosition.y }, 0.25);
  await game.advance(1);
  expect([piecesOf(game.veteran).length, shown(`${FORGE}/btnDecompose`)]).toEqual([owned, expect.anything()]);
});

it('keeps it off the rewards beneath a player who was looked at', async () => {
  await game.enterAgain('veteran');
  pageHook.closeAll();
  openRewards();
  await game.waitFor('DropReward');
  await game.open('role/prefab_commonRoleDetail', GameModule.Common, 0, playersOf(4, 0)[2]!.memberId, undefined, true);
  await game.advance(1);
  await tapTwice({ ...shown('prefab_commonRoleDetail/window/btn_close')!.worldPosition });
  await game.advance(1);
  expect([shown('prefab_commonRoleDetail'), shown('DropReward')]).toEqual([undefined, expect.anything()]);
});

async function enterCoffeeHouse(): Promise<SceneField> {
  await enterPlaza(game);
  await visitBuilding(game, 'coffee');
  await game.waitFor(() => openScene() && stickSpot(openScene()!));
  return openScene()!;
}

it.each([
  ['on the plaza', () => enterPlaza(game)],
  ['in the coffee house', enterCoffeeHouse],
])('leaves the finger alone that steers %s as soon as the rewards are gone', async (_, enter) => {
  await game.enterAgain('veteran');
  pageHook.closeAll();
  const field = await enter();
  const { x, y } = field.user.node;
  openRewards();
  await game.waitFor('DropReward');
  await game.advance(0.7);
  game.finger.tap(BESIDE);
  await steerTo(game, field, { x: x + 100, y });
  expect(field.user.node.x).toBeGreaterThan(x + 50);
});
