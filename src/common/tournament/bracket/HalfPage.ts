import { setLabel } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import type { TournamentTeam } from '../../../model/records/competitions/tournament';
import { KnockoutRound } from '../../../names/competitions/tournament';
import { nameOf, serverText } from '../teams';
import { RoundsPage } from './RoundsPage';

/** The colour of a name and the number of its plate: while the team is in, and when it is out. */
const LOOKS = {
  own: [
    ['#b46650', 3],
    ['#b46650', 2],
  ],
  other: [
    ['#37424E', 1],
    ['#8b9094', 2],
  ],
} as const;

/** Sixteen of the thirty-two, and their first two rounds. */
export class HalfPage extends RoundsPage {
  protected readonly rounds: [KnockoutRound, KnockoutRound] = [KnockoutRound.last32, KnockoutRound.last16];
  protected readonly places: [number, number] = [8, 4];
  protected readonly nodes = 'nodes/nodeR';
  protected override readonly labels = { before: 'text00996', after: 'text00997' };

  protected override updateNode(node: Node, team: TournamentTeam, isOut = false): void {
    const { root } = this;
    const [color, plate] = LOOKS[team.isSelf ? 'own' : 'other'][Number(isOut)];
    const line = root.cup.bracket.halfLine?.(team, this.type) ?? serverText(team.serverName);
    super.updateNode(node, team, isOut);
    setLabel(node.find('label_name'), nameOf(team), color);
    setLabel(node.find('label_server'), line, color);
    root.setSpriteNode(node.find('sprite_bg'), `taotai/sprite_bg_node${plate}/spriteFrame`, root.module, false);
  }
}
