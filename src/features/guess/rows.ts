import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Picture } from '../../engine/assets/Picture';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { Label } from '../../engine/draw/text/Label';
import { platform } from '../../engine/platform/current';
import type { Node } from '../../engine/scene/Node';
import type { SharedPick } from '../../model/records/society/ChatShares';
import { GameModule } from '../../names/GameModule';
import { hasKickedOff } from './odds';
import type { Fixture, Pickable } from './records';

/** By their codes on the wire. */
const OUTCOMES = [
  { side: 'left', text: 'text00716' },
  { side: 'mid', text: 'text00717' },
  { side: 'right', text: 'text00718' },
];

const PICKED = { color: '#ffffff', outlineWidth: 3 };
const NOT_PICKED = { color: '#000000', outlineWidth: 0 };

/** The dialog of a shared ticket has the same pictures as the quiz, outside any folder. */
const pictureOf = (view: BaseView, folder: string, name: string) =>
  view.module === GameModule.Guess ? `${folder}/${name}` : name;

function showTeamPicture(view: BaseView, node: Node, pic: string, fallback: string): void {
  const sprite = node.get(Sprite)!;
  node.data.pic = pic;
  sprite.picture = null;
  // The cell may show another match by the time the picture comes.
  const show = (picture: Picture) => {
    if (node.data.pic === pic) sprite.picture = picture;
  };
  const fail = () => view.loadSpriteFrame(pictureOf(view, 'team', fallback), view.module, show);
  view.resLoader.loadRemoteImage(gcore.config.teamSpriteUrl + pic, view.whileOpen(show), view.whileOpen(fail));
}

/** Names and badges of both teams. */
export function showTeams(view: BaseView, row: Node, { host, guest, hostPic, guestPic }: Fixture): void {
  setLabel(row.find('host/label_name'), host);
  setLabel(row.find('guest/label_name'), guest);
  showTeamPicture(view, row.find('host/sprite_team')!, hostPic, 'zhuchang');
  showTeamPicture(view, row.find('guest/sprite_team')!, guestPic, 'kechang');
}

function showFixture(view: BaseView, row: Node, match: Fixture): void {
  const { title, matchTime } = match;
  setLabel(row.find('label_title'), [title, Tool.ms2MD1(matchTime), Tool.ms2HM1(matchTime)].join(' / '));
  showTeams(view, row, match);
}

function updateChoose(view: BaseView, row: Node, { choose }: Pickable): void {
  for (const [outcome, { side }] of OUTCOMES.entries()) {
    const isPicked = choose === outcome + 1;
    view.setSpriteNode(row.find(`btn_${side}`), `match/sprite_btn_${side}${isPicked ? 2 : 1}`, view.module, false);
    Object.assign(row.find(`btn_${side}/txt`)!.get(Label)!, isPicked ? PICKED : NOT_PICKED);
  }
}

/** A match with a button for each outcome. A second tap takes a pick back. */
export function fillPickRow(view: BaseView, row: Node, match: Pickable, onPick: () => void): void {
  showFixture(view, row, match);
  updateChoose(view, row, match);
  for (const [outcome, { side, text }] of OUTCOMES.entries()) {
    setLabel(row.find(`btn_${side}/txt`), getText(text, match.bwins[outcome]));
    view.onClickNode(row.find(`btn_${side}`), () => {
      match.choose = match.choose === outcome + 1 ? undefined : outcome + 1;
      updateChoose(view, row, match);
      onPick();
    });
  }
}

function stateOf(match: SharedPick): 'close' | 'open' | 'right' | 'wrong' {
  if (typeof match.correctBwinId === 'number') return match.bwinId === match.correctBwinId ? 'right' : 'wrong';
  return hasKickedOff(match, platform().clock.now()) ? 'open' : 'close';
}

/** A match of a ticket: what was picked, and what has come of it. */
export function fillResultRow(view: BaseView, row: Node, match: SharedPick): void {
  const { bwins, bwinId, correctBwinId } = match;
  const state = stateOf(match);
  const show = (path: string, name: string) =>
    view.setSpriteNode(row.find(path), pictureOf(view, 'caipiao', `sprite_open_${name}`), view.module, false);
  showFixture(view, row, match);
  show('sprite_state', `state_${state}`);
  for (const [outcome, { side }] of OUTCOMES.entries()) {
    setLabel(row.find(`label_${side}`), getText(side === 'mid' ? 'text00717' : 'text00726', bwins[outcome]));
    setShown(row.find(`bg_${side}`), outcome === bwinId || outcome === correctBwinId);
    if (outcome === bwinId) show(`bg_${side}`, state === 'right' ? 'right' : 'ping');
    else if (outcome === correctBwinId) show(`bg_${side}`, 'wrong');
  }
  const isSettled = state === 'right' || state === 'wrong';
  setShown(row.find('sprite_result'), isSettled);
  if (isSettled)
    view.setSpriteNode(row.find('sprite_result'), `texture/icon/sprite_${state}`, GameModule.Common, false);
}
