import type { World } from '../world/World';

export interface ServiceRequest {
  world: World;
  query: URLSearchParams;
  /** Name and port by which the client reaches this server. */
  host: string;
}

type Service = (request: ServiceRequest) => object;

const services = new Map<string, Service>();

/** Answers an address of this server with JSON: what a client asks before it logs in. */
export function registerService(path: string, service: Service): void {
  if (services.has(path)) throw new Error(`${path} is answered already.`);
  services.set(path, service);
}

export const findService = (path: string): Service | undefined => services.get(path);
