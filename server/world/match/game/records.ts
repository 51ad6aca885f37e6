import { awayKit } from '../../../../content/catalogue/kits';
import type { SkillInfo } from '../../../../content/catalogue/skills';
import type { PlayerEntry } from '../../../../src/model/records/match/Frame';
import type { LineUps, MatchRecord, TeamRecord } from '../../../../src/model/records/match/MatchRecord';
import type { LinkPlayer, MemberRecord, SkillRecord } from '../../../../src/model/records/match/MemberRecord';
import { AttSide, SkillType } from '../../../../src/names/match/BattleConst';
import { MAX_SUBSTITUTIONS } from '../../squad/Team';
import type { Athlete } from './Athlete';
import { amountsOf, effectText } from './amounts';
import type { Game } from './Game';
import { coachIdIn, type Side } from './Side';
import { controlRateOf, MATCH_MINUTES } from './turns';

/** Skills of the other kinds travel in the frames in which they act. */
const LISTED: number[] = [SkillType.active, SkillType.number, SkillType.heti];

/** The partner of a player who has been granted a partner's skill. */
const STAND_IN = { name: '名宿', pic: 'legend' };

/** Most lists of most players are empty, and every opening names all players. */
const NONE: never[] = [];

function skillRecord(athlete: Athlete, skill: SkillInfo): SkillRecord {
  const { action, name, pic, type } = skill;
  const effect = effectText(skill, amountsOf(skill, athlete.maxHp));
  return { id: athlete.idOf(skill), action, name, pic, type: type as SkillType, effect };
}

function partnerOf({ member, skills }: Athlete): LinkPlayer | undefined {
  const links = skills.filter(({ type }) => type === SkillType.link);
  if (links.length === 0) return undefined;
  const { name, pic } = member.greatMember ?? STAND_IN;
  return { name, pic, skin: pic, skills: links.map(({ id, action, name, pic }) => ({ id, action, name, pic })) };
}

export function memberRecord(athlete: Athlete): MemberRecord {
  const { id, member, skills, line, x, maxHp, cards } = athlete;
  const { name, pic, quality, star, attrs } = member;
  const costume = skills.find(({ type }) => type === SkillType.skin);
  return {
    id,
    name,
    pic,
    skin: pic,
    avatar: costume ? costume.pic.replace('skin_', '') : member.avatar,
    line,
    x,
    hp: maxHp,
    realStar: star,
    yellowCardNum: cards,
    att: attrs.att,
    def: attrs.def,
    keep: attrs.keep,
    resist: attrs.resist,
    intercept: attrs.intercept,
    kick: attrs.kick,
    pass: attrs.pass,
    ability: member.lv,
    quality,
    skills: skills.filter(({ type }) => LISTED.includes(type)).map(skill => skillRecord(athlete, skill)),
    linkPlayer: partnerOf(athlete),
  };
}

export function playerEntry({ id, hp, maxHp, markers, buffs }: Athlete): PlayerEntry {
  const resists = markers.length > 0 ? markers.map(marker => marker.id) : NONE;
  return { id, hp, maxHP: maxHp, resists, buff: buffs.length > 0 ? buffs.map(({ key }) => ({ key })) : NONE };
}

export function lineUpsOf({ host, guest }: Game): LineUps {
  const controlRate = controlRateOf(host.team, guest.team);
  return {
    attTeam: { member: host.athletes.map(memberRecord), controlRate },
    defTeam: { member: guest.athletes.map(memberRecord), controlRate: Math.round(100 - 100 * controlRate) / 100 },
  };
}

/** How often each side attacks. */
export function attackCounts({ turns }: Game): Pick<MatchRecord, 'attTurn' | 'defTurn'> {
  const attTurn = turns.filter(({ attSide }) => attSide === AttSide.left).length;
  return { attTurn, defTurn: turns.length - attTurn };
}

function identityOf({ team, side }: Side, changeMemberTimes: number): Omit<TeamRecord, 'member' | 'controlRate'> {
  const { id, name, badge, clothes, avatar } = team;
  const coaches = team.coaches.map(({ coachId, index, name, pic, quality, sp, lv, star }) => {
    return { id: coachIdIn(side, coachId), type: index + 1, name, pic, quality, sp, lv, star };
  });
  return { id, name, badge, clothes, avatar, coaches, changeMemberTimes };
}

/** The match as it stands before the kick-off. */
export function matchRecord(game: Game): MatchRecord {
  const { fixture, host, guest } = game;
  const { attTeam, defTeam } = lineUpsOf(game);
  const changes = game.hasHalfTime ? MAX_SUBSTITUTIONS : 0;
  return {
    matchId: fixture.id,
    matchType: fixture.type,
    attType: game.form,
    ...attackCounts(game),
    turns: game.turns,
    totalTime: MATCH_MINUTES,
    initAttScore: host.goals,
    initDefScore: guest.goals,
    needShootout: fixture.shootout ? 1 : 0,
    attTeam: { ...identityOf(host, changes), ...attTeam },
    defTeam: { ...identityOf(guest, changes), ...defTeam, clothes: awayKit(host.team.clothes, guest.team.clothes) },
    bg: fixture.bg,
    metaData: fixture.metaData,
  };
}
