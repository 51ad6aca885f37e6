import { tween } from '../../../engine/motion/tween/Tween';
import type { LineUp } from '../../../model/records/match/MatchRecord';
import type { MemberRecord } from '../../../model/records/match/MemberRecord';
import { GameModule } from '../../../names/GameModule';
import { upTo } from '../../../names/upTo';
import { headPortrait, type PicturePath } from '../../../widgets/cards/playerPictures';
import { SIDES } from '../figures';
import { MatchPanel, type PanelSettings } from '../MatchPanel';
import { sideColors } from '../media';
import type { PanelNodes } from '../PanelNodes';
import { type Substitution, substitutions } from './substitutions';

const ROWS = 5;
const PLACES = { left: -188, right: 191 };
/** Seconds of the match clock. */
const SHOW_TIME = 2.5;

type Order = [row: PanelNodes, path: string, picture: string | PicturePath];

/** The substitutions of both sides. It closes by itself. */
export class BattleChangeRole extends MatchPanel {
  protected readonly settings: PanelSettings = { prefab: 'prefab_battle_changerole', layer: 'layer2' };

  show(leftBefore: LineUp, leftAfter: LineUp, rightBefore: LineUp, rightAfter: LineUp, onEnd?: () => void): void {
    const changes = {
      left: substitutions(leftBefore.member, leftAfter.member),
      right: substitutions(rightBefore.member, rightAfter.member),
    };
    const colors = sideColors(this.battle.isGuest);
    const orders = SIDES.flatMap(side =>
      upTo(ROWS).flatMap(k => fillRow(this.nodes.part(`${side}/node${k}`), changes[side][k - 1], colors[side])),
    );
    if (!orders.length) return onEnd?.();
    this.ui.active = true;
    this.ui.siblingIndex = Number.MAX_SAFE_INTEGER;
    let missing = orders.length;
    for (const [row, path, picture] of orders)
      row.setPicture(path, picture, () => --missing === 0 && this.enter(onEnd));
  }

  close(): void {
    this.hide();
  }

  private enter(endFunction?: () => void): void {
    for (const side of SIDES) this.animate(tween(this.nodes.get(side)).delay(0.2).to(0.2, { x: PLACES[side], y: 6 }));
    this.nodes.wait(SHOW_TIME, () => {
      this.close();
      endFunction?.();
    });
  }
}

/** Writes the names, and gives the pictures that the row needs. */
function fillRow(row: PanelNodes, change: Substitution<MemberRecord> | undefined, color: string): Order[] {
  row.root.active = !!change;
  if (!change) return [];
  const players = (['from', 'to'] as const).flatMap((role): Order[] => {
    const { name, pic, line } = change[role];
    row.setText(`label_name_${role}`, name);
    return [
      [row, `sprite_role_${role}`, headPortrait(pic)],
      [row, `sprite_tag_${role}`, [`role/tag/sprite_type_${line}`, GameModule.Common]],
    ];
  });
  return [[row, 'sprite_bg', `changerole/sprite_bg_${color}`], ...players];
}
