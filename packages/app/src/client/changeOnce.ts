import { graphQLErrors } from './graphQLErrors';
import { timeLimits, type RequestContext } from './requestContext';
import { sessionCount } from './tokens';

interface Change<Answer> {
  /** Identifies the change: the same when the customer tries the same thing again. */
  name: string;
  /** Sends the change. Every answer counts as final, a refusal too. */
  send: (context: RequestContext) => Promise<Answer>;
  /**
   * Looks up whether the gateway has made the change, and returns what it would have answered; `undefined` if it
   * hasn't.
   */
  find: () => Promise<Answer | undefined>;
}

/** For each change that got no answer, and may have been made all the same: how to look it up. */
const unanswered = new Map<string, () => Promise<unknown>>();
// they belong to the customer who has left, and one may hold a new password
sessionCount.subscribe(() => unanswered.clear());

/**
 * Makes a change exactly once, even on a bad connection, and throws unless the gateway has made it. A refusal is thrown
 * as it is. After a lost answer the change is looked up; if that fails too, the next try looks it up again before it
 * sends anything.
 */
export async function changeOnce<Answer>({ name, send, find }: Change<Answer>): Promise<Answer> {
  const session = sessionCount.value;
  // the first try's own look-up, because it knows what the gateway had before that try
  const findEarlier = unanswered.get(name);
  const earlier = (await findEarlier?.()) as Answer | undefined;
  unanswered.delete(name);
  if (earlier !== undefined) return earlier;
  try {
    return await send({ timeLimit: timeLimits.change });
  } catch (error) {
    // the gateway may refuse this try because an earlier one has arrived meanwhile
    const isRefused = graphQLErrors(error).length > 0 && !findEarlier;
    // after a logout the look-up would see another customer's data
    if (isRefused || sessionCount.value !== session) throw error;
    const found = await find().catch(() => undefined);
    if (found !== undefined) return found;
    if (sessionCount.value === session) unanswered.set(name, find);
    throw error;
  }
}
