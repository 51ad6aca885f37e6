import type { GreatMemberScreen } from '../../../common/roledetail/popups/Mingrenskillsmall';
import { afterLostAnswer } from '../../../common/screen/afterLostAnswer';
import { TabHost } from '../../../common/screen/TabHost';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { currencyPicture } from '../../../common/shop/prices';
import { toast } from '../../../common/tips/toast';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import { registerComponent } from '../../../engine/scene/registry';
import type { GreatMemberRecord, GreatMemberStep } from '../../../model/records/squad/GreatMemberRecord';
import { GameModule } from '../../../names/GameModule';
import { NOT_OWNED } from '../../../names/squad/growth';
import { Actions, Network } from '../../../net/Network';
import { fillListCard } from '../listCard';
import { showLegend } from './legendFace';
import { heldOf } from './legendTexts';
import { TraitsPage } from './TraitsPage';

const STEP = 'window/details/step';
const SLOT = 'window/slot';
const TELL_GUIDE = 0.1;

const canRise = ({ ownedPiece, piece, star, maxStar }: GreatMemberRecord) =>
  (ownedPiece ?? 0) >= piece && star < maxStar;

/** One great member: combines him, gives him stars, ties him to a player, and refines his traits. */
export class MingRenTangDetail extends WindowDialog implements GreatMemberScreen {
  declare args: [greatMemberId: number, opener?: unknown, onClosed?: () => void];
  private members: GreatMemberRecord[] = [];
  private tabs!: TabHost<'details' | 'traits'>;
  private traits!: TraitsPage;

  /** Fetches all great members, and redraws. */
  readonly updateUIBase = (done?: () => void): void => {
    const show = ({ data }: { data: { greatMemberInfo: GreatMemberRecord[] } }) => {
      this.members = data.greatMemberInfo;
      const member = this.getMemberInfo(this.args[0]);
      if (!member) return this.handleClose();
      this.draw(member);
      done?.();
    };
    const otherwise = this.whileOpen(() => this.members.length || this.handleClose());
    Network.Instance.ask(Actions.GreatMemberGetInfo, this.whileOpen(show), otherwise);
  };

  getMemberInfo(id: number): GreatMemberRecord | undefined {
    return this.members.find(({ greatMemberId }) => greatMemberId === id);
  }

  protected onOpen(): void {
    const onEnter = () => this.showDot();
    this.traits = new TraitsPage(this, this.refresh);
    this.tabs = new TabHost(this, 'window/tabs', {
      details: { page: 'window/details', onEnter },
      traits: { page: 'window/traits', onEnter },
    });
    this.updateUIBase(() => this.tabs.select('details'));
    // Refining whose answer has got lost may have taken the last item. The next one costs diamonds.
    afterLostAnswer(this, this.refresh);
  }

  protected override onLeave(): void {
    this.args[2]?.();
  }

  private readonly refresh = (): void => this.updateUIBase();

  private draw(member: GreatMemberRecord): void {
    this.setShown('window/tabs/traits', !!member.openFeature);
    showLegend(this, member, this);
    this.showPartner(member);
    this.showStep(member);
    this.traits.show(member);
    this.showDot();
  }

  private showDot(): void {
    const member = this.getMemberInfo(this.args[0]);
    this.tabs.setDot('details', this.tabs.current === 'traits' && !!member && canRise(member));
  }

  private showPartner(member: GreatMemberRecord): void {
    const { equipMemberId, memberInfo, star } = member;
    const holder = this.getNode(`${SLOT}/holder`)!;
    this.setShown('window/label_nolink', !equipMemberId);
    this.setShown('window/link', !!equipMemberId);
    this.setShown(`${SLOT}/empty`, !equipMemberId);
    this.setShown(`${SLOT}/redTip`, star > NOT_OWNED && !equipMemberId);
    this.findComponent(`${SLOT}/empty/plus`, Sprite)!.gray = star === NOT_OWNED;
    this.onClickNode(SLOT, () => this.choosePartner(member));
    this.onClickNode('window/link/btn_untie', () =>
      Network.Instance.send(Actions.GreatMemberTakeOff, this.refresh, equipMemberId),
    );
    holder.destroyChildren();
    if (!equipMemberId || !memberInfo) return;
    this.loadPrefab('prefab_roleCard', GameModule.Role, prefab => {
      if (member !== this.getMemberInfo(member.greatMemberId)) return;
      const card = holder.addChild(prefab.instantiate());
      fillListCard(this, card, memberInfo, TELL_GUIDE);
      this.onClickNode(card, () => this.choosePartner(member));
    });
  }

  private choosePartner(curInfo: GreatMemberRecord): void {
    if (curInfo.star === NOT_OWNED) return toast('text02162');
    void gcore.uiMgr.openUI('prefab_linkrole', GameModule.Mingrentang, null, { curInfo }, this, this.refresh);
  }

  private showStep(member: GreatMemberRecord): void {
    const { star, maxStar, piece, pic } = member;
    const held = member.ownedPiece ?? 0;
    this.setShown(STEP, star < maxStar);
    this.setShown('window/details/label_max', star >= maxStar);
    this.setSpriteNode(`${STEP}/sprite_piece`, currencyPicture(pic), GameModule.Common, false);
    this.setRichText(`${STEP}/rich_piece`, heldOf(held, piece));
    this.setLabel(`${STEP}/btn_upStar/txt`, getText(star === NOT_OWNED ? 'text00597' : 'text00493'));
    this.setShown(`${STEP}/btn_upStar/redTip`, canRise(member));
    this.findComponent(`${STEP}/btn_upStar`, Sprite)!.gray = held < piece;
    this.onClickNode(`${STEP}/btn_upStar`, () => this.upStar(member));
  }

  private upStar(before: GreatMemberRecord): void {
    const isStarUp = before.star > NOT_OWNED;
    const celebrate = ({ data }: { data: GreatMemberStep }) => {
      void gcore.uiMgr.openUI(
        'prefab_mingrenroleUpStar',
        GameModule.Mingrentang,
        null,
        before.effectIntro1,
        data,
        isStarUp,
        before,
        this.refresh,
      );
    };
    Network.Instance.send(
      isStarUp ? Actions.GreatMemberUpStar : Actions.GreatMemberMergeSkill,
      celebrate,
      before.greatMemberId,
    );
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'mingrentang:prefab_mingrentangWindow': MingRenTangDetail['args'];
  }
}
registerComponent('MingRenTangDetail', MingRenTangDetail);
