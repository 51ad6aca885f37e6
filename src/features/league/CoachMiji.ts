import { RecordList } from '../../common/screen/RecordList';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setRichText, setShown } from '../../core/view/widgets';
import { registerComponent } from '../../engine/scene/registry';
import { GameModule } from '../../names/GameModule';
import { Actions, Network } from '../../net/Network';
import type { CoachSkillEntry } from './records';

function effectText(intro: string): string {
  const [label, value] = intro.split('+');
  if (value === undefined) return intro;
  return getText(value.includes('%') ? 'text00830' : 'text00831', label, Number.parseFloat(value));
}

/** Lists all that a coach may propose before a league match. */
export class CoachMiji extends WindowDialog {
  protected override readonly settings = { grows: true };

  protected onOpen(): void {
    const list = new RecordList<CoachSkillEntry>(this, 'window/tableview', 'prefab_coach_miji_node', (cell, skill) => {
      this.setSpriteNode(cell.find('sprite_skill'), `texture/coachskills/${skill.pic}`, GameModule.Common);
      setLabel(cell.find('label_skillname'), skill.name);
      setRichText(cell.find('rich_effectdetail'), effectText(skill.intro));
      setShown(cell.find('label_effectmax'), skill.isMaxLv);
    });
    Network.Instance.send(
      Actions.LeagueGetAllCoachSkill,
      this.whileOpen(({ data }) => list.show(data.buffList)),
    );
  }
}
registerComponent('CoachMiji', CoachMiji);
