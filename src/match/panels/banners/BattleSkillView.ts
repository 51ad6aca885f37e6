import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { SkillType } from '../../../names/match/BattleConst';
import { Skill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import type { PanelSettings } from '../MatchPanel';
import { dressedPortrait } from '../media';
import { CardPanel } from './CardPanel';
import { skillLine } from './skillLine';

interface Banner {
  entry: SkillEntry;
  player: PlayerActor;
  action: string;
}

/** These have their banners at another moment than the shot. */
const SHOWN_ELSEWHERE: string[] = [Skill.ttzd, Skill.sycp, Skill.bwcs, Skill.ldzss];
/** Where the user's and the opponent's banner stand when both are shown. */
const BOTH_Y = [181, -276];

/** The banner of an active skill: who has used it, its name, and what it has done. It does not pause the match. */
export class BattleSkillView extends CardPanel {
  protected readonly settings: PanelSettings = {
    prefab: 'prefab_battle_skill',
    layer: 'layer2',
    readyLog: '[Battle][BattleQTE] battle skillview init finish',
  };
  protected readonly fading = ['fly/sprite_head', 'scale/sprite_bg', 'scale/label_name', 'scale/label_skilladd'];

  /** An entry that is not its player's active skill ends at once. */
  showSingle(entry: SkillEntry | null | undefined, onEnd?: () => void): void {
    const banner = entry && this.bannerOf(entry);
    if (!banner) return onEnd?.();
    this.begin(onEnd, 9);
    this.updateNode(banner, 0);
  }

  /** The last active skill of each side in the shot's frame, and a combination's cut-in. */
  show(onEnd?: () => void): void {
    const { blackBoard, view } = this.battle;
    const entries = [...(blackBoard.shootResult?.skills ?? [])].reverse();
    const shown = entries
      .flatMap(entry => this.bannerOf(entry) ?? [])
      .filter(({ action }) => !SHOWN_ELSEWHERE.includes(action));
    const combination = shown.map(checkHeti).find(skill => !!skill);
    const banners = shown.filter(banner => !checkHeti(banner));
    if (!combination) this.showBanners(banners, onEnd);
    else if (combination.action === Skill.xjttfj) this.showBanners(banners, () => view.showHeti(combination, onEnd));
    else view.showHeti(combination, () => this.showBanners(banners, onEnd));
  }

  private showBanners(banners: Banner[], onEnd?: () => void): void {
    const shown = [true, false].flatMap(isUser => banners.find(({ player }) => player.isUserTeam() === isUser) ?? []);
    if (!shown.length) return onEnd?.();
    this.begin(onEnd, 100);
    for (const [i, banner] of shown.entries()) this.updateNode(banner, shown.length > 1 ? BOTH_Y[i] : 0);
  }

  private bannerOf(entry: SkillEntry): Banner | undefined {
    const player = this.battle.field.getActor(entry.id);
    const skill = player?.skillMap.get(SkillType.active);
    return player && skill && skill.id === entry.skillId ? { entry, player, action: skill.action } : undefined;
  }

  private updateNode({ entry, player, action }: Banner, y: number): void {
    const card = this.anim(player, y);
    const passDam = this.battle.blackBoard.passEvent?.pass?.skillResult?.dam;
    card.setText('scale/label_name', entry.name ?? player.skillMap.get(SkillType.active)?.name ?? '');
    card.setText('scale/label_skilladd', skillLine(action, entry, passDam));
    card.setPicture('fly/sprite_head', dressedPortrait(player));
  }
}

/** A combination that has the id of its player's active skill is shown in that one's place. */
function checkHeti({ entry, player }: Banner): { action: string } | undefined {
  const skill = player.skillMap.get(SkillType.heti);
  return skill?.id === entry.skillId ? skill : undefined;
}
