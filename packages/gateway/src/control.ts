import { randomUUID } from 'node:crypto';
import type { Account, Changes } from './account';
import { buyAtTill } from './club/till';
import type { PushMessage } from './consumer';
import { findOrder } from './shop/orderHistory';
import type { Order } from './shop/orders';

/** The requests that a change applies to. Without an account or session it applies to all. */
interface Target {
  account?: string;
  sessionId?: string;
}

/** What happens to the next requests of an operation. */
interface Plan extends Target {
  /** An operation's name, or the beginning of a path of an imitated service, such as "/ws/" or "/maps/api/geocode". */
  operation: string;
  /** The number of requests that it applies to; 1 by default. */
  times?: number;
  /** Waits so many milliseconds before anything else. */
  delay?: number;
  /** Waits before anything else until `release` is called. */
  hold?: boolean;
  /** Answers with this GraphQL error, without carrying out the request. */
  error?: { message: string; code?: string; exception?: Record<string, unknown> };
  /** Answers with this HTTP status, without carrying out the request. */
  status?: number;
  /**
   * With `status`: carries out the request so many milliseconds after the answer, or once `release` is called, as if a
   * proxy had given up too early.
   */
  workAfter?: number | 'release';
  /** Carries out the request, but cuts the connection within the answer. */
  lose?: boolean;
  /**
   * Carries out the request, but cuts the connection before the answer. A browser then sends the request again by
   * itself.
   */
  cut?: boolean;
}

interface ReceivedRequest {
  /** The operation's name, or the requested path. */
  operation: string;
  variables: Record<string, unknown>;
  headers: Record<string, string>;
  account: string;
  sessionId: string;
}

const appliesTo = (target: Target, { account, sessionId }: ReceivedRequest) =>
  (!target.account || target.account === account) && (!target.sessionId || target.sessionId === sessionId);

const names = (plan: Plan, { operation }: ReceivedRequest) =>
  plan.operation.startsWith('/') ? operation.startsWith(plan.operation) : plan.operation === operation;

const keptRequests = 2000;

/** The functions by which tests and developers change the gateway's behaviour and see what it received. */
export class Control {
  private plans: (Plan & { times: number })[] = [];
  private received: ReceivedRequest[] = [];
  private held: { request: ReceivedRequest; goOn: () => void }[] = [];

  constructor(
    private accounts: Map<string, Account>,
    private open: (id: string) => Account,
  ) {}

  next(plan: Plan) {
    if (!plan.operation) throw new TypeError('A plan needs an "operation"');
    this.plans.push({ times: 1, ...plan });
  }

  untilReleased(request: ReceivedRequest) {
    return new Promise<void>((goOn) => this.held.push({ request, goOn }));
  }

  /** Lets all held requests continue. */
  release(target: Target = {}) {
    const released = this.held.filter(({ request }) => appliesTo(target, request));
    this.held = this.held.filter((one) => !released.includes(one));
    for (const { goOn } of released) goOn();
  }

  requests({ operation, ...target }: Target & { operation?: string } = {}) {
    return this.received.filter(
      (request) => appliesTo(target, request) && (!operation || request.operation === operation),
    );
  }

  /** Lets access tokens expire. With `refreshTokens` the sessions end as well, and customers have to log in again. */
  expireTokens({ account, ...which }: Target & { refreshTokens?: boolean } = {}) {
    for (const each of this.among(account)) each.sessions.expire(which);
  }

  /** Adds a push message for one customer, found by e-mail address, or for all. */
  deliver({
    account,
    email,
    ...message
  }: { account?: string; email?: string; title: string; body: string } & Partial<PushMessage>) {
    for (const { consumers, now } of this.among(account))
      for (const consumer of consumers.filter((one) => !email || one.email === email))
        consumer.messages.unshift({
          id: randomUUID(),
          read: false,
          createdAt: now().toISOString(),
          action: null,
          ...message,
        });
  }

  /** Lets a member buy something in a shop. This uses up an active coupon, voucher or cashback. */
  buy({ account, email }: { account?: string; email: string }) {
    for (const each of this.among(account))
      for (const consumer of each.consumers.filter((one) => one.email === email)) buyAtTill(each, consumer);
  }

  /** Changes an order, for example its `status`, which otherwise follows from the time. */
  changeOrder({ account, id, ...changes }: Partial<Order> & { account?: string; id: string }) {
    for (const each of this.among(account)) Object.assign(findOrder(each, id) ?? {}, changes);
  }

  /** Overrides a retailer's answers, for example to test a company without delivery or a forced update. */
  change({ account, ...changes }: Changes & { account: string }) {
    Object.assign(this.open(account).changes, changes);
  }

  /** The e-mails and text messages that a real server would have sent, such as those with password codes. */
  messages({ account }: Target = {}) {
    return this.among(account).flatMap(({ outbox }) => outbox);
  }

  /** Resets everything to the start, or only what belongs to one account. */
  reset({ account }: Target = {}) {
    const others = <T extends { account?: string }>(list: T[]) =>
      account ? list.filter((entry) => entry.account !== account) : [];
    this.plans = others(this.plans);
    this.received = others(this.received);
    if (account) this.accounts.delete(account);
    else this.accounts.clear();
  }

  /** Records a request, and returns what is planned for it. */
  receive(request: ReceivedRequest): Plan | undefined {
    this.received.push(request);
    if (this.received.length > keptRequests) this.received.shift();
    const plan = this.plans.find((one) => names(one, request) && appliesTo(one, request));
    if (plan && --plan.times <= 0) this.plans.splice(this.plans.indexOf(plan), 1);
    return plan;
  }

  private among(account?: string) {
    return account ? [this.open(account)] : [...this.accounts.values()];
  }
}
