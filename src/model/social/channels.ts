import type { EventName } from '../../core/events/EventArguments';
import { Events } from '../../names/Events';
import { ChatType } from '../../names/society/chat';

interface Channel {
  event: EventName;
  /** The event carries the message. */
  tellsMessage?: boolean;
}

/** Channels whose live messages are kept, with the event that tells of a new one. */
export const channels: Partial<Record<ChatType, Channel>> = {
  [ChatType.local]: { event: Events.Event_SocialGetNewLocalMsg },
  [ChatType.system]: { event: Events.Event_SocialGetNewLocalMsg },
  [ChatType.unionTeam]: { event: Events.Event_SocialGetNewUnionTeamMsg },
  [ChatType.spCup_jingcai]: { event: Events.Event_SocialGetNewSPCupJingcaiMsg, tellsMessage: true },
  [ChatType.spCup_jingcai2]: { event: Events.Event_SocialGetNewSPCupJingcaiMsg, tellsMessage: true },
  [ChatType.dls_jdss]: { event: Events.Event_SocialGetNewDLSJDSSMsg, tellsMessage: true },
  [ChatType.worldcup_jingcai]: { event: Events.Event_SocialGetNewWorldCupJingcaiMsg, tellsMessage: true },
};

/** Comments that fly over a match: passed on and forgotten. */
export const passingChannels = [ChatType.kfMatch, ChatType.spCup_danmu, ChatType.worldcup_danmu, ChatType.spCup_danmu2];
