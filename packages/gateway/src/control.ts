import { randomUUID } from 'node:crypto';
import type { Account, Changes } from './account';
import { buyAtTill } from './club/till';
import type { PushMessage } from './consumer';
import { findOrder } from './shop/orderHistory';
import type { Order } from './shop/orders';

/** Whom a change of behaviour concerns; without either, everybody. */
interface Target {
  account?: string;
  sessionId?: string;
}

/** What happens to the next answers of an operation. */
interface Plan extends Target {
  /** An operation's name, or the path at which a stand-in begins, such as "/ws/" or "/maps/api/geocode". */
  operation: string;
  /** How many answers it concerns; 1 when left out. */
  times?: number;
  /** Milliseconds to wait before anything else. */
  delay?: number;
  /** Waits before anything else until `release` is called. */
  hold?: boolean;
  /** Refuses with this GraphQL error and does nothing. */
  error?: { message: string; code?: string; exception?: Record<string, unknown> };
  /** Answers with this HTTP status and does nothing. */
  status?: number;
  /** Does the work all the same, so many milliseconds after that status, as a shop behind an impatient proxy does. */
  workAfter?: number;
  /** Does the work and drops the connection within the answer. */
  lose?: boolean;
  /** Does the work and drops the connection before the answer: a browser then sends the request again by itself. */
  cut?: boolean;
}

interface ReceivedRequest {
  /** The operation's name, or the path asked for. */
  operation: string;
  variables: Record<string, unknown>;
  headers: Record<string, string>;
  account: string;
  sessionId: string;
}

const concerns = (target: Target, { account, sessionId }: ReceivedRequest) =>
  (!target.account || target.account === account) && (!target.sessionId || target.sessionId === sessionId);

const names = (plan: Plan, { operation }: ReceivedRequest) =>
  plan.operation.startsWith('/') ? operation.startsWith(plan.operation) : plan.operation === operation;

const keptRequests = 2000;

/** What a test or a developer may do to the gateway, and see of it. */
export class Control {
  private plans: (Plan & { times: number })[] = [];
  private received: ReceivedRequest[] = [];
  private held: (() => void)[] = [];

  constructor(
    private accounts: Map<string, Account>,
    private open: (id: string) => Account,
  ) {}

  next(plan: Plan) {
    if (!plan.operation) throw new TypeError('A plan names the operation that it is for');
    this.plans.push({ times: 1, ...plan });
  }

  untilReleased() {
    return new Promise<void>((resolve) => this.held.push(resolve));
  }

  /** Lets every request that was held go on. */
  release() {
    for (const goOn of this.held.splice(0)) goOn();
  }

  requests({ operation, ...target }: Target & { operation?: string } = {}) {
    return this.received.filter(
      (request) => concerns(target, request) && (!operation || request.operation === operation),
    );
  }

  /** Access tokens expire; with `refreshTokens` the sessions end too, and only a login helps. */
  expireTokens({ account, ...which }: Target & { refreshTokens?: boolean } = {}) {
    for (const each of this.among(account)) each.sessions.expire(which);
  }

  /** Lists a push message for one consumer (found by e-mail), or for all of them. */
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

  /** Lets a member buy in a shop, which uses up an active coupon, voucher or cashback. */
  buy({ account, email }: { account?: string; email: string }) {
    for (const each of this.among(account))
      for (const consumer of each.consumers.filter((one) => one.email === email)) buyAtTill(each, consumer);
  }

  /** Changes an order, for example its `status`: the clock decides that otherwise. */
  changeOrder({ account, id, ...changes }: Partial<Order> & { account?: string; id: string }) {
    for (const each of this.among(account)) Object.assign(findOrder(each, id) ?? {}, changes);
  }

  /** Lays other values over a retailer's answers, such as a company without delivery or a forced update. */
  change({ account, ...changes }: Changes & { account: string }) {
    Object.assign(this.open(account).changes, changes);
  }

  /** The e-mails and text messages that a real server would have sent, password codes among them. */
  messages({ account }: Target = {}) {
    return this.among(account).flatMap(({ outbox }) => outbox);
  }

  /** Everything as after the start; with an account, for that account alone. */
  reset({ account }: Target = {}) {
    const others = <T extends { account?: string }>(list: T[]) =>
      account ? list.filter((entry) => entry.account !== account) : [];
    this.plans = others(this.plans);
    this.received = others(this.received);
    if (account) this.accounts.delete(account);
    else this.accounts.clear();
  }

  /** Notes a request and says what is planned for it. */
  receive(request: ReceivedRequest): Plan | undefined {
    this.received.push(request);
    if (this.received.length > keptRequests) this.received.shift();
    const plan = this.plans.find((one) => names(one, request) && concerns(one, request));
    if (plan && --plan.times <= 0) this.plans.splice(this.plans.indexOf(plan), 1);
    return plan;
  }

  private among(account?: string) {
    return account ? [this.open(account)] : [...this.accounts.values()];
  }
}
