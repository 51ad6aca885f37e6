import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../../core/view/widgets';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import { textOf } from '../../../model/const/display/textOf';
import type { LineupEntry } from '../../../model/records/squad/FormationRecord';
import { ColorAuto } from '../../../names/ColorAuto';
import { GameModule } from '../../../names/GameModule';
import { showOrHide } from '../../../widgets/cards/pictures';
import { halfPortrait } from '../../../widgets/cards/playerPictures';
import { headlineOf, jerseyText } from '../rules';
import type { EmbattleNode } from './EmbattleNode';

/** What the slots tell of their players. */
export enum PropertyType {
  Health = 0,
  Skill = 1,
  Property = 2,
  SkillVideo = 3,
  Role = 4,
}

const LABELS = ['label_name', 'energy', 'hp', 'attr', 'label_skill', 'label_number', 'label_link', 'role'] as const;

/** Fills the labels of a view, and answers which they are. */
type Filler = (slot: EmbattleNode, entry: LineupEntry) => (typeof LABELS)[number][];

const attrCharMap = {
  intercept: 'text01387',
  'low-pass': 'text01388',
  resist: 'text01389',
  keep: 'text01390',
  'high-pass': 'text01391',
  kick: 'text01392',
};
/** The one player whose headline is his attack. */
const DRIBBLER = 1063;
const BAR_COLORS = { red: '#EF1F37', blue: '#29bcf3' };

const share = (value: number) => Math.max(0, Math.min(1, value || 0));

function updateHp({ ui, team }: EmbattleNode, matchHp: number, hp: number): void {
  const [slider, surplus] = ['sprite_slider', 'sprite_white'].map(name => ui.find(`hp/${name}`)!.get(Sprite)!);
  setLabel(ui.find('hp/label_hp'), matchHp);
  slider.color = BAR_COLORS[team];
  slider.fillRange = share(matchHp / hp);
  surplus.node.active = matchHp > hp;
  surplus.fillRange = share((matchHp - hp) / hp);
}

const FILLERS: Record<PropertyType, Filler> = {
  [PropertyType.Health](slot, { matchHp, attrs }) {
    if (matchHp != null) {
      updateHp(slot, matchHp, attrs.hp);
      return ['label_name', 'hp'];
    }
    setLabel(slot.ui.find('energy/label_name'), getText('text00672'));
    setLabel(slot.ui.find('energy/label_num'), attrs.hp);
    return ['label_name', 'energy'];
  },

  [PropertyType.Skill]({ ui }, { analyze4, numberSkill }) {
    const color = numberSkill?.legend === 1 ? ColorAuto.Yellow : ColorAuto.White;
    setLabel(ui.find('label_skill'), analyze4 || getText('text00304'));
    setLabel(ui.find('label_number'), jerseyText(numberSkill) ?? getText('text01393'), `#${color}`);
    return ['label_skill', 'label_number'];
  },

  [PropertyType.Property]({ ui }, entry) {
    const [word, value] = headlineOf(entry);
    const isDribbler = entry.memberId === DRIBBLER;
    setLabel(ui.find('attr/label_name'), isDribbler ? getText('text00673') : (textOf(attrCharMap, word) ?? ''));
    setLabel(ui.find('attr/label_num'), isDribbler ? entry.attrs.att : value);
    return ['label_name', 'attr'];
  },

  [PropertyType.SkillVideo]({ ui }, { greatMemberSkill, videoSkill }) {
    setLabel(ui.find('label_link'), greatMemberSkill?.name ?? getText('text00304'));
    setLabel(ui.find('label_skill'), videoSkill?.name ?? getText('text00304'));
    return ['label_link', 'label_skill'];
  },

  [PropertyType.Role](slot, { lv, pic, quality, sp }) {
    const role = slot.ui.find('role')!;
    setLabel(role.find('label_lv'), `lv.${lv}`);
    slot.setSpriteFrame(role.find('sprite_role'), ...halfPortrait(pic));
    showOrHide(slot, role.find('sprite_type'), sp === 1 && `texture/membertag/tag${quality}_${sp}`, GameModule.Common);
    return ['label_name', 'role'];
  },
};

/** Shows the labels of a view on a slot, and hides all others. */
export function showLabels(slot: EmbattleNode, view: PropertyType): void {
  const shown = slot.data ? FILLERS[view](slot, slot.data) : [];
  for (const name of LABELS) setShown(slot.ui.find(name), shown.includes(name));
}
