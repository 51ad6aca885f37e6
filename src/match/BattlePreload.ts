import type { MemberRecord } from '../model/records/match/MemberRecord';
import { Effect } from '../names/match/Effect';
import { LinkSkill, Skill } from '../names/match/skills';
import type { BattleEngine } from './BattleEngine';

/** The effects that a skill shows. One node of each is enough to have its assets at hand. */
const effect_map: Record<string, Effect[]> = {
  [Skill.wxwb]: [Effect.skill_wxwb],
  [Skill.xjfj]: [Effect.skill_xjfj],
  [Skill.gs]: [Effect.skill_gs],
  [Skill.empj]: [Effect.skill_empj],
  [Skill.asyq]: [Effect.skill_asyq],
  [Skill.mrcf]: [Effect.skill_mrcf],
  [Skill.sys]: [Effect.skill_sys],
  [Skill.mzz]: [Effect.skill_mzz],
  [Skill.clsq]: [Effect.ball_clsq],
  [Skill.ttcs]: [Effect.ball_ttcs],
  [Skill.zqegy]: [Effect.ball_heidong],
  [Skill.bstnl]: [Effect.ball_bstnl],
  [Skill.gwzy]: [Effect.ball_gwzy],
  [Skill.yhcd]: [Effect.skill_yhcd],
  [Skill.hxhjc]: [Effect.skill_hxhjc, Effect.ball_hxhjc],
  [Skill.bsmc]: [Effect.skill_bsmc],
  [Skill.xjttfj]: [Effect.skill_xjttfj_lf, Effect.skill_xjttfj_lf2, Effect.skill_xjttfj_nd],
  [Skill.ldjds]: [Effect.ball_ldjds, Effect.skill_ldjds],
  [Skill.bfgr]: [Effect.skill_bfgr],
  [Skill.htezw]: [Effect.skill_htezw],
  [Skill.ttzd]: [Effect.skill_ttzd],
  [LinkSkill.xwz]: [Effect.link_xwz],
  [LinkSkill.xzbw]: [Effect.link_xzbw],
  [LinkSkill.fjlx]: [Effect.ball_fjlx],
  [LinkSkill.sdzs]: [Effect.link_sdzs],
  [LinkSkill.txfc]: [Effect.link_txfc],
  [LinkSkill.sjhf]: [Effect.skill_sjhf],
  [LinkSkill.hlfr]: [Effect.skill_hlfr],
};

function effectsOf({ skills, linkPlayer }: MemberRecord): Effect[] {
  const listed = (held: { action: string }[]) => held.flatMap(({ action }) => effect_map[action] ?? []);
  const ofPartner = linkPlayer?.skills.length ? [Effect.link_bianshen, ...listed(linkPlayer.skills)] : [];
  return [...listed(skills), ...ofPartner];
}

/** Fills the pool with the effects of both teams' skills while the first round is played, so that no skill waits for its own. */
export class BattlePreload {
  constructor(private readonly battle: BattleEngine) {}

  /** Adds the fetches to the match's load queue. */
  startPreload(): void {
    const { data, factory, loadResTask } = this.battle;
    for (const effect of new Set([...data.attTeam.member, ...data.defTeam.member].flatMap(effectsOf)))
      loadResTask.add(next =>
        factory.getEffect(effect, node => {
          factory.returnEffect(effect, node);
          next();
        }),
      );
  }
}
