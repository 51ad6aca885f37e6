import { enterClub } from '../../../common/goto/enterClub';
import { toast } from '../../../common/tips/toast';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setRichText } from '../../../core/view/widgets';
import { escapeText } from '../../../engine/draw/richtext/escapeText';
import type { Node } from '../../../engine/scene/Node';
import type { ClubShare, ShareData, SharedPrize, TicketShare } from '../../../model/records/society/ChatShares';
import type { ChatMsg } from '../../../model/social/ChatMsg';
import { GameModule } from '../../../names/GameModule';
import { ChatType, ShareType } from '../../../names/society/chat';
import { Actions, Network } from '../../../net/Network';
import { CardFactory } from '../../../widgets/cards/CardFactory';
import type { SocializeHost } from '../SocializePage';
import { chooseSide, isOwn } from './messageRow';

/** The card of a share in its row, and the side of it that shows. */
interface Showing {
  host: SocializeHost;
  card: Node;
  side: Node;
  message: ChatMsg;
}

interface ShareCard<Data> {
  name: string;
  height: number;
  /** Where its buttons stand. */
  x: { own: number; other: number };
  fill(showing: Showing, data: Data): void;
}

const OPEN_TICKET = 1;
const WON = 1;

function write(side: Node, title: string, content: string): void {
  setRichText(side.find('label_type'), title);
  setRichText(side.find('label_content'), content);
}

function fillTicket({ host, card, side }: Showing, ticket: TicketShare): void {
  const { info, quizShareType, status, rewardPoints } = ticket;
  const picks = [escapeText(info[0].host), escapeText(info[0].guest), info.length] as const;
  if (quizShareType === OPEN_TICKET) write(side, getText('text00962'), getText('text00963', ...picks, rewardPoints));
  else if (status === WON) write(side, getText('text00964'), getText('text00965', ...picks, rewardPoints));
  else write(side, getText('text00966'), getText('text00967', ...picks));
  const open = () => void gcore.uiMgr.openUI('prefab_share_guess', GameModule.Share_Guess, null, { shareData: ticket });
  host.onClickNode(card.find('btn_goto'), open);
}

function joinClub(host: SocializeHost, clubId: number): void {
  const leave = () => {
    toast('text00970');
    host.clickClose();
  };
  Network.Instance.send(
    Actions.ShareLook,
    ({ data }) => (data?.autoJoin === 1 ? enterClub({ answered: leave }) : toast('text00005')),
    ChatType.local,
    ShareType.unionTeam,
    clubId,
  );
}

function fillClub({ host, card, side }: Showing, { name, battlePoint, pic, clubId }: ClubShare): void {
  write(side, getText('text00968', escapeText(name)), getText('text00969', battlePoint));
  CardFactory.Instance.setCountry(side.find('sprite_country'), pic);
  host.onClickNode(card.find('btn_goto'), () => joinClub(host, clubId));
}

function fillPrizes(
  { card, side }: Showing,
  title: string,
  prizes: SharedPrize[],
  countOf: (times: number) => string,
): void {
  write(side, title, getText('text00973', prizes.map(({ name }) => escapeText(name)).join('<br/>')));
  for (const [index, button] of buttonsOf(card).entries()) {
    button.active = index < prizes.length;
    if (button.active) setLabel(button.find('label_btn'), countOf(prizes[index].times));
  }
}

const buttonsOf = (card: Node) => card.children.filter(({ name }) => name.startsWith('btn_goto'));
const drawsText = (times: number) => getText('text00972', times);

/** Teams that look for a partner have a tab of their own. */
const cards: { [Type in ShareType]?: ShareCard<ShareData[Type]> } = {
  [ShareType.guess]: { name: 'guess', height: 185, x: { own: 378, other: 497 }, fill: fillTicket },
  [ShareType.unionTeam]: { name: 'union', height: 125, x: { own: 378, other: 497 }, fill: fillClub },
  [ShareType.card]: {
    name: 'card',
    height: 185,
    x: { own: 235, other: 355 },
    fill: (showing, { cards }) => fillPrizes(showing, getText('text00971', cards.length), cards, drawsText),
  },
  [ShareType.equip]: {
    name: 'equip',
    height: 185,
    x: { own: 280, other: 400 },
    fill: (showing, { equips }) =>
      fillPrizes(showing, getText('text00974', equips.length), equips, times => (times ? drawsText(times) : '')),
  },
};

const cardOf = ({ shareType }: ChatMsg): ShareCard<unknown> | undefined => (shareType ? cards[shareType] : undefined);

/** The height of a share's bubble; none for a plain message. */
export const shareHeight = (message: ChatMsg): number | undefined => cardOf(message)?.height;

/** Shows in the part "share" of a row what the message shares, or hides it. */
export function fillShare(host: SocializeHost, share: Node, message: ChatMsg): void {
  const kind = cardOf(message);
  share.active = kind !== undefined;
  if (!kind) return;
  for (const other of share.children) other.active = other.name === kind.name;
  const card = share.find(kind.name)!;
  for (const button of buttonsOf(card)) button.x = isOwn(message) ? kind.x.own : kind.x.other;
  kind.fill({ host, card, side: chooseSide(card, message), message }, message.shareData);
}
