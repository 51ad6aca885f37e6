import { getText } from '../../../core/text/LanguageMgr';
import { tween } from '../../../engine/motion/tween/Tween';
import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { GameModule } from '../../../names/GameModule';
import { MatchPanel, type PanelSettings } from '../MatchPanel';

const STANDS_AT = 180;
const RESTS_AT = 600;
const SLIDE_TIME = 0.2;
/** Seconds of the match clock. */
const STAND_TIME = 2;

/** The banner of a coach's skill. It slides in from his team's side while the match goes on. */
export class BattleCoach extends MatchPanel {
  protected readonly settings: PanelSettings = { prefab: 'prefab_battle_coach', layer: 'layer2', edge: 'top' };
  protected override readonly isSpare = true;

  /** The entry has the coach's name and picture, and its own name as `skillName`. */
  show({ id, pic, name = '', skillName = '', intro }: SkillEntry): void {
    const isHost = this.battle.data.attTeam.coaches?.some(coach => coach.id === id);
    const banner = this.nodes.part(isHost ? 'host' : 'guest');
    const slideTo = (x: number) => tween(banner.root).to(SLIDE_TIME, { x: isHost ? -x : x });
    this.ui.active = true;
    this.animate(slideTo(STANDS_AT).call(() => banner.wait(STAND_TIME, () => this.animate(slideTo(RESTS_AT)))));
    banner.setPicture('sprite_head', [`sprite_portrait_half_${pic}`, GameModule.CoachRoleHalf]);
    banner.setText('label_name', name);
    banner.setText('label_name_skill', skillName);
    banner.setText('rich_intro', getText('text00014', (intro ?? '').replace('\\n', '\n')));
  }
}
