import { getText } from '../../../core/text/LanguageMgr';
import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { effectPairs } from '../../rules/effectPairs';
import { percent } from '../figures';

/** What the texts of skills are filled from. */
interface Use extends SkillEntry {
  /** The numbers of `effect`, in their order. */
  values: number[];
  /** What a skill has dealt on the way of the round's pass. */
  passDam: number;
}

type Line = [text: string, fill?: (use: Use) => (number | undefined)[]];

const value = ({ values }: Use) => [values[0]];
const whole = ({ values }: Use) => [Math.floor(values[0])];
const resist = (use: Use) => [use.resist];
const chance = (use: Use) => [percent(use.kicke ?? 0)];

const LINES: Record<string, Line> = {
  SDJG: ['text01280', value],
  EMPJ: ['text01281', use => [use.skillDam]],
  JJXT: ['text01282'],
  FSBQ: ['text01283', value],
  QWSK: ['text01284', value],
  XJZJ: ['text01285', ({ values, transfer }) => [Math.floor(values[0]) + (transfer?.kick ?? 0), percent(values[1])]],
  ASYQ: ['text01286'],
  MZZ: ['text01287'],
  CLSQ: ['text01288', value],
  GS: ['text01289', use => [use.guishaoDam]],
  SYS: ['text01290', chance],
  XJFJ: ['text01291', value],
  MRCF: ['text01292', value],
  SDSM: ['text01293', whole],
  MHSM: ['text01294', whole],
  QJJ: ['text01295'],
  ZFYTL: ['text01296', use => [use.passDam]],
  CTZJ: ['text01297'],
  MGSJ: ['text01298', value],
  HXHJC: ['text01299', resist],
  SM: ['text01300', chance],
  XFDTT: ['text01301', value],
  FLZZ: ['text01302'],
  YHBY: ['text01303'],
  DGYR: ['text01303'],
  WXWB: ['text01304'],
  YD: ['text00433'],
  ZSGR: ['text01305'],
  CHGR: ['text01306'],
  YHCD: ['text01307'],
  RXCQ: ['text01308'],
  KKKK: ['text01309'],
  BWCS: ['text01310'],
  GQFS: ['text01311', use => [percent(use.reducePassDamValue ?? 0)]],
  WBBS: ['text01312'],
  SYCP: ['text01313'],
  LDZSS: ['text01313'],
  RZCQ: ['text01314', value],
  EYTX: ['text01315'],
  PHSY: ['text01316'],
  ZQEGY: ['text01997'],
  GWZY: ['text18505', resist],
  BSMC: ['text18506'],
  HTEZW: ['text18507'],
  TTZD: ['text18508'],
  BFGR: ['text18509', ({ values }) => [percent(values[0])]],
  DLJGT: ['text01317', whole],
};

const ATTRIBUTES: Record<string, string> = {
  kick: 'text01319',
  keep: 'text01320',
  resist: 'text01321',
  hp: 'text01322',
};

function pairText([name, amount]: [string, string]): string {
  if (ATTRIBUTES[name]) return ` ${getText(ATTRIBUTES[name])}+${amount}`;
  if (name !== 'kicke') return ` ${name}${amount}`;
  return ` ${getText('text01323')}${Number(amount) < 0 ? '' : '+'}${percent(Number(amount))}%`;
}

/** What an active skill has done, in one line. */
export function skillLine(action: string, entry: SkillEntry, passDam = 0): string {
  if (!entry.effect && action === 'JS') return getText('text00433');
  const pairs = effectPairs(entry.effect);
  if (!LINES[action]) return pairs.map(pairText).join('');
  const [text, fill] = LINES[action];
  if (fill && !entry.effect) return '';
  const values = pairs.map(([, amount]) => Number.parseFloat(amount));
  return getText(text, ...(fill?.({ ...entry, values, passDam }) ?? []).map(figure => figure || 0));
}
