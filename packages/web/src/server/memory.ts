import { ApolloLink, type FetchResult } from '@apollo/client';
import { of, shareReplay, type Observable } from 'rxjs';

/** In milliseconds. */
const keptFor = 30_000;
/** Every search is a question of its own. */
const mostAnswers = 500;

type Answers = Map<string, { until: number; answer: Observable<FetchResult> }>;

/** The server's own: the framework gives the pages and the API a copy of this module each. */
const server = globalThis as { guestAnswers?: Answers };
const answers: Answers = (server.guestAnswers ??= new Map());

/**
 * What the gateway told a guest holds for everybody for half a minute: many pages at once ask it once. An answer with an
 * error isn't kept.
 */
export const memoryOf = (host: string) =>
  new ApolloLink((operation, forward) => {
    const key = JSON.stringify([host, operation.operationName, operation.variables]);
    const kept = answers.get(key);
    if (kept && kept.until > Date.now()) return kept.answer;

    const answer = forward(operation).pipe(shareReplay(1));
    const entry = { until: Date.now() + keptFor, answer };
    answers.delete(key); // the newest stand last
    answers.set(key, entry);
    if (answers.size > mostAnswers) answers.delete(answers.keys().next().value!);

    const forget = () => answers.get(key) === entry && answers.delete(key);
    answer.subscribe({
      next(result) {
        if (result.errors) forget();
        // a question holds on to its page's client, with all that the page has asked for
        else entry.answer = of(result);
      },
      error: forget,
    });
    return answer;
  });

/** For a page that has to show what was changed a moment ago. */
export function forgetAnswers(host: string) {
  for (const key of answers.keys()) if (JSON.parse(key)[0] === host) answers.delete(key);
}
