import { randomUUID } from 'node:crypto';
import type { Consumer } from './consumer';
import { sampleConsumers } from './data/consumers';
import type { MenuEntry } from './data/menu';
import type { Model } from './data/models';
import { findRetailer, type Brand, type Retailer } from './data/retailers';
import { chainOf, sitesOf, type Site } from './data/stores';
import { Sessions } from './sessions';

/** An e-mail or text message. A real server would send it. */
interface SentMessage {
  to: string;
  subject: string;
  text: string;
}

/** A code that was sent to a customer who forgot their password. */
export interface Recovery {
  id: string;
  consumer: Consumer;
  channel: 'email' | 'sms';
  sentAt: number;
}

/** Changes that a test or a developer makes for one account. They override the retailer's own answers. */
export interface Changes {
  company?: Record<string, unknown>;
  configuration?: Record<string, unknown>;
  /** `null` removes the terms of the club or the shop. */
  terms?: Partial<Record<'loyaltyTerms' | 'ecommerceTerms', null>>;
  updateCheck?: { status: 'ok' | 'recommended' | 'forced' };
  /** Each refresh token is valid once, and a refresh returns the next one. */
  refreshTokensChange?: boolean;
  /** The ways in which a customer who forgot their password can get a code. */
  recoveryChannels?: { email?: boolean; sms?: boolean };
  /** Overrides fields of every store. */
  store?: Record<string, unknown>;
  /** Delivery hours that are full in every store, by their start, such as "10:00". */
  fullHours?: string[];
  /** The retailer's number of stores. More than the samples are made up, to imitate a large chain. */
  storeCount?: number;
  /** Additional menu entries, each with a route or an address. */
  menu?: MenuEntry[];
  /** Overrides prices, stocks or names, by the product's original name. */
  products?: Record<string, Partial<Pick<Model, 'name' | 'price' | 'now' | 'stock'>>>;
}

/** A retailer's part of the gateway: its data, and everything that its customers have done since the start. */
export class Account {
  readonly retailer: Retailer;
  readonly consumers: Consumer[];
  readonly sessions: Sessions;
  readonly outbox: SentMessage[] = [];
  /** How much of each product was sold with orders. */
  readonly sold = new Map<string, number>();
  readonly recoveries = new Map<string, Recovery>();
  changes: Changes = {};
  /** The number of the next order. */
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

  /** The same objects until `storeCount` changes, because other records are stored by them. */
  get sites(): readonly Site[] {
    const { storeCount = this.allSites.length } = this.changes;
    if (storeCount !== this.chain.length) this.chain = chainOf(this.allSites, storeCount);
    return this.chain;
  }

  /** The brand of a retailer flag. Without a known flag: the first flag's, or the retailer's own if it has no flags. */
  brand(flagId?: string | null): Brand {
    return this.retailer.flags.find(({ id }) => id === flagId) ?? this.retailer.flags[0] ?? this.retailer;
  }

  /**
   * Returns a module's own record of a customer. `make` creates it on the first call, and also identifies the module.
   */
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
