import { WindowDialog } from '../../common/screen/WindowDialog';
import { isShort } from '../../common/shop/offer';
import { priceColor } from '../../common/shop/prices';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { setPressable } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { AttrConst } from '../../model/const/display/AttrConst';
import { CoachConst } from '../../model/const/display/CoachConst';
import { triggerGuide } from '../../model/guideEvents';
import type { FormationLevel, FormationLevels } from '../../model/records/squad/coachReplies';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { ATTR_KEYS } from '../../names/squad/attrs';
import { Actions, Network } from '../../net/Network';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { skillIcon } from '../../widgets/cards/playerPictures';

const CELLS = 'window/top/formatGroup/view/content';
const DETAIL = 'window/bot/detail';
const BONUS_LINES = ['txtBuff1', 'txtBuff2'];
const SKILL_COLORS = { open: '676e98', locked: 'a6a7bb' };

/** The name of the attribute, and the percent, of a bonus like "kick_per=0.035". */
function readBonus(bonus: string): [name: string, percent: string] {
  const [key, fraction] = bonus.split('=');
  const attr = ATTR_KEYS.find(other => other === key.split('_')[0]);
  return [attr ? AttrConst.getAttrConst(attr).tag : '', (100 * Number(fraction)).toFixed(1)];
}

/** The club's formations, whose levels are raised here. */
export class CoachFormat extends WindowDialog {
  private fmList: FormationLevel[] = [];
  private selectIndex = 0;
  private cardPfb!: Prefab;
  /** One for each formation, also while a lesson has taken one out of the list to light it. */
  private cells: Node[] = [];

  protected onOpen(): void {
    this.onClickNode('window/btnLv', this.callUpLv);
    this.banBtn('window/btnLv');
    this.loadPrefab('prefab_formatNode', GameModule.Coach, prefab => {
      this.cardPfb = prefab;
      this.fetch();
    });
    User.Instance.removeTipsMap('fmLv');
  }

  private fetch(): void {
    Network.Instance.send(
      Actions.GetCoachFormatInfo,
      this.whileOpen(({ data }) => this.updateUI(data)),
    );
  }

  private updateUI({ buffInfo, fmList }: FormationLevels): void {
    const [bonus, value] = (buffInfo.intro ?? '').split('+');
    this.setLabel('window/top/line/txtLv/num', buffInfo.lv);
    this.setShown('window/top/line/txtBuff', !!buffInfo.intro);
    this.setLabel('window/top/line/txtBuff', getText('text00482', bonus));
    this.setLabel('window/top/line/txtBuff/num', getText('text00368', value ?? ''));

    this.fmList = fmList;
    for (const [index, formation] of fmList.entries()) {
      this.cells[index] ??= this.getNode(CELLS)!.addChild(this.cardPfb.instantiate());
      this.setSinFormat(this.cells[index], formation, index);
    }
    this.clickFormat(this.selectIndex);
    triggerGuide(Events.Event_Guide_Trigger_EnterFormationGroup);
  }

  private setSinFormat(cell: Node, formation: FormationLevel, index: number): void {
    cell.name = formation.name;
    this.showIcon(cell, formation);
    this.setLabel(cell.find('txt_name'), formation.name);
    this.setShown(cell.find('lock'), !formation.have);
    this.onClickNode(cell, () => this.clickFormat(index));
  }

  private showIcon(node: Node, { currLv, pic, have }: FormationLevel): void {
    const frame = node.find('sprite_bg')!.get(Sprite)!;
    frame.gray = !have;
    CardFactory.Instance.setQuality(frame, CoachConst.getFormatQuality(currLv));
    this.setSpriteNode(node.find('sprite_card'), ...skillIcon(pic));
  }

  private clickFormat(index: number): void {
    const formation = this.fmList[index];
    if (!formation) return;
    this.selectIndex = index;
    for (const [i, cell] of this.cells.entries()) this.setShown(cell.find('selected'), i === index);
    this.setShown(DETAIL, formation.have);
    this.setShown('window/bot/lock', !formation.have);
    if (formation.have) this.setDetail(formation);
    else this.setLabel('window/bot/lock/txt', getText('text00483', formation.unlockLv));
    this.setUpLv(formation);
  }

  private setDetail(formation: FormationLevel): void {
    const detail = this.getNode(DETAIL)!;
    this.showIcon(detail.find('formatNode')!, formation);
    this.setLabel(detail.find('txtFormat/txt'), formation.name);
    this.setLabel(detail.find('txtLv/txt'), formation.currLv);

    const bonuses = formation.effect.split('&');
    for (const [i, line] of BONUS_LINES.entries()) {
      this.setShown(detail.find(line), !!bonuses[i]);
      if (!bonuses[i]) continue;
      const [name, percent] = readBonus(bonuses[i]);
      this.setLabel(detail.find(line), getText('text00484', name));
      this.setLabel(detail.find(`${line}/txt`), getText('text00013', percent));
    }

    for (const [i, line] of detail.find('intro')!.children.entries()) {
      const skill = formation.skillList[i];
      const color = skill && SKILL_COLORS[formation.currLv >= skill.skillUnlockLv ? 'open' : 'locked'];
      this.setRichText(line, skill ? getText('text00487', color, skill.skillUnlockLv, skill.skillIntro) : '');
    }
  }

  private setUpLv({ have, currLv, maxLv, nextLvCost: [cost] }: FormationLevel): void {
    const color = priceColor(cost);
    this.setRichText('window/txtCost', cost ? getText('text00485', cost.pic, color, cost.currNum ?? 0, cost.num) : '');
    this.setLabel('window/btnLv/txt', getText(currLv === maxLv ? 'text00232' : 'text00486'));
    setPressable(this.getNode('window/btnLv'), have && currLv !== maxLv);
  }

  private callUpLv(): void {
    const {
      id,
      nextLvCost: [cost],
    } = this.fmList[this.selectIndex];
    if (isShort(cost)) return void gcore.uiMgr.openCommUI('item/prefab_itemDetail', null, cost);
    const raised = () => {
      this.fetch();
      this.playEffect();
    };
    Network.Instance.send(Actions.UpCoachFormatLv, this.whileOpen(raised), id);
  }

  private playEffect(): void {
    for (const line of BONUS_LINES) {
      const effect = this.findComponent(`${DETAIL}/${line}/upEffect`, Skeleton);
      if (!effect?.node.parent?.activeInHierarchy) continue;
      effect.node.active = true;
      effect.onComplete = () => this.setShown(effect.node, false);
      effect.play('idle');
    }
  }
}
registerComponent('CoachFormat', CoachFormat);
