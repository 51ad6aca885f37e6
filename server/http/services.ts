import type { World } from '../world/World';
import { type Answer, jsonAnswer } from './Answer';

export interface ServiceRequest {
  world: World;
  query: URLSearchParams;
  /** Name and port by which the client reaches this server. */
  host: string;
}

type Service<Result> = (request: ServiceRequest) => Result;

const services = new Map<string, Service<Answer>>();

function add(path: string, service: Service<Answer>): void {
  if (services.has(path)) throw new Error(`${path} is answered already.`);
  services.set(path, service);
}

/** Answers an address of this server with JSON: what a client asks before it logs in. */
export const registerService = (path: string, service: Service<object>): void =>
  add(path, request => jsonAnswer(service(request)));

/** Answers an address with HTML: what a player is sent to outside the game. */
export const registerPage = (path: string, page: Service<string>): void =>
  add(path, request => ({ status: 200, type: 'text/html; charset=utf-8', body: page(request) }));

export const findService = (path: string): Service<Answer> | undefined => services.get(path);
