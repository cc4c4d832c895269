import { defer, firstValueFrom, timeout } from 'rxjs';
import { timeLimits } from './requestContext';

/**
 * Runs what a button starts, and fails if it takes too long, so that the customer can press again. Navigation belongs
 * after this call: a late answer then leads nowhere. `run` passes `context` to its requests, so that none is sent after
 * the customer has been told of the failure.
 */
export function inTime<Answer>(run: (context: { until: number }) => Promise<Answer>): Promise<Answer> {
  const until = Date.now() + timeLimits.press;
  return firstValueFrom(defer(() => run({ until })).pipe(timeout({ first: timeLimits.press })));
}
