import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { countDown } from '../../core/view/countDown';
import { setLabel } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { GameManager } from '../../model/GameManager';
import { branchGuide } from '../../model/guides';
import { User } from '../../model/User';
import type { GuideLight } from '../guide/GuideLight';

/** The tag of a timed pool in a row of tags. */
export interface EventTag {
  activityId: number;
  /** A `poolTag` of the kit. */
  tagNode: Node;
}

/** How a screen points out its new pools. */
export interface Introduction {
  /** The beginning of the stored flags' keys. */
  storageKey: string;
  /** Key of what the guide says. */
  speech: string;
  light: GuideLight;
  row: Node;
  scrollTo(tagNode: Node, then: () => void): void;
}

/** Counts the pool's time down on its tag, by a text with one place. The tag goes when the time is up. */
export function countTagDown(tagNode: Node, leftTime: number, textKey: string): void {
  const show = (left: number) => setLabel(tagNode.find('label_time'), getText(textKey, Tool.msTurnToHMS(left)));
  countDown(tagNode, leftTime, show, () => {
    tagNode.active = false;
  });
}

/** Puts the tags after the normal one, the highest activity first. */
export function orderTags(tags: readonly EventTag[]): void {
  for (const [i, { tagNode }] of [...tags].sort((a, b) => b.activityId - a.activityId).entries())
    tagNode.siblingIndex = i + 1;
}

/** Points out the first of these tags that the player has not been shown. Answers whether there is one. */
export function introduceNewTag(tags: readonly EventTag[], how: Introduction): boolean {
  // Stored keys end with a blank.
  const keyOf = ({ activityId }: EventTag) => `${how.storageKey}${User.Instance.playerId}_${activityId} `;
  const tag = tags.find(one => one.tagNode.active && core.storage.get(keyOf(one), '0') === '0');
  if (!tag || !GameManager.Instance.hasFinishGuide() || branchGuide.isGuiding()) return false;
  how.scrollTo(tag.tagNode, () => {
    core.storage.set(keyOf(tag), '1');
    how.light.show3(how.row, getText(how.speech), 'brolund', { x: 0, y: 0 }, () =>
      how.light.show(tag.tagNode.find('btn')),
    );
  });
  return true;
}
