import { ApolloLink, type FetchResult } from '@apollo/client';
import { of, shareReplay, type Observable } from 'rxjs';

/** In milliseconds. */
const keptFor = 30_000;
/** Without a limit, new search texts would fill the memory. */
const mostAnswers = 500;

type Answers = Map<string, { until: number; answer: Observable<FetchResult> }>;

/** The framework loads this module once for the pages and once for the API. Both use the same answers. */
const server = globalThis as { guestAnswers?: Answers };
const answers: Answers = (server.guestAnswers ??= new Map());

/**
 * Keeps the gateway's answers for half a minute, so that many pages at once send each request only once. All pages are
 * rendered for guests, so they can share the answers. An answer with an error is forgotten.
 */
export const rememberAnswers = (host: string) =>
  new ApolloLink((operation, forward) => {
    const key = JSON.stringify([host, operation.operationName, operation.variables]);
    const kept = answers.get(key);
    if (kept && kept.until > Date.now()) return kept.answer;

    const answer = forward(operation).pipe(shareReplay(1));
    const entry = { until: Date.now() + keptFor, answer };
    answers.delete(key); // so that the new answer comes last, and the first one is always the oldest
    answers.set(key, entry);
    if (answers.size > mostAnswers) answers.delete(answers.keys().next().value!);

    const forget = () => answers.get(key) === entry && answers.delete(key);
    answer.subscribe({
      next(result) {
        if (result.errors) forget();
        // the request itself would keep its page's whole client in memory
        else entry.answer = of(result);
      },
      error: forget,
    });
    return answer;
  });

/** Makes the next pages show what a retailer has just changed. */
export function forgetAnswers(host: string) {
  for (const key of answers.keys()) if (JSON.parse(key)[0] === host) answers.delete(key);
}
