import { getText } from '../../../core/text/LanguageMgr';
import { GameModule } from '../../../names/GameModule';
import { SkillType } from '../../../names/match/BattleConst';
import { NumberSkill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import type { PanelSettings } from '../MatchPanel';
import { CardPanel } from './CardPanel';

const INTROS: Record<string, string> = {
  [NumberSkill.rpbf]: 'text00378',
  [NumberSkill.wczs]: 'text00379',
  [NumberSkill.qdf]: 'text00380',
  [NumberSkill.hczhg]: 'text00381',
  [NumberSkill.tqjw]: 'text00382',
  [NumberSkill.jzyp]: 'text00383',
  [NumberSkill.lzqs]: 'text00384',
  [NumberSkill.lzqs_1]: 'text18499',
  [NumberSkill.lzqs_2]: 'text18500',
  [NumberSkill.ksfj]: 'text00385',
  [NumberSkill.sfss]: 'text00386',
  [NumberSkill.cqby]: 'text00387',
  [NumberSkill.cqby_1]: 'text18501',
  [NumberSkill.cqby_2]: 'text18502',
  [NumberSkill.lqsb]: 'text00388',
  [NumberSkill.dlss]: 'text00389',
  [NumberSkill.tsjb]: 'text00390',
  [NumberSkill.qdbs]: 'text00392',
  [NumberSkill.wjdd]: 'text18503',
  [NumberSkill.mfqy]: 'text18504',
};

const JERSEY_PARTS = ['fly/sprite_cq', 'fly/sprite_cq_effect', 'scale/cq'];
const PLAIN_PARTS = ['fly/label_number', 'fly/sprite_head', 'scale/sprite_hao', 'scale/label_number'];

/** The cut-in of a shirt number's skill. The match stands while it shows. */
export class BattleNumberSkill extends CardPanel {
  protected readonly settings: PanelSettings = {
    prefab: 'prefab_battle_number_skill',
    layer: 'layer2',
    readyLog: '[Battle][BattleQTE] battle skillview init finish',
  };
  protected readonly fading = ['fly/sprite_head', 'scale/sprite_hao', 'scale/label_number', 'scale/label_intro'];

  /** With `jersey`, it is the card of a legend's shirt. */
  show(player: PlayerActor, onEnd?: () => void, jersey = false): void {
    const code = player.skillMap.get(SkillType.number)?.action;
    if (!code) return onEnd?.();
    this.battle.pause();
    this.begin(onEnd, 100);
    const card = this.anim(player);
    card.show(...(jersey ? JERSEY_PARTS : PLAIN_PARTS));
    card.hide(...(jersey ? PLAIN_PARTS : JERSEY_PARTS));
    for (const path of ['scale/cq', 'scale', 'fly']) card.setText(`${path}/label_number`, code.split('_')[0]);
    if (jersey) card.setPicture('fly/sprite_cq', [`texture/cqnumber/sprite_number${code}`, GameModule.Common]);
    card.setText('scale/label_intro', INTROS[code] ? getText(INTROS[code]) : '');
  }

  override close(): void {
    this.battle.resume();
    super.close();
  }
}
