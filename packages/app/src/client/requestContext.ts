import type { OperationVariables } from '@apollo/client';

/** Milliseconds after which nobody waits for the gateway's answer any longer. */
export const timeLimits = {
  /** For all requests that a press takes, and for changes in whose turn others wait. */
  press: 20_000,
  /** For a change that can be looked up afterwards. */
  change: 15_000,
  signUp: 30_000,
  /** For new tokens: all requests that need them wait. */
  tokens: 10_000,
  /** For another browser tab that reads or writes the stored tokens. The page does nothing before it has them. */
  storedTokens: 2_000,
  /** For the changes before this one. Then it goes its way all the same. */
  turn: 10_000,
  /** From the press to the order's page, with the search for an order whose answer got lost. */
  order: 60_000,
  orderAnswer: 45_000,
  /** For requests that name no limit. A mutation gets longer: nobody can say whether a lost one has failed. */
  query: 40_000,
  mutation: 60_000,
};

/** What a request can tell the links on its way, in its `context`. */
export interface RequestContext {
  /** For all attempts together, in milliseconds. */
  timeLimit?: number;
  /** The moment after which it is neither sent nor waited for. */
  until?: number;
  /** Works out the variables anew for each attempt: see `variablesNowLink`. */
  variablesNow?: () => Promise<OperationVariables>;
  /** A mutation sends this query before it leaves, in its own turn. */
  isPartOfChange?: boolean;
  /** Whether an equal request that is under way may answer this one. */
  queryDeduplication?: boolean;
}

const names: Record<keyof RequestContext, true> = {
  timeLimit: true,
  until: true,
  variablesNow: true,
  isPartOfChange: true,
  queryDeduplication: true,
};
/** What the client and the links add themselves. */
const added = ['optimisticResponse', 'headers', 'share', 'response'];

/** The client's own type takes any name, and a misspelt one would do nothing. */
export function checkContext(context: object) {
  const unknown = Object.keys(context).find((name) => !(name in names || added.includes(name)));
  if (unknown) throw new Error(`No link reads "${unknown}" in a request's context`);
}
