import { core } from '../../../core/core';
import type { EventName } from '../../../core/events/EventArguments';
import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import type { BaseView } from '../../../core/view/BaseView';
import { setLabel } from '../../../core/view/widgets';
import { User } from '../../../model/User';
import { ColorAuto } from '../../../names/ColorAuto';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import { popWeight } from '../../../names/screens/popups';
import { view } from '../../goto/openers';
import { TipManager } from '../../tips/TipManager';
import { Rack } from '../buttons/HudButton';
import { queued, setIcon } from '../buttons/rules';
import { Bubble } from './Bubble';
import {
  type CompetitionEntry,
  competitionEntries,
  type MatchBubble,
  matchBubbles,
  noticeOf,
  Step,
} from './competitions';

/** Shows the buttons and bubbles of the competitions between servers, now and whenever their notices change. */
export function watchCompetitions(hud: BaseView): void {
  const watch = (event: EventName, keys: string[], update: () => void) => {
    update();
    core.message.on(event, update, hud);
    // A notice that the server takes back has no event of its own.
    core.message.on(Events.Event_TipsPushInfoHasInit, () => keys.some(noticeOf) || update(), hud);
  };
  for (const entry of competitionEntries) watch(entry.event, entry.keys, () => updateEntry(hud, entry));
  for (const row of matchBubbles) {
    const bubble = new Bubble(hud, row.name);
    watch(row.event, [row.key], () => updateBubble(hud, bubble, row));
  }
}

function updateEntry(hud: BaseView, { name, keys, popup, prefab, module, shown, icon }: CompetitionEntry): void {
  const button = hud.getNode(`${Rack.middle}/${name}`)!;
  const notice = keys.map(noticeOf).find(Boolean);
  button.active = !!notice && (shown?.(notice) ?? true);
  if (!notice) return;
  if (icon) setIcon(hud, button, icon(notice));
  if (notice.step === Step.waiting) setLabel(button.find('txt'), Tool.ms2DH(notice.cd ?? 0), `#${ColorAuto.Yellow}`);
  else if (notice.step) setLabel(button.find('txt'), getText('text00526'), `#${ColorAuto.Green}`);
  const announce = queued(popup, popWeight.KfMatch, view(prefab, module));
  hud.onClickNode(button, announce);
  if (!User.Instance.hasExctueToday(prefab)) announce();
}

function updateBubble(hud: BaseView, bubble: Bubble, { key, question, open, icon }: MatchBubble): void {
  const notice = noticeOf(key);
  if (!notice) return bubble.hide();
  if (icon) hud.setSpriteNode(bubble.button, `texture/icon/${icon(notice)}/spriteFrame`, GameModule.Common, false);
  const go = () => {
    open(notice);
    User.Instance.removeTipsMap(key);
    bubble.hide();
  };
  bubble.show(() => TipManager.Instance.showWindow(question(notice), getText('text00298'), null, go));
}
