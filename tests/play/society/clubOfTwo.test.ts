import { beforeAll, expect, it } from 'vitest';
import { TestPlayer } from '../../../server/testing/TestPlayer';
import { clubOf, membershipIn } from '../../../server/world/society/clubs';
import { RichText } from '../../../src/engine/draw/richtext/RichText';
import { Label } from '../../../src/engine/draw/text/Label';
import { User } from '../../../src/model/User';
import { GameModule } from '../../../src/names/GameModule';
import { ChatType, ShareType } from '../../../src/names/society/chat';
import { ClubConst } from '../../../src/names/society/club';
import { findNode, shownIn } from '../harness/findNode';
import { finishMatch } from '../harness/match';
import { playGame } from '../harness/playGame';
import { answerYes, toastText } from '../harness/windows';

// The veteran plays in the client; Ann is another player on the same server.
const game = playGame();
const HOME = 'prefab_club';
const PLACES = `${HOME}/board/table/view/content`;
const PANEL = 'socialize/window';

let ann: TestPlayer;
let annId: string;
const myId = () => User.Instance.playerId;
const annsName = (): string => ann.ask('player@getRemotePlayerInfo', { friendId: annId }).data.name;
const positions = () => [myId(), annId].map(id => membershipIn(clubOf(game.server.world, id)!, id)!.pos);
const whisper = (msg: string) => ann.ask('chat@send ', { target: myId(), chatType: ChatType.privat, msg });

/** Taps a part of the row or place that bears Ann's name. */
async function tapAnn(path: string, part: string): Promise<void> {
  const name = annsName();
  await game.advance(0.6);
  const label = await game.waitFor(() => shownIn(path, 'name').find(node => node.get(Label)!.text.includes(name)));
  game.finger.tap(label!.parent!.find(part)!);
  await game.advance(0.3);
}

async function tapLast(path: string, name: string): Promise<void> {
  await game.advance(1);
  game.finger.tap((await game.waitFor(() => shownIn(path, name).at(-1)))!);
  await game.advance(0.1);
}

beforeAll(async () => {
  const away = await TestPlayer.enter(game.server, 'veteran');
  ann = await TestPlayer.enter(game.server, 'new');
  ann.ask('gm@gmcommand', { cmd: 'level', param: 30 });
  annId = ann.ask('player@getPlayerInfo').playerId;
  const { playerId } = away.ask('player@getPlayerInfo');
  game.server.world.account(playerId)!.link = undefined;
  ann.ask('chat@send ', { target: playerId, chatType: ChatType.privat, msg: '在吗' });
  await game.enter();
});

it('brings what was said in private before the login, and while the network was gone, each once', async () => {
  const STRANGERS = `${PANEL}/prefab_socialize_unfriend`;
  const bubbles = () => shownIn(STRANGERS, 'label_content').map(node => node.get(RichText)!.text);
  await game.open('socialize', GameModule.Socialize, 'unfriend');
  await game.waitFor(`${PANEL}/tabs/btn_unfriend/sprite_tip`);
  await game.advance(0.5);
  await game.tapText(STRANGERS, annsName());
  await game.waitFor(() => bubbles().length > 0);
  game.network.cut();
  await game.advance(1);
  whisper('人呢');
  game.network.restore();
  await game.advance(6);
  whisper('来了');
  await game.advance(1);
  expect(bubbles()).toEqual(['在吗', '人呢', '来了']);
  await game.tap(`${PANEL}/btn_close`);
});

it('invites a player, promotes her, hands the club over, and wins it back in a match', async () => {
  const club = clubOf(game.server.world, myId())!;
  // So few that all places are in sight.
  game.server.world.run(() => clubOf(game.server.world, myId())!.members.splice(0, club.members.length - 3));
  await game.open('view/prefab_club', GameModule.UnionTeam);
  await game.advance(1);
  game.finger.tap(shownIn(PLACES, 'btnAdd')[0]);
  await game.tap('prefab_invite/window/tabs/recommended');
  await tapAnn('prefab_invite/window/recommended', 'btnInvite');
  const { id } = ann.ask('club@getInviteList').inviteList.find(({ name }: never) => name === club.name);
  ann.ask('club@acceptInvite', { id });
  await game.tap('prefab_invite/window/btn_close');

  for (const [entry, expected] of [
    ['btnAppoint', [ClubConst.cap, ClubConst.vice]],
    ['btnTransfer', [ClubConst.member, ClubConst.cap]],
  ] as const) {
    await tapAnn(PLACES, 'head');
    await game.tap(`${HOME}/grid/btnList/${entry}`);
    await answerYes(game);
    await game.advance(0.5);
    expect(positions()).toEqual(expected);
  }
  await game.waitFor(`${HOME}/card/noticeMask`);

  await tapAnn(PLACES, 'head');
  await game.tap(`${HOME}/grid/btnList/btnImpeach`);
  await game.tap('prefab_embattle/bot/menu/btn_start');
  await finishMatch(game);
  expect(await toastText(game)).toContain('成功');
  expect(positions()).toEqual([ClubConst.cap, ClubConst.member]);
  await game.waitFor(`${HOME}/card/btnEdit`);
});

it('is dismissed while he looks on, and comes back by a share and by an invitation', async () => {
  await tapAnn(PLACES, 'head');
  await game.tap(`${HOME}/grid/btnList/btnTransfer`);
  await answerYes(game);
  await game.waitFor(`${HOME}/card/noticeMask`);
  const { name, pic } = ann.ask('club@getInfo');
  const dismiss = async () => {
    await game.waitFor(() => shownIn(PLACES, 'head').length > 0);
    ann.ask('club@kickout', { targetId: myId() });
    await game.waitFor(() => !findNode(HOME));
  };
  await dismiss();

  ann.ask('club@changeSetting', { name, pic, autoJoinFlag: 1, condition: '' });
  ann.ask('share@share', { chatType: ChatType.local, shareType: ShareType.unionTeam });
  await game.open('socialize', GameModule.Socialize, 'dialog');
  await tapLast(`${PANEL}/prefab_socialize_world_dialog`, 'btn_goto');
  await game.waitForText(`${HOME}/card/name`, name);
  expect(findNode('socialize')).toBeUndefined();
  await dismiss();

  ann.ask('club@invite', { targetId: myId() });
  await game.open('view/prefab_enter', GameModule.UnionTeam);
  await game.waitFor('prefab_enter/prefab_teamList/board/btnInvite/redTip');
  await game.tap('prefab_enter/prefab_teamList/board/btnInvite');
  await game.advance(1);
  const invitation = shownIn('prefab_enter/prefab_inviteSelf', 'name').find(node =>
    node.get(Label)!.text.includes(name),
  );
  game.finger.tap(invitation!.parent!.find('btnAgree')!);
  await game.waitForText(`${HOME}/card/name`, name);
  await game.tap(`${HOME}/top/btn_back`);
});

it('joins the team that a bot has called for in the chat', async () => {
  await game.open('socialize', GameModule.Socialize, 'team');
  await tapLast(`${PANEL}/prefab_socialize_team`, 'btn_goto');
  await game.waitFor('prefab_teambattle_team');
  expect(findNode('socialize')).toBeUndefined();
});
