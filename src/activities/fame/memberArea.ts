import { showProgress } from '../../common/claim/taskRow';
import { currencyPicture } from '../../common/shop/prices';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { GameModule } from '../../names/GameModule';
import { Actions, Network } from '../../net/Network';
import { Factory } from '../../widgets/cards/Factory';
import type { SuperCard } from './records';

const CLASS_NAMES = ['prefab.prefab_yxcoach.txt2144', 'text02046', 'text02047', 'text02048'];

export const openMember = ({ greatMemberId }: SuperCard): void =>
  void gcore.uiMgr.openUI('prefab_mingrentang_detail', GameModule.Mingrentang, null, greatMemberId);

/** The member who is drawn for, with his pieces; without one, the sign to choose. */
export function showMember(view: BaseView, member: SuperCard | undefined): void {
  const isTop = !!member?.have && member.star === member.maxStar;
  for (const part of ['card', 'piece', 'pieceIcon']) view.setShown(`mid/role/${part}`, !!member);
  view.setShown('mid/role/add', !member);
  view.setShown('mid/role/btn_goto', !!member && !isTop && member.bagItemNum >= member.piece);
  if (!member) return;

  const { bagItemNum, piece } = member;
  Factory.Instance.mingrentangFactory.setCard(view.getNode('mid/role/card')!, member);
  view.setSpriteNode('mid/role/pieceIcon', currencyPicture(member.pic), GameModule.Common, false);
  showProgress(view.getNode('mid/role/piece'), { curr: isTop ? piece : bagItemNum, target: piece });
  view.setLabel('mid/role/piece/label_progress', isTop ? getText('text00491') : `${bagItemNum}/${piece}`);
  view.setLabel('mid/role/btn_goto/txt', getText(member.have ? 'text00493' : 'text00597'));
}

/** The chances of the four classes of results. */
export function showOdds(view: BaseView): void {
  view.setShown('prop', true);
  Network.Instance.send(Actions.GreatCardGetProp, ({ data }) => {
    const classes = [...data.collections].sort((a, b) => a.collection - b.collection).slice(0, CLASS_NAMES.length);
    if (view.markClose) return;
    for (const [index, { collection, prob }] of classes.entries()) {
      view.setLabel(`prop/label_${index + 1}`, getText(CLASS_NAMES[collection - 1] ?? 'text00304'));
      view.setLabel(`prop/label_prop${index + 1}`, `${prob}%`);
    }
  });
}
