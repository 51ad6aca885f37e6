/** Where a kind of server stands: two numbers that go into each request's frame. */
export interface ServerInfo {
  serverId: number;
  /** The server's own number for its kind. */
  serverType: number;
}

/** The server that holds the session. */
export interface GatewayInfo extends ServerInfo {
  sessionId: string;
  wssUrl: string;
}

declare module '../Replies' {
  interface Replies {
    'player@loginFriend': ServerInfo;
    'player@loginChat': ServerInfo;
    'push@module': { module?: { servers?: { friend?: ServerInfo; chat?: ServerInfo } } };
  }
}
