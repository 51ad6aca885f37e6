import { RecordList } from '../../common/screen/RecordList';
import { type Tab, TabHost } from '../../common/screen/TabHost';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { setLabel, setShown } from '../../core/view/widgets';
import { Label } from '../../engine/draw/text/Label';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { User } from '../../model/User';
import { ActivityId } from '../../names/activities/ActivityId';
import { GameModule } from '../../names/GameModule';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { openTipDetail, rewardText, showPool } from './notes';
import type { NoteGroup, SeasonResultsInfo } from './records';

const TABS = ['btnResults', 'btnKeep', 'btnReset', 'btnRework'] as const;
const NOTES = { btnKeep: 'tab1', btnReset: 'tab2', btnRework: 'tab3' } as const;
const RESULTS = 'window/content/results';
const OVERLORD_REWARDS = 3;

const CUPS = [
  { pools: [23, 29], picture: 'cup1', color: '#DF9F05' },
  { pools: [24, 30], picture: 'cup2', color: '#7D8DA9' },
  { pools: [25, 31], picture: 'cup3', color: '#B06E4A' },
];

/** A group's heading, or one of its entries. */
type NoteLine = string | NoteGroup['list'][number];

function placeText(place: number, last: number): string {
  if (place <= 0) return getText('text00304');
  return place > last ? `${last}+` : String(place);
}

/** How the last season ended, and what the new one changes. */
export class SeasonResults extends ActivityWindow<SeasonResultsInfo> {
  declare args: [tag?: number | null];
  protected readonly settings: ActivitySettings = { id: ActivityId.SeasonResults };
  private tabs!: TabHost<(typeof TABS)[number]>;
  private notes!: RecordList<NoteLine>;

  protected onOpen(): void {
    const { playerId, gameSeason } = User.Instance;
    const tab = (page: string): Tab => ({ page: `window/content/${page}`, onEnter: this.redraw });
    core.storage.set(`seasonResultsTip_${playerId}`, String(gameSeason));
    this.model.setTip(false);
    this.notes = new RecordList(this, 'window/content/notes', 'prefab_noteNode', (row, line) =>
      this.fillNote(row, line),
    );
    this.tabs = new TabHost(this, 'window/tabGroup', {
      btnResults: tab('results'),
      btnKeep: tab('notes'),
      btnReset: tab('notes'),
      btnRework: tab('notes'),
    });
    this.tabs.select(TABS[(this.args[0] ?? 1) - 1] ?? 'btnResults');
    this.onClickNode(`${RESULTS}/mid/btn_tip`, () =>
      gcore.uiMgr.openUI('prefab_overlord', GameModule.OverLord, null, OVERLORD_REWARDS),
    );
    this.onClickNode(`${RESULTS}/bot/btn_serverList`, () =>
      gcore.uiMgr.openUI('prefab_mergaServerList', this.module, null, this.info?.mergeServerName ?? []),
    );
  }

  protected draw(info: SeasonResultsInfo): void {
    const { current = 'btnResults' } = this.tabs;
    this.setShown('window/tabGroup/btnRework', !!info.tab3?.length);
    this.tabs.setDot('btnResults', current !== 'btnResults' && !!this.activity?.tip);
    if (current === 'btnResults') this.drawResults(info);
    else this.notes.showFromStart((info[NOTES[current]] || []).flatMap(({ typeName, list }) => [typeName, ...list]));
  }

  private drawResults(info: SeasonResultsInfo): void {
    const { cardShop, closeTime } = info;
    const won = `${RESULTS}/mid/node_reward_1`;
    this.setLabel(`${RESULTS}/top/txt_zuxie`, info.serverRank);
    this.setLabel(`${RESULTS}/top/txt_myServer`, placeText(info.playerRank, 100));
    this.setLabel(`${RESULTS}/top/txt_allServer`, placeText(info.serverPlayerRank, 50));
    this.setLabel(
      `${RESULTS}/bot/txt_time`,
      closeTime && closeTime > 0 ? Tool.ms2ymdh(closeTime) : getText('text01789'),
    );
    this.setShown(won, cardShop != null);
    this.setShown(`${RESULTS}/mid/node_reward_2`, cardShop == null);
    if (cardShop == null) return;

    const cup = CUPS.find(({ pools }) => pools.includes(cardShop)) ?? CUPS[0]!;
    showPool(this, `${won}/kachi`, info);
    this.findComponent(`${won}/kachi/txt`, Label)!.color = cup.color;
    this.setSpriteNode(`${won}/img_cup`, `${cup.picture}/spriteFrame`, this.module);
    this.setRichText(`${won}/txt_reward`, rewardText(info.reward?.[0]));
  }

  private fillNote(row: Node, line: NoteLine): void {
    const isHeading = typeof line === 'string';
    setShown(row.find('node_title'), isHeading);
    setShown(row.find('node_content'), !isHeading);
    if (isHeading) return setLabel(row.find('node_title/txt_title'), line);
    setLabel(row.find('node_content/txt_title'), line.title);
    this.onClickNode(row.find('node_content'), () =>
      openTipDetail(this, line.content.replaceAll(';', '\n'), line.title),
    );
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-seasonresults:prefab_seasonResults': SeasonResults['args'];
  }
}
registerComponent('SeasonResults', SeasonResults);
