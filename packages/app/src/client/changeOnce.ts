import { graphQLErrors } from './graphQLErrors';
import { stays } from './tokens';

/** Milliseconds after which an answer counts as lost. */
const patience = 15_000;

interface Change<Answer> {
  /** The same whenever the customer tries the same change again. */
  name: string;
  /** Whatever this answers is the gateway's word, a "no" too. */
  send: (context: { patience: number }) => Promise<Answer>;
  /** What the gateway would have answered, seen from what it holds now; nothing where it hasn't made the change. */
  find: () => Promise<Answer | undefined>;
}

/** Changes that may have been made though no answer came, and how to find each. */
const unanswered = new Map<string, () => Promise<unknown>>();

/**
 * Makes a change once, whatever the network does, and fails unless the gateway has it. A refusal is told. Only a lost
 * answer is looked up; where that tells nothing, the next try looks again before it sends anything.
 */
export async function changeOnce<Answer>({ name, send, find }: Change<Answer>): Promise<Answer> {
  const stay = stays.value;
  const key = `${stay} ${name}`;
  const findEarlier = unanswered.get(key); // it knows what was there before the first try
  const earlier = (await findEarlier?.()) as Answer | undefined;
  unanswered.delete(key);
  if (earlier !== undefined) return earlier;
  try {
    return await send({ patience });
  } catch (error) {
    // one that is still on its way can be why the next is refused
    const isRefused = graphQLErrors(error).length > 0 && !findEarlier;
    // what the next customer has tells nothing of this one's change
    if (isRefused || stays.value !== stay) throw error;
    const found = await find().catch(() => undefined);
    if (found !== undefined) return found;
    unanswered.set(key, find);
    throw error;
  }
}
