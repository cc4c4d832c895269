import { defer, firstValueFrom, timeout } from 'rxjs';

/** How many milliseconds a customer waits after a press, with all the requests that it takes. */
const timeLimit = 20_000;

/**
 * Runs what a button starts, and fails if it takes too long, so that the customer can press again. Navigation belongs
 * after this call: a late answer then leads nowhere. `run` passes `context` to its requests, so that none is sent after
 * the customer has been told of the failure.
 */
export function inTime<Answer>(run: (context: { until: number }) => Promise<Answer>): Promise<Answer> {
  const until = Date.now() + timeLimit;
  return firstValueFrom(defer(() => run({ until })).pipe(timeout({ first: timeLimit })));
}
