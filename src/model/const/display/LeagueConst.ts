import { getText } from '../../../core/text/LanguageMgr';

export interface LeagueTexts {
  lv: number;
  name: string;
  simpleName: string;
}

// By tier. The highest tier shares the level, and so the badge, of the one below.
const tiers: readonly [lv: number, name: string, simpleName: string][] = [
  [1, 'text00304', 'text00304'],
  [1, 'text01504', 'text01494'],
  [2, 'text01505', 'text01495'],
  [3, 'text01506', 'text01496'],
  [4, 'text01507', 'text01497'],
  [5, 'text01508', 'text01498'],
  [6, 'text01509', 'text01499'],
  [7, 'text01510', 'text01500'],
  [8, 'text01511', 'text01501'],
  [9, 'text01512', 'text01502'],
  [10, 'text01513', 'text01503'],
  [11, 'text01671', 'text01672'],
  [12, 'text01673', 'text01674'],
  [13, 'text01675', 'text01676'],
  [14, 'text01677', 'text01678'],
  [14, 'text01679', 'text01680'],
];

/** Names of the league's tiers. */
export class LeagueConst {
  static getLeague(tier: number): LeagueTexts {
    const [lv, name, simpleName] = tiers[tier] ?? tiers[0]!;
    return { lv, name: getText(name), simpleName: getText(simpleName) };
  }
}
