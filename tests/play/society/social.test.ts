import { expect, it } from 'vitest';
import { equipmentReward, playerReward } from '../../../content/catalogue/rewards';
import { TestPlayer } from '../../../server/testing/TestPlayer';
import { playerOf } from '../../../server/world/player';
import { offerDrawShare } from '../../../server/world/society/shares';
import { unescapeText } from '../../../src/engine/draw/richtext/escapeText';
import { RichText } from '../../../src/engine/draw/richtext/RichText';
import { Label } from '../../../src/engine/draw/text/Label';
import { EditBox } from '../../../src/engine/widgets/EditBox';
import type { ShareOffer } from '../../../src/model/records/society/ChatShares';
import { User } from '../../../src/model/User';
import { GameModule } from '../../../src/names/GameModule';
import { Actions, Network } from '../../../src/net/Network';
import { findNode, shownIn } from '../harness/findNode';
import { playGame } from '../harness/playGame';
import { closeRewards } from '../harness/windows';

const game = playGame();
const PANEL = 'socialize/window';
const WORLD = `${PANEL}/prefab_socialize_world_dialog/input`;
const STRANGERS = `${PANEL}/prefab_socialize_unfriend`;
const FRIENDS = `${PANEL}/prefab_socialize_friend`;
const MAILS = `${PANEL}/prefab_socialize_mail`;
const MAIL = 'socialize/prefab_socialize_mail_detail/window';

let ann: TestPlayer;
const me = () => game.server.world.account(User.Instance.playerId)!;
const tab = (word: string) => game.tap(`${PANEL}/tabs/btn_${word}`);
const hasDot = (word: string) => findNode(`${PANEL}/tabs/btn_${word}/sprite_tip`)!.active;
const bubbles = (path: string) => shownIn(path, 'label_content').map(node => node.get(RichText)!.text);
const names = (path: string) => shownIn(path, 'label_name').map(node => node.get(Label)!.text);

async function say(input: string, text: string): Promise<void> {
  await game.type(`${input}/editor_box`, text);
  await game.tap(`${input}/btn_send`);
  await game.advance(0.5);
}

it('shows what was typed in the world channel as plain text, and keeps a refused one in its field', async () => {
  await game.enter();
  ann = await TestPlayer.enter(game.server, 'new');
  await game.open('socialize', GameModule.Socialize, 'dialog');
  const typed = '<color=#ff0000>a&b={}</color>\\n，😀';
  await say(WORLD, typed);
  expect(bubbles(WORLD).at(-1)).not.toContain('<');
  const sent = typed.replace('&', '＆');
  expect(unescapeText(bubbles(WORLD).at(-1)!)).toBe(sent);
  expect(ann.pushed('push@chat').at(-1).chatSend.msg).toBe(sent);
  await say(WORLD, '  ');
  expect(findNode(`${WORLD}/editor_box`)!.get(EditBox)!.text).toBe('  ');

  ann.ask('chat@send ', { target: 0, chatType: 10, msg: '长'.repeat(200) });
  await game.advance(1);
  const bubble = shownIn(WORLD, 'left').at(-1)!.find('sprite_bg')!;
  expect(bubble.width).toBe(430);
  expect(bubble.parent!.parent!.height).toBeCloseTo(135 + bubble.height - 50.4);
});

it('keeps the talk of a club to its members', async () => {
  await tab('unionteam');
  const input = `${PANEL}/prefab_socialize_unionteam_dialog/input`;
  ann.pushed('push@chat');
  await say(input, '今晚开会');
  await game.waitFor(() => bubbles(input).length === 2);
  expect(ann.pushed('push@chat')).toEqual([]);
  expect(ann.ask('chat@getInfo', { chatType: 12 }).msgs).toEqual([]);
  expect(ann.refusal('chat@send ', { target: 0, chatType: 12, msg: '我也去' })).toBe('尚未加入俱乐部');
  expect(ann.refusal('chat@send ', { target: 0, chatType: 11, msg: '公告' })).toBe('暂时无法在该频道发言');
});

it('goes on with a conversation while the stranger becomes a friend', async () => {
  expect(hasDot('unfriend')).toBe(true);
  await tab('unfriend');
  await game.tap(`${STRANGERS}/list/table_view/view/content/0/sprite_bg`);
  expect(hasDot('unfriend')).toBe(false);
  const [{ playerId }] = User.Instance.social!.strangerList;
  Network.Instance.send(Actions.FriendAddFriend, null, playerId);
  await game.waitFor(() => User.Instance.social!.isFriend(playerId));
  await say(`${STRANGERS}/msg/input`, '好啊');
  await game.waitFor(() => bubbles(STRANGERS).length === 3);
  expect(User.Instance.social!.hasNewFriendMsg()).toBe(false);
});

it('answers requests, finds a player, and deletes a friend after a question', async () => {
  const SEARCH = 'socialize/prefab_socialize_friend_add/window';
  const { social } = User.Instance;
  const friends = social!.friendList.length;
  ann.ask('friends@addFriend', { friendId: User.Instance.playerId }, 'FriendServer');
  await tab('friend');
  await game.tap(`${FRIENDS}/list/btn_add`);
  await game.tap(`${SEARCH}/table_view/view/content/2/btn_accept`);
  await game.waitFor(() => social!.friendList.length === friends + 1 && names(SEARCH).length === 2);
  expect(hasDot('friend')).toBe(true);
  await game.tap(`${SEARCH}/btn_refuse`);
  await game.waitFor(`${SEARCH}/table_view/empty`);
  await game.waitFor(() => !hasDot('friend'));

  await game.type(`${SEARCH}/edit_box`, '绿茵老将');
  await game.tap(`${SEARCH}/btn_search`);
  await game.tap('prefab_playerDetail/window/btn_close');
  await game.tap(`${SEARCH}/btn_close`);

  await game.tap(`${FRIENDS}/list/btn_del`);
  await game.tap(`${FRIENDS}/list/table_view/view/content/0/btn_del`);
  const gone = game.textOf('socialize/prefab_socialize_confirm_window/window/label_name');
  await game.tap('socialize/prefab_socialize_confirm_window/window/btn_confirm');
  await game.waitFor(() => social!.friendList.length === friends);
  expect(names(FRIENDS)).not.toContain(gone);
});

it('reads, takes and empties the mail', async () => {
  await tab('mail');
  await game.tapText(MAILS, '场地维护补偿');
  const { diam } = playerOf(me());
  await game.tap(`${MAIL}/btn_confirm`);
  await closeRewards(game);
  expect(playerOf(me()).diam).toBe(diam + 200);
  await game.tap(`${MAIL}/btn_del`);
  await game.waitFor(() => !names(MAILS).includes('场地维护补偿'));

  await game.tap(`${MAILS}/btn_add`);
  await closeRewards(game);
  await game.waitFor(() => names(MAILS)[0] === '球迷来信');
  for (const title of ['球迷来信', '公平竞赛公告']) {
    expect(hasDot('mail')).toBe(true);
    await game.tapText(MAILS, title);
    await game.tap(`${MAIL}/btn_close`);
  }
  expect(hasDot('mail')).toBe(false);
  await game.tap(`${MAILS}/btn_del`);
  await game.waitFor(`${MAILS}/table_view/empty`);
  await game.tap(`${PANEL}/btn_close`);
});

it.each([
  ['prefab_share_drop', GameModule.Share_Drop, 4, [playerReward(1018), playerReward(1006)]],
  ['prefab_share_equip', GameModule.Share_Equip, 5, [3041, 3051, 3051].map(id => equipmentReward(id))],
])('shares a lucky draw from %s, once', async (view, module, shareType, prizes) => {
  let offer: ShareOffer | undefined;
  Network.Instance.addPushListener(Actions.ShareCard, ({ data }) => {
    offer = data;
  });
  game.server.world.run(() => offerDrawShare(me(), prizes));
  await game.open(view, module, await game.waitFor(() => offer));
  await game.tap(`${view}/btn_share`);
  await game.waitFor(() => !findNode(view));
  expect(ann.pushed('push@chat').at(-1).chatSend).toMatchObject({ shareType, fromId: me().playerId });
  expect(ann.refusal('share@share', { chatType: 10, shareType, param: 1 })).toBe('该分享已失效');

  await game.open('socialize', GameModule.Socialize, { enter: 'dialog' });
  await game.waitFor(() => bubbles(WORLD).some(text => text.includes(prizes[0].name)));
  await game.tap(`${PANEL}/btn_close`);
});
