import { KnockoutRound } from '../../../names/competitions/tournament';
import { RoundsPage } from './RoundsPage';

/** The quarter-finals, the semi-finals and the two finalists. */
export class Last8Page extends RoundsPage {
  protected readonly rounds: [KnockoutRound, KnockoutRound] = [KnockoutRound.quarterFinal, KnockoutRound.semiFinal];
  protected readonly places: [number, number] = [4, 2];
  protected readonly nodes = 'nodes/node_R';
}
