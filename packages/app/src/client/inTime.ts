import { defer, firstValueFrom, timeout } from 'rxjs';

/** Milliseconds that a customer waits for what they have pressed, however much it has to ask and to send. */
const patience = 20_000;

/**
 * Runs what a press has begun. It fails once it takes too long, so that the customer can press again: whatever leads
 * on stands behind it, and a late answer leads nowhere. What `run` sends takes the `context` along, and doesn't leave
 * any more once the customer has been told.
 */
export function inTime<Answer>(run: (context: { until: number }) => Promise<Answer>): Promise<Answer> {
  const until = Date.now() + patience;
  return firstValueFrom(defer(() => run({ until })).pipe(timeout({ first: patience })));
}
