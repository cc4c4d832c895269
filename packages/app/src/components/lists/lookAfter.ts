/** Milliseconds within which an update from another device may still arrive that was made before this one. */
const settlingTime = 1200;
const mostRounds = 3;

/**
 * An update carries a whole list. One that somebody else's phone has made from an earlier reading takes a change back
 * without knowing of it: a moment later the change is looked for, and made again where it is gone.
 */
export async function lookAfter(isGone: () => Promise<boolean>, makeAgain: () => Promise<unknown>) {
  for (let round = 0; round < mostRounds; round++) {
    await new Promise((resolve) => setTimeout(resolve, settlingTime));
    if (!(await isGone())) return;
    await makeAgain();
  }
}
