import type { BattleEngine } from '../BattleEngine';

/** Applies the damage that frames announce. */
export class BattleDam {
  private battle!: BattleEngine;

  init(battle: BattleEngine): void {
    this.battle = battle;
  }

  /** The duel between the passer and his first marker, if he has one. */
  passFlowDam(): void {
    const { blackBoard, view, guide } = this.battle;
    const { passer, passEvent } = blackBoard;
    const marker = passer?.resists[0];
    if (!passer || !marker || !passEvent) return;
    blackBoard.passer_att_dam = passEvent.attDam ?? 0;
    blackBoard.passer_def_dam = (passEvent.defDam ?? 0) + (passEvent.def2Dam ?? 0);
    view.qte.show();
    passer.dam(blackBoard.passer_def_dam);
    marker.dam(blackBoard.passer_att_dam);
    blackBoard.pass_result = !passEvent.attDead;
    // Whom the server keeps on his feet is never shown down.
    if (passer.data.hp > 0 || (passEvent.attDead ?? true)) return;
    guide.trigger.handleBreakDie();
    passer.data.hp = 1;
  }
}
