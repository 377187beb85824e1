import type { Hono } from 'hono';
import type { SyncType } from '../../src/domain/sync/syncTypes';
import type { SyncOperation } from '../../src/domain/sync/syncWire';
import type { GoogleIssuer } from '../auth/googleIssuer';
import type { Auth } from './auth';
import type { Db } from './database';
import type { Endpoint } from './endpoint';
import type { Outbox } from './outbox';
import type { Puller, Pusher } from './recordSync';
import type { Secrets } from './secrets';
import type { ServiceSettings } from './settings';
import type { SocketHandlers, Sockets } from './sockets';

/** What every area builds on. */
export interface Service {
  settings: ServiceSettings;
  /** The service's own address. */
  url: string;
  /** A better-sqlite3 database: prepare statements once, in `endpoints`. */
  db: Db;
  sockets: Sockets;
  outbox: Outbox;
  auth: Auth;
  secrets: Secrets;
  /** Stands in for Google's accounts on this computer, while no client id is configured. */
  googleIssuer: GoogleIssuer | null;
}

/** A named state of a test user's records: none, a believable week, or a great many. */
export type SceneName = 'empty' | 'everyday' | 'heavy';

export interface SceneUser {
  id: string;
  email: string;
  timezone: string;
}

/** One feature's share of the service; listed in `areas/index.ts`. */
export interface Area {
  name: string;
  /**
   * SQL that runs once each, in order; add new ones at the end and never change an old one.
   * Tables of a user's records say `user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE`.
   */
  migrations?: string[];
  endpoints?(service: Service): Endpoint[];
  /** Answers that aren't in the envelope, such as files and pages. */
  routes?(app: Hono, service: Service): void;
  /** What is new in the area's records, for devices that catch up; each kind belongs to one area. */
  pullers?(service: Service): Partial<Record<SyncType, Puller>>;
  /** Takes the changes that devices made to the area's records in the meantime. */
  pushers?(service: Service): Partial<Record<SyncOperation['entity'], Pusher>>;
  /** Answers to what devices send over their live connection. */
  socketHandlers?(service: Service): SocketHandlers;
  /** Finishes what the end of the service broke off; runs once at each start. */
  resume?(service: Service): Promise<void>;
  /** Fills a new user's records; a scene that an area lacks leaves it empty. */
  scenes?: Partial<Record<SceneName, (user: SceneUser, service: Service) => void>>;
}
