import type { PageTurn } from '../../../common/screen/swipe';
import type { BaseView } from '../../../core/view/BaseView';
import { tween } from '../../../engine/motion/tween/Tween';
import type { Node } from '../../../engine/scene/Node';
import type { ChapterRecord, StageEntry } from '../../../model/records/competitions/campaign';
import { STAGES_A_CHAPTER } from '../../../names/competitions/stages';
import { GameModule } from '../../../names/GameModule';
import { isPrologue } from './MissionModel';
import { fillStageNode } from './stageNode';

const ASIDE = 725;
const TURN_SECONDS = 0.5;
/** The places of a page at which the stages of the prologue stand. */
const PROLOGUE_PLACES = [1, 3, 5, 7, 9];

/** The page with a chapter's nine stages, and its twin that carries the old chapter out. */
export class ChapterPages {
  isInAnim = false;
  private readonly MissionNode: Node;
  private readonly viceMissionNode: Node;
  private readonly places: { x: number; y: number }[];
  private shown?: [chapter: ChapterRecord, teamLv: number];

  constructor(
    private readonly view: BaseView,
    private readonly onTap: (stage: StageEntry, place: number) => void,
  ) {
    this.MissionNode = view.getNode('Mission')!;
    this.viceMissionNode = view.getNode('MissionVice')!;
    this.places = Array.from({ length: STAGES_A_CHAPTER }, (_, i) => this.stageAt(i + 1).position);
  }

  stageAt(place: number, page = this.MissionNode): Node {
    return page.find(`mission${place}`)!;
  }

  setInfo(chapter: ChapterRecord, teamLv: number): void {
    this.shown = [chapter, teamLv];
    this.view.setLabel('title/label_txt', chapter.name);
    this.view.setSpriteNode('bg', `textures/sprite_chapter_${chapter.id}`, GameModule.Mission, false);
    this.setArmy(this.MissionNode, chapter, teamLv);
  }

  /** The chapter on show slides out to one side, and this one in from the other. */
  turnTo(chapter: ChapterRecord, teamLv: number, by: PageTurn): void {
    const { MissionNode: main, viceMissionNode: vice } = this;
    const slide = (page: Node, from: number, to: number) => {
      page.x = from;
      return tween(page).to(TURN_SECONDS, { x: to }, { easing: 'quadOut' });
    };
    const end = () => {
      vice.active = false;
      this.isInAnim = false;
    };
    if (this.shown) this.setArmy(vice, ...this.shown);
    this.setInfo(chapter, teamLv);
    this.isInAnim = true;
    this.view.addTween(slide(vice, 0, -by * ASIDE).start());
    this.view.addTween(
      slide(main, by * ASIDE, 0)
        .call(end)
        .start(),
    );
  }

  private setArmy(page: Node, { id, armyList }: ChapterRecord, teamLv: number): void {
    const inPrologue = isPrologue(id);
    for (let place = 1; place <= STAGES_A_CHAPTER; place++) {
      const [node, stage] = [this.stageAt(place, page), armyList[place - 1]];
      node.active = stage !== undefined;
      if (!stage) continue;
      node.position = this.places[((inPrologue && PROLOGUE_PLACES[place - 1]) || place) - 1];
      fillStageNode(this.view, node, stage, { teamLv, inPrologue });
      this.view.onClickNode(node, () => this.isInAnim || this.onTap(stage, place));
    }
    page.active = true;
  }
}
