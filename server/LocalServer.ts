import './features';
import { PUBLISHER_ADDRESS } from '../content/config/publisher';
import type { BundleSource } from '../src/engine/assets/BundleSource';
import { asHostPage, hostFiles } from './host/hostPage';
import { answerPublisher, type Posted } from './host/publisherServices';
import { type Answer, jsonAnswer, textAnswer } from './http/Answer';
import { answerContent } from './http/content';
import { typeOfFile } from './http/contentTypes';
import { answerGateway } from './http/gateway';
import { answerPage } from './http/pages';
import { findService } from './http/services';
import { answerUpdate, UPDATE_FILES } from './http/updates';
import { answerZip } from './http/zipBundles';
import { Connection, type ServerSocket } from './net/Connection';
import { World, type WorldOptions } from './world/World';

export interface ServerOptions extends WorldOptions {
  content: BundleSource;
  /** Single files by address. */
  files?: Record<string, () => Promise<Uint8Array | string>>;
  /** Folders of built pages by the start of their address, the longest first. */
  pages?: Record<string, string>;
  /** The folder of updates for installed apps. */
  updates?: string;
}

const CONTENT = '/content/';
const ARCHIVES = '/content/remote/';
const PUBLISHER = `${PUBLISHER_ADDRESS}/`;
const GATEWAY = '/gateway.action';

/** The whole server apart from how bytes reach it: a process puts it on a port, a test calls it directly. */
export class LocalServer {
  readonly world: World;

  constructor(private readonly options: ServerOptions) {
    this.world = new World(options);
  }

  /** Answers a GET of an address on this server. */
  async get(url: URL): Promise<Answer> {
    const path = url.pathname;
    if (path.endsWith(GATEWAY)) return answerGateway({ world: this.world, query: url.searchParams, host: url.host });
    const service = findService(path);
    if (service) return service({ world: this.world, query: url.searchParams, host: url.host });
    const file = this.options.files?.[path] ?? hostFiles[path];
    if (file) return { status: 200, type: typeOfFile(path), body: await file() };
    const { updates, content } = this.options;
    if (path.startsWith(PUBLISHER)) return answerPublisher(this.world, url);
    if (path === '/update') return jsonAnswer(await answerUpdate(updates, url.searchParams));
    if (updates && path.startsWith(UPDATE_FILES)) return answerPage(updates, path.slice(UPDATE_FILES.length));
    if (path.startsWith(ARCHIVES)) return answerZip(content, path.slice(ARCHIVES.length));
    if (path.startsWith(CONTENT)) return answerContent(content, path.slice(CONTENT.length));
    const page = Object.entries(this.options.pages ?? {}).find(([start]) => path.startsWith(start));
    if (!page) return textAnswer(404, `There is nothing at ${path}.`);
    return asHostPage(await answerPage(page[1], path.slice(page[0].length)), url.searchParams);
  }

  /** Only the publisher's services take a POST. */
  async post(url: URL, posted: Posted): Promise<Answer> {
    return url.pathname.startsWith(PUBLISHER)
      ? answerPublisher(this.world, url, posted)
      : textAnswer(405, 'Only GET is answered.');
  }

  /** Takes a client's socket, which is open already. */
  connect(socket: ServerSocket): Connection {
    return new Connection(this.world, socket);
  }

  stop(): void {
    this.world.stop();
  }
}
