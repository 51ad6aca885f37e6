import { gcore } from '../../core/gcore';

/** A login gateway for developers' accounts. */
export interface Gateway {
  url: string;
  /** Some gateways lead to one certain machine. */
  ip: string;
  port: string;
}

/** The gateways that the host's configuration offers, by the names that are shown, in its order. */
export function configuredGateways(): Map<string, Gateway> {
  const list = (gcore.config.getConfig('gateways') ?? []) as ({ name: string; url: string } & Partial<Gateway>)[];
  return new Map(list.map(({ name, url, ip = '', port = '' }) => [name, { url, ip, port }]));
}

/** The one that is chosen until the player has chosen. */
export const defaultGateway = (): string => String(gcore.config.getConfig('defaultGateway') ?? '');
