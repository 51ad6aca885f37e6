import type { ClubMember, OwnClub } from '../../../model/records/society/ClubInfo';
import { ClubConst } from '../../../names/society/club';
import type { CreateInfo } from '../records';

/** The player's club, and his position in it. */
export class UnionClubModel {
  clubInfo?: OwnClub;
  memberInfo: { memberList: ClubMember[] } = { memberList: [] };
  teamCreateInfo?: CreateInfo;

  get isCap(): boolean {
    return this.clubInfo?.myInfo.pos === ClubConst.cap;
  }

  get isVice(): boolean {
    return this.clubInfo?.myInfo.pos === ClubConst.vice;
  }

  get isMember(): boolean {
    return !this.isCap && !this.isVice;
  }

  setClubInfo(clubInfo: OwnClub): void {
    this.clubInfo = clubInfo;
  }

  setMemberInfo(memberInfo: UnionClubModel['memberInfo']): void {
    this.memberInfo = memberInfo;
  }

  setTeamCreateInfo(info: CreateInfo): void {
    this.teamCreateInfo = info;
  }
}
