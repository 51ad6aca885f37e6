import { claim } from '../../../common/claim/claim';
import { RecordList } from '../../../common/screen/RecordList';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import type { BaseView } from '../../../core/view/BaseView';
import { setLabel, setRichText, setShown } from '../../../core/view/widgets';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import type { Node } from '../../../engine/scene/Node';
import { Button } from '../../../engine/widgets/Button';
import { GameModule } from '../../../names/GameModule';
import { TechReward } from '../../../names/society/plaza';
import { Actions, Network } from '../../../net/Network';
import type { Association, TechLevel } from '../records';

const ROW_HEIGHT = 190;
/** So many rows stand above the current level's. */
const ROWS_ABOVE = 2;
const SCROLL_SECONDS = 0.2;

const share = (value: number) => Math.max(0, Math.min(1, value));

/** How far the halves of the line above and below a level's mark are filled. `progress` is the level with its fraction. */
export const lineFills = (lv: number, progress: number): [upper: number, lower: number] => [
  share(2 * (progress - lv) + 1),
  share(2 * (progress - lv)),
];

/** The hall's second tab: the association's levels, with their technologies and rewards. */
export class UnionScienceView {
  private readonly levels: RecordList<TechLevel>;
  private readonly progress: number;

  constructor(
    private readonly view: BaseView,
    { lv, exp, needExp }: Association,
  ) {
    this.progress = lv + (needExp > 0 ? share(exp / needExp) : 0);
    this.levels = new RecordList(
      view,
      'content/scienceContent/tableView',
      'prefab_science_lineNode',
      (row, level, index) => this.fill(row, level, index),
    );
    this.fetch(() => {
      const above = this.levels.records.findIndex(level => level.lv === lv) - ROWS_ABOVE;
      if (above > 0) this.levels.scrollToOffset(ROW_HEIGHT * above, SCROLL_SECONDS);
    });
  }

  private fetch(onShown?: () => void): void {
    Network.Instance.send(
      Actions.UnionScienecGetInfo,
      this.view.whileOpen(({ data }) => {
        this.levels.show([...data.list].sort((a, b) => a.lv - b.lv));
        onShown?.();
      }),
    );
  }

  private fill(row: Node, level: TechLevel, index: number): void {
    const { lv, state, rewardState, reward } = level;
    const canClaim = rewardState === TechReward.claimable;
    setLabel(row.find('level/txtLv'), getText('text01140', lv));
    setShown(row.find('level/can'), canClaim);
    setShown(row.find('level/lock'), state === 0);
    row.find('level')!.get(Button)!.interactable = canClaim;
    this.view.onClickNode(row.find('level'), () =>
      claim(Actions.UnionScienecGetReward, [0], { refetch: () => this.fetch() }),
    );

    for (const [i, fill] of lineFills(lv, this.progress).entries())
      row.find(`slider${i + 1}/progress`)!.get(Sprite)!.fillRange = fill;
    setShown(row.find('slider1'), index > 0);
    setShown(row.find('slider2'), index < this.levels.records.length - 1);

    setShown(row.find('reward'), rewardState === TechReward.notYet);
    setShown(row.find('rewardAnimNode'), canClaim);
    const text = reward[0] ? getText('text01141', reward[0].pic, reward[0].num) : '';
    for (const path of ['reward/txt', 'rewardAnimNode/txt']) setRichText(row.find(path), text);
    for (const [i, slot] of row.find('techContent')!.children.entries()) this.fillTech(slot, level, i);
  }

  private fillTech(slot: Node, { techList, state }: TechLevel, index: number): void {
    const tech = techList[index];
    slot.active = !!tech;
    if (!tech) return;
    for (const part of ['bg', 'skill']) slot.find(part)!.get(Sprite)!.gray = state === 0;
    setLabel(slot.find('txt'), tech.name);
    this.view.setSpriteNode(slot.find('skill'), `icon/${tech.pic}`, GameModule.UnionUI);
    this.view.onClickNode(
      slot,
      () => void gcore.uiMgr.openCommUI('role/prefab_comRoleSkillDetail', null, tech, 2, undefined, true),
    );
  }
}
