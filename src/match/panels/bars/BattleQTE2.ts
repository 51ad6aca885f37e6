import { getText } from '../../../core/text/LanguageMgr';
import { AttSide, BattleFlow } from '../../../names/match/BattleConst';
import { upTo } from '../../../names/upTo';
import { halfPortrait } from '../../../widgets/cards/playerPictures';
import type { PlayerActor } from '../../actors/PlayerActor';
import { SIDES, type Side, share } from '../figures';
import { MatchPanel, type PanelSettings } from '../MatchPanel';
import type { PanelNodes } from '../PanelNodes';

const BAR_WIDTH = 201.2;
const SLIDE_TIME = 0.5;
const SUPPORTERS = 5;

const barWidth = ({ data }: PlayerActor): number => BAR_WIDTH * share(data.hp, data.maxHp);

/** The duel panel: the attacker and his first marker with their health, and what each deals to the other. */
export class BattleQTE2 extends MatchPanel {
  protected readonly settings: PanelSettings = {
    prefab: 'prefab_battle_qte2',
    layer: 'layer1',
    edge: 'bottom',
    readyLog: '[Battle][BattleQTE] battle qte init finish',
  };
  /** Who is shown in this duel, by his card. */
  private readonly duellists = new Map<PanelNodes, PlayerActor>();

  /** Call it before the damage is dealt: it shows the health from before. */
  show(): void {
    const board = this.battle.blackBoard;
    this.ui.active = true;
    this.duellists.clear();
    if (board.flow === BattleFlow.shoot) return;
    const [attacker, dealt, taken] =
      board.flow === BattleFlow.pass
        ? [board.passer, board.passer_att_dam, board.passer_def_dam]
        : [board.ballOwner, board.break_att_dam, board.break_def_dam];
    const [attacking, defending] = board.attSide === AttSide.left ? SIDES : [...SIDES].reverse();
    const markers = attacker?.resists ?? [];
    this.fill(this.cardOn(attacking), getText('text01271', dealt), attacker, []);
    this.fill(this.cardOn(defending), getText('text01272', taken), markers[0], markers.slice(1));
  }

  /** The bars slide to the players' present health. */
  showDam(): void {
    for (const [card, player] of this.duellists) {
      const bar = card.get('hp/sprite_hp');
      card.setText('hp/label_hp', player.data.hp);
      this.battle.tween.doNum(bar.width, barWidth(player), SLIDE_TIME, width => {
        if (this.duellists.has(card)) bar.width = width;
      });
    }
  }

  close(): void {
    this.hide();
  }

  /** Each side has a card for the user and one for the opponent. */
  private cardOn(side: Side): PanelNodes {
    const isUsers = (side === 'right') === this.battle.isGuest;
    this.nodes.hide(`${side}_info_${isUsers ? 'enemy' : 'user'}`);
    return this.nodes.part(`${side}_info_${isUsers ? 'user' : 'enemy'}`);
  }

  private fill(card: PanelNodes, damage: string, player: PlayerActor | undefined, supporters: PlayerActor[]): void {
    card.root.active = !!player;
    if (!player) return;
    this.duellists.set(card, player);
    card.setPicture('head/sprite_head', halfPortrait(player.data.pic));
    card.get('hp/sprite_hp').width = barWidth(player);
    card.setText('hp/label_hp', player.data.hp);
    card.setText('info1/label_info', damage);
    for (const k of upTo(SUPPORTERS)) {
      const supporter = supporters[k - 1];
      card.setShown(`support/node${k}`, !!supporter);
      if (supporter) card.setPicture(`support/node${k}/sprite_head`, halfPortrait(supporter.data.pic));
    }
  }
}
