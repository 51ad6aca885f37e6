import type { AdType } from './AdType';

/** What a deployment says for one host. Whatever its file leaves out is as it stands here. */
export const NO_HOST_SETTINGS = {
  /** The publisher's ids of the game and of the host. */
  gid: '',
  pid: '',
  /** Takes the place of `pid` on Apple's devices, on hosts that tell them apart. */
  applePid: '',
  normalKey: '',
  payKey: '',
  /** For the host's attribution of adverts. */
  secret_key: '',
  user_action_set_id: 0,
  /** The host's id of the game. */
  appId: '',
  /** The host's advert units, and spare ones for kinds that have none. */
  adIds: {} as Partial<Record<AdType, string>>,
  extendIds: [] as string[],
  /** The H5 page on which adverts are switched off. */
  withoutAdverts: { gid: '', pid: '' },
  /** The picture of the host's own share menu. */
  shareImage: '',
  /** The host's names of the messages on activities, which are asked for together. */
  activityTemplates: [] as string[],
  /** Where the publisher's pages on a player's data lie. */
  userPagesHost: '',
  /** App ids of other mini programs. */
  programs: { assistant: '', serverSprite: '', gameClub: '' },
  /** Links of the host. In `gameCenter` and `returnVisit`, "{appId}" stands for the game's id, also where it is encoded. */
  links: { review: '', gameClub: '', gameCenter: '', returnVisit: '' },
  /** Addresses of the services behind the publisher's dialogs, without a last slash. */
  services: { window: '', userInfo: '', miniGame: '' },
  /** Without a project nothing is sent. */
  analytics: { appId: '', serverUrl: '', superProperties: { app_name: '', engine_type: '', engine_version: '' } },
  overseasSdkUrl: '',
};

export type HostSettings = typeof NO_HOST_SETTINGS;
