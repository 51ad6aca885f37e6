/*
 * Draws the card of a skill video and defines the order in which such videos are sorted.
 * `showVideoCard` activates the nested card and passes the record to its component, which fills
 * pictures, marks and stars. The component loads its pictures through one loader of its own and
 * destroys that loader along with itself.
 */
import { ResLoader } from '../../core/assets/ResLoader';
import { setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { SkillVideoPosType } from '../../model/const/display/SkillVideoPosType';
import type { VideoRecord, WornVideo } from '../../model/records/squad/VideoRecord';
import { GameModule } from '../../names/GameModule';
import { VideoState } from '../../names/squad/growth';
import { showAllStars } from '../../widgets/cards/marks/stars';
import { fullPortrait, halfPortrait } from '../../widgets/cards/playerPictures';

/**
 * Also the fallback for a condition without a position class; the card then shows `sprite_pos4`.
 */
const ANY_POSITION = 4;

/**
 * A record without a state counts as active.
 */
export const videoState = ({ state }: WornVideo): VideoState => state ?? VideoState.active;

/** Attackers' videos first, those for every position last. */
export function byPositionClass(a: VideoRecord, b: VideoRecord): number {
  // Higher ranks come first: classes 3, 1 and 4 rank as 3, 1 and -1 and are listed in that order.
  // The -1 keeps class 4 behind even a class 0.
  const rank = ({ condition }: VideoRecord) => {
    const positions = SkillVideoPosType.getVideoPosType(condition) ?? ANY_POSITION;
    return positions === ANY_POSITION ? -1 : positions;
  };
  return rank(b) - rank(a);
}

/** The card of one skill video. */
export class SkillVideoItemCompt extends Component {
  private resLoader?: ResLoader;

  /** `marksState` shows whether it is locked, or ready to be activated. */
  setData(video: WornVideo, marksState = false): void {
    const { node } = this;
    const state = videoState(video);
    const positions = SkillVideoPosType.getVideoPosType(video.condition) ?? ANY_POSITION;
    this.show('roleMask/sprite_role', ...fullPortrait(video.pic));
    this.show('sprite_pos', `texture/skillvideo/sprite_pos${positions}`, GameModule.Common);
    setShown(node.find('lock'), marksState && state === VideoState.locked);
    setShown(node.find('active'), marksState && state === VideoState.ready);
    // Does not depend on `marksState`, unlike the two marks above.
    setShown(node.find('equipped'), state === VideoState.equipped);
    // The wearer's picture is loaded only while its parent is shown.
    if (state === VideoState.equipped) {
      this.show('equipped/view/sprite_role', ...halfPortrait(video.equipMemberPic));
    }
    showAllStars(node.find('starGroup')!, video.star);
    setShown(node.find('starGroup'), video.star > 0);
  }

  override onDestroy(): void {
    // A card that was never filled has no loader.
    this.resLoader?.destroy();
  }

  private show(child: string, path: string, module: string): void {
    // Made with the first picture and shared by all later ones.
    this.resLoader ??= new ResLoader('SkillVideoItemCompt');
    this.resLoader.setSpriteFrame(path, this.node.find(child)?.get(Sprite), module, true, undefined, this.node);
  }
}
registerComponent('SkillVideoItemCompt', SkillVideoItemCompt);

/** Fills the `videoCard` named "skillVideoItem" of a node. */
export function showVideoCard(holder: Node, video: WornVideo, marksState = false): Node {
  // The holder must have this child; its absence is not handled.
  const card = holder.find('skillVideoItem')!;
  card.active = true;
  card.get(SkillVideoItemCompt)?.setData(video, marksState);
  return card;
}
