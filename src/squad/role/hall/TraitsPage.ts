import { seenFirst } from '../../../common/screen/secondTap';
import { isShort } from '../../../common/shop/offer';
import { toast } from '../../../common/tips/toast';
import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import type { BaseView } from '../../../core/view/BaseView';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import type { GreatMemberRecord } from '../../../model/records/squad/GreatMemberRecord';
import { User } from '../../../model/User';
import { GameModule } from '../../../names/GameModule';
import { Actions, Network } from '../../../net/Network';
import { bold, heldOf, numbersIn, traitName } from './legendTexts';

const PAGE = 'window/traits';
const REFINE = `${PAGE}/refine`;
const LINES = [1, 2] as const;
const NO_LOCK = 0;

type Cost = GreatMemberRecord['itemCost'];

const cannotPay = ({ itemCost, diamCost }: GreatMemberRecord) => !itemCost.currNum && isShort(diamCost);

/** Asks, unless the player has ticked this question away today. */
function askOnceADay(key: string, content: string, goOn: () => void, yes = 'text01221'): void {
  const noticeKey = key + User.Instance.playerId;
  const today = Tool.getCurrDay();
  if (core.storage.get(noticeKey, '') === today) return goOn();
  gcore.uiMgr.notice({
    content,
    leftStr: getText(yes),
    leftFunc: goOn,
    rightStr: getText('text01222'),
    rightFunc: () => {},
    noticeKey,
    noticeChooseValue: today,
    noticeUnchooseValue: '',
  });
}

/** A great member's two traits, and the refining that finds better ones. */
export class TraitsPage {
  private member!: GreatMemberRecord;
  /** The line of the last result that the next refining keeps, from 1. */
  private lockPosition = NO_LOCK;
  private bookmarkCost?: Cost;

  constructor(
    private readonly view: BaseView,
    private readonly refresh: () => void,
  ) {
    this.hideRanges();
    view.onClickNode(`${PAGE}/btn_range`, () => this.showRanges());
    view.onClickNode('range/mask', () => this.hideRanges());
    view.onClickNode(`${REFINE}/buttons/btn_refine`, () => this.refine());
    view.onClickNode(`${REFINE}/buttons/btn_replace`, () => this.replace());
    for (const line of LINES)
      view.onClickNode(`${REFINE}/result/line${line}/btn_lock`, () =>
        this.setLock(this.lockPosition === line ? NO_LOCK : line),
      );
  }

  show(member: GreatMemberRecord): void {
    const { view } = this;
    const { canRefined, itemCost, diamCost } = member;
    const hasResult = !!member.refinedIntro1;
    this.member = member;
    for (const line of LINES) {
      view.setRichText(`${PAGE}/feature${line}/txt`, bold(member[`featureIntro${line}`]));
      view.setRichText(`${REFINE}/result/line${line}/txt`, bold(member[`refinedIntro${line}`]));
    }
    view.setShown(REFINE, !!canRefined);
    view.setShown(`${PAGE}/locked`, !canRefined);
    view.setLabel(`${PAGE}/locked/txt`, getText('text02165', member.refinedName, member.refinedSkillLv));
    view.setShown(`${REFINE}/result`, hasResult);
    view.setShown(`${REFINE}/label_none`, !hasResult);
    view.setShown(`${REFINE}/buttons/btn_replace`, hasResult);
    view.findComponent(`${REFINE}/buttons/btn_refine`, Sprite)!.gray = cannotPay(member);
    if (isShort(itemCost)) this.showCost('cost', 'sprite_icon_diam', diamCost);
    else this.showCost('cost', 'sprite_icon_greatrefine', itemCost);
    this.setLock(hasResult ? this.lockPosition : NO_LOCK);
  }

  private showCost(name: string, icon: string, { currNum, num }: Cost): void {
    this.view.setRichText(`${REFINE}/costs/${name}`, `<img src='${icon}' /> ${heldOf(currNum, num)}`);
  }

  private setLock(position: number): void {
    const { view } = this;
    this.lockPosition = position;
    for (const line of LINES) {
      view.setShown(`${REFINE}/result/line${line}/btn_lock`, position === NO_LOCK || position === line);
      view.setShown(`${REFINE}/result/line${line}/btn_lock/locked`, position === line);
    }
    if (position === NO_LOCK) return view.setShown(`${REFINE}/costs/lockCost`, false);
    const show = ({ data }: { data: { bookmarkCost: Cost } }) => {
      this.bookmarkCost = data.bookmarkCost;
      view.setShown(`${REFINE}/costs/lockCost`, this.lockPosition !== NO_LOCK);
      this.showCost('lockCost', 'sprite_icon_refinelock', data.bookmarkCost);
    };
    Network.Instance.send(Actions.GreatMemberGetBookMarkNum, view.whileOpen(show), this.member.greatMemberId, position);
  }

  private refine(): void {
    const { member, lockPosition } = this;
    const lock = lockPosition === NO_LOCK ? undefined : this.bookmarkCost;
    if (cannotPay(member) || isShort(lock)) return toast('text02163');
    // Another press pays for the next traits, and these have not been seen.
    const send = () =>
      Network.Instance.send(Actions.GreatMemberRefine, seenFirst(this.refresh), member.greatMemberId, lockPosition);
    const pay = () => {
      if (!isShort(member.itemCost)) return send();
      askOnceADay('Mingrentang_xilian_zunshi_', getText('text02168', member.diamCost.pic, member.diamCost.num), send);
    };
    if (!member.refinedIntro1) return pay();
    askOnceADay('Mingrentang_xilian_', getText('text18558', lock ? getText('text18557', lock.num) : ''), pay);
  }

  private replace(): void {
    this.setLock(NO_LOCK);
    const send = () => Network.Instance.send(Actions.GreatMemberReplace, this.refresh, this.member.greatMemberId);
    askOnceADay('mingrentang_tihuan_', getText('text02167'), send, 'text01790');
  }

  private showRanges(): void {
    const { view } = this;
    view.loadPrefab('prefab_xilianText', GameModule.Mingrentang, prefab => {
      this.hideRanges();
      for (const { minRefinedIntro: least, maxRefinedIntro: most } of this.member.refinedRange) {
        const line = view.getNode('range/sheet/lines')!.addChild(prefab.instantiate());
        view.setRichText(line.find('name'), traitName(least));
        view.setRichText(line.find('range'), `${numbersIn(least)}%-${numbersIn(most)}%`);
        line.height = Math.max(...line.children.map(({ height }) => height));
      }
      view.setShown('range', true);
    });
  }

  private hideRanges(): void {
    this.view.getNode('range/sheet/lines')?.destroyChildren();
    this.view.setShown('range', false);
  }
}
