import { getText } from '../../../core/text/LanguageMgr';
import type { CupSideInfo } from '../../../model/records/match/MatchRecord';
import { effectPairs } from '../../rules/effectPairs';
import { percent } from '../figures';
import { MatchPanel, type PanelSettings } from '../MatchPanel';
import { sideColors } from '../media';

/** What the cheering of its fans brings each team of a cup match. */
export class BattleCheer extends MatchPanel {
  protected readonly settings: PanelSettings = { prefab: 'prefab_battle_cheer', layer: 'layer1', edge: 'top' };
  protected override readonly isSpare = true;

  show(): void {
    const { data, traits, isGuest } = this.battle;
    const sides = traits.cup ? data.metaData : undefined;
    const { left, right } = sideColors(isGuest);
    this.ui.active = true;
    this.fill('host', sides?.hostInfo, left, -71.2);
    this.fill('guest', sides?.guestInfo, right, 0);
  }

  private fill(name: string, info: CupSideInfo | undefined, color: string, labelX: number): void {
    const half = this.nodes.part(name);
    half.root.active = !!info?.guwuFlag;
    if (!info?.guwuFlag) return;
    const bonus = Number(effectPairs(info.guwuEffect)[0]?.[1] ?? 0);
    half.setPicture('sprite_bg', `cheer/sprite_bg_${color}`);
    half.setPicture('sprite_cheer', 'cheer/sprite_guwu');
    half.setText('label_cheer', getText('text00370'));
    half.move('label_cheer', labelX, 4);
    half.setText('label_attrnum', getText('text00349', percent(bonus)));
  }
}
