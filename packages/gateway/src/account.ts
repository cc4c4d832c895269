import { randomUUID } from 'node:crypto';
import type { Consumer } from './consumer';
import { sampleConsumers } from './data/consumers';
import type { MenuEntry } from './data/menu';
import type { Model } from './data/models';
import { findRetailer, type Brand, type Retailer } from './data/retailers';
import { chainOf, sitesOf, type Site } from './data/stores';
import { Sessions } from './sessions';

/** An e-mail or text message that a real server would send. */
interface SentMessage {
  to: string;
  subject: string;
  text: string;
}

/** A code on its way to a customer who forgot the password. */
export interface Recovery {
  id: string;
  consumer: Consumer;
  channel: 'email' | 'sms';
  sentAt: number;
}

/** What a test or a developer changes for one account: answers laid over the retailer's own. */
export interface Changes {
  company?: Record<string, unknown>;
  configuration?: Record<string, unknown>;
  /** Of the club and of the shop: null for none. */
  terms?: Partial<Record<'loyaltyTerms' | 'ecommerceTerms', null>>;
  updateCheck?: { status: 'ok' | 'recommended' | 'forced' };
  /** Each refresh token can be used once, and brings the next. */
  refreshTokensChange?: boolean;
  /** How a customer who forgot their password can be sent a code. */
  recoveryChannels?: { email?: boolean; sms?: boolean };
  /** Fields of every store. */
  store?: Record<string, unknown>;
  /** Hours at which no store takes another order, by their beginning, such as "10:00". */
  fullHours?: string[];
  /** How many stores the retailer has: fewer than usual, or as many as a large chain. */
  storeCount?: number;
  /** Further entries of the menus: any route, or an address. */
  menu?: MenuEntry[];
  /** New prices, stocks or names, by the product's name. */
  products?: Record<string, Partial<Pick<Model, 'name' | 'price' | 'now' | 'stock'>>>;
}

/** A retailer's side of the gateway: its data, and everything that its customers did since the start. */
export class Account {
  readonly retailer: Retailer;
  readonly consumers: Consumer[];
  readonly sessions: Sessions;
  readonly outbox: SentMessage[] = [];
  /** How much of each product went out with orders. */
  readonly sold = new Map<string, number>();
  readonly recoveries = new Map<string, Recovery>();
  changes: Changes = {};
  /** The number that the next order gets. */
  nextOrder = 48213;
  private readonly allSites: Site[];
  private chain: readonly Site[] = [];
  private records = new Map<unknown, Map<string, unknown>>();

  constructor(
    readonly id: string,
    readonly now: () => Date,
    tokenLifetime: number,
  ) {
    const retailer = findRetailer(id);
    if (!retailer) throw new Error(`No retailer "${id}"`);
    this.retailer = retailer;
    this.allSites = sitesOf(this.retailer);
    this.sessions = new Sessions(now, tokenLifetime);
    this.consumers = sampleConsumers(this);
  }

  /** Each as long as their number stays: other records are kept by them. */
  get sites(): readonly Site[] {
    const { storeCount = this.allSites.length } = this.changes;
    if (storeCount !== this.chain.length) this.chain = chainOf(this.allSites, storeCount);
    return this.chain;
  }

  /** The brand of a retailer flag; the retailer's own, or its first flag's, when none is named. */
  brand(flagId?: string | null): Brand {
    return this.retailer.flags.find(({ id }) => id === flagId) ?? this.retailer.flags[0] ?? this.retailer;
  }

  /** Each domain keeps its own record of a consumer, made when it is first asked for. */
  recordOf<Record>(consumer: Consumer, make: (account: Account, consumer: Consumer) => Record): Record {
    const kept = this.records.get(make) ?? new Map<string, unknown>();
    this.records.set(make, kept);
    if (!kept.has(consumer.id)) kept.set(consumer.id, make(this, consumer));
    return kept.get(consumer.id) as Record;
  }

  send(message: SentMessage) {
    this.outbox.push(message);
  }

  startRecovery(consumer: Consumer, channel: Recovery['channel']): Recovery {
    const recovery = { id: randomUUID(), consumer, channel, sentAt: this.now().getTime() };
    this.recoveries.set(recovery.id, recovery);
    return recovery;
  }
}
