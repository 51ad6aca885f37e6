import { type CellPrefab, commonCells, RecordList } from '../../../common/screen/RecordList';
import { getText } from '../../../core/text/LanguageMgr';
import type { BaseView } from '../../../core/view/BaseView';
import { type MaybeNode, setLabel, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import type { ItemRecord } from '../../../model/records/ItemRecord';
import type { PlayerRecord } from '../../../model/records/PlayerRecord';
import { DropTypes } from '../../../names/DropTypes';
import { GameModule } from '../../../names/GameModule';
import { LaolunsiType } from '../../../names/society/plazaScenes';
import { CardFactory } from '../../../widgets/cards/CardFactory';
import type { Performer, StepRecord } from './records';

/** Cards of one sort: the prefab of one, how it is filled, and its size in a row's strip. */
interface CardSort<T> {
  cell: CellPrefab;
  of(performer: Performer): readonly T[] | null | undefined;
  create(record: T): Node | null;
  fill(card: Node, record: T): void;
  scale: number;
}

const roleCards = (of: CardSort<PlayerRecord>['of']): CardSort<PlayerRecord> => ({
  cell: commonCells.player,
  of,
  create: record => CardFactory.Instance.createCommonRoleCard(record),
  fill: (card, record) => CardFactory.Instance.setCommonRoleCard(card, record),
  scale: 0.62,
});

const equipCards: CardSort<ItemRecord> = {
  cell: commonCells.card,
  of: ({ equips }) => equips?.map(piece => ({ ...piece, dropType: DropTypes.Equip })),
  create: record => CardFactory.Instance.create2(record, null, false),
  fill: (card, record) => CardFactory.Instance.setCard(card, record, null, false),
  scale: 0.7,
};

/** The panel of one performer, by his kind of feat; that of several has an "s" after its name. */
const PANELS = {
  [LaolunsiType.memberCall]: 'member',
  [LaolunsiType.equipCall]: 'equip',
  [LaolunsiType.coach]: 'coach',
  [LaolunsiType.fifaArena]: 'win',
  [LaolunsiType.dianqiu]: 'dianqiu',
};

function fillPerson(holder: Node, { playerName, avatar, serverName }: Performer): void {
  setLabel(holder.find('player/txt'), playerName);
  setLabel(holder.find('player/label_server'), serverName ? getText('text00817', serverName) : '');
  CardFactory.Instance.setAvatarHead(holder.find('player/head/pic')!, avatar);
}

function fillCard(card: MaybeNode, record: PlayerRecord | null | undefined, withGrowth: boolean): void {
  setShown(card, !!record);
  if (card && record) CardFactory.Instance.setCommonRoleCard(card, record, withGrowth, withGrowth);
}

function fillStrip<T>(row: Node, performer: Performer, sort: CardSort<T>): void {
  const strip = row.find('cards/view/content')!;
  fillPerson(row, performer);
  strip.destroyChildren();
  strip.setScale(sort.scale);
  for (const record of sort.of(performer) ?? []) {
    const card = sort.create(record);
    if (card) strip.addChild(card);
  }
}

/** The ten panels of the big screen: one for a single performer and one for several, for each kind of feat. */
export class PerformerPanels {
  /** Each is set up when it is first shown. */
  private readonly fillers = new Map<string, (performers: Performer[]) => void>();

  constructor(
    private readonly view: BaseView,
    private readonly path: string,
  ) {}

  /** Answers the panel that shows now; none for a record without performers or of an unknown kind. */
  show({ type, players }: StepRecord): Node | undefined {
    if (!type || !PANELS[type] || !players?.length) return undefined;
    const isSingle = players.length === 1;
    const name = isSingle ? PANELS[type] : `${PANELS[type]}s`;
    const fill = this.fillers.get(name) ?? this.makeFiller(type, `${this.path}/${name}`, isSingle);
    const panel = this.view.getNode(`${this.path}/${name}`);
    this.fillers.set(name, fill);
    setShown(panel, true);
    fill(players);
    return panel;
  }

  private makeFiller(type: LaolunsiType, panel: string, isSingle: boolean): (performers: Performer[]) => void {
    switch (type) {
      case LaolunsiType.memberCall:
        return this.cardPanel(
          panel,
          isSingle,
          roleCards(({ cards }) => cards),
        );
      case LaolunsiType.coach:
        return this.cardPanel(
          panel,
          isSingle,
          roleCards(({ coaches }) => coaches),
        );
      case LaolunsiType.equipCall:
        return this.cardPanel(panel, isSingle, equipCards);
      case LaolunsiType.fifaArena:
        return this.featPanel(panel, isSingle, 'win', (holder, performer) => this.fillWin(holder, performer, isSingle));
      case LaolunsiType.dianqiu:
        return this.featPanel(panel, isSingle, 'dianqiu', (holder, { card, num = 0 }) => {
          fillCard(holder.find('roleCard'), card, false);
          setLabel(holder.find('txt'), getText('text00934', num));
        });
    }
  }

  private cardPanel<T>(panel: string, isSingle: boolean, sort: CardSort<T>): (performers: Performer[]) => void {
    if (!isSingle) return this.rows(`${panel}/yList`, 'role', (row, performer) => fillStrip(row, performer, sort));
    const list = new RecordList<T>(this.view, `${panel}/itemList`, sort.cell, sort.fill);
    return ([performer]) => list.showFromStart(sort.of(performer) ?? []);
  }

  private featPanel(
    panel: string,
    isSingle: boolean,
    row: string,
    fillFeat: (holder: Node, performer: Performer) => void,
  ): (performers: Performer[]) => void {
    const fill = (holder: Node, performer: Performer) => {
      fillPerson(holder, performer);
      fillFeat(holder, performer);
    };
    return isSingle
      ? ([performer]) => fill(this.view.getNode(panel)!, performer)
      : this.rows(`${panel}/itemList`, row, fill);
  }

  private rows(
    table: string,
    row: string,
    fill: (row: Node, performer: Performer) => void,
  ): (performers: Performer[]) => void {
    const list = new RecordList<Performer>(
      this.view,
      table,
      [`node/prefab_lineNode_${row}`, GameModule.Scene_Laolunsi],
      fill,
    );
    return performers => list.showFromStart(performers);
  }

  private fillWin(holder: Node, { info, num = 0 }: Performer, isSingle: boolean): void {
    const formation = info?.formationInfo;
    setLabel(holder.find('txt'), getText(isSingle ? 'text00935' : 'text00414', num));
    fillCard(holder.find('roleCard'), info?.memberInfo, true);
    fillCard(holder.find('coachCard'), info?.coachInfo, true);
    setShown(holder.find('format'), !!formation);
    if (!formation) return;
    this.view.setSpriteNode(
      holder.find('format/node'),
      `formation/sprite_embattle_${formation.pic}`,
      GameModule.FormationCommon,
    );
    setLabel(holder.find('format/txtLv'), getText('text00010', formation.lv));
  }
}
