import { toast } from '../../common/tips/toast';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { atLeastAMinute } from '../../core/util/texts/durationTexts';
import type { ArgsOf } from '../../core/view/Views';
import type { BannerRecord } from '../../model/records/activities/BannerRecord';
import { GameModule } from '../../names/GameModule';
import { Actions } from '../../net/Network';
import type { ActionAnswering } from '../../net/Replies';
import { clubLeagueEntry, cupEntry, type Entry, worldEntry } from './entries';

type BannerText = (record: BannerRecord) => string;

/** A cross-server competition, whose button tells how it stands. */
export interface Banner extends Entry {
  action: ActionAnswering<BannerRecord>;
  /** Its emblem, once the record is there. */
  icon?: string;
  /** By step. */
  texts: BannerText[];
  press(record?: BannerRecord): void;
}

const NOT_RUNNING = 0;
const WORLD_EVENT_OVER = 4;

const says = (key: string) => () => getText(key);

const dates = ({ startTime, endTime }: Pick<BannerRecord, 'startTime' | 'endTime'>) =>
  [startTime, endTime].map(Tool.ms2ymd);

const signUp: BannerText = ({ cd }) => getText('text00469', Tool.ms2DHM3(atLeastAMinute(cd)));
const season: BannerText = record => getText('text00471', record.season, ...dates(record));
const running: BannerText = record => getText('text00478', ...dates(record));
const rest: BannerText = ({ nextMatchInfo: next }) =>
  next ? getText('text00473', ...dates(next)) : getText('text00474');

function enter<Path extends string, Module extends string>(
  { step }: BannerRecord,
  path: Path,
  module: Module,
  ...args: ArgsOf<Module, Path>
): void {
  if (step === NOT_RUNNING) toast('text00466');
  else void gcore.uiMgr.openPanel(path, module, ...args);
}

export const banners: readonly Banner[] = [
  {
    ...clubLeagueEntry,
    action: Actions.KKFMatchGetBannerInfo,
    icon: 'enter/sprite_icon_kfmatch3',
    texts: [says('text00468'), signUp, season, rest],
    press: record => record && enter(record, 'prefab_kfmatch_enter2', GameModule.KF_Match_Enter),
  },
  {
    ...cupEntry,
    action: Actions.SSPCupGetBannerInfo,
    icon: 'enter/sprite_icon_supercup3',
    texts: [says('text00475'), signUp, season, season, season, rest],
    press: record => record && enter(record, 'prefab_spcup_enter2', GameModule.SPCup_Enter, record),
  },
  {
    ...worldEntry,
    action: Actions.WorldCupGetBannerInfo,
    texts: [says('text00475'), signUp, running, running, says('text18513')],
    press(record) {
      if (!record) toast('text00466');
      else if (record.step === WORLD_EVENT_OVER) toast('text18512');
      else enter(record, 'prefab_worldcup_enter', GameModule.WorldCup_Enter, record);
    },
  },
];
