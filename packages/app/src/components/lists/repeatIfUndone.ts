/** Milliseconds in which another phone may still send an update that it based on an older list. */
const settlingTime = 1200;
const maxRounds = 3;

/**
 * Makes a change to a list again if another phone has undone it. Every update replaces the whole list, so an update
 * that another phone based on an older list undoes this phone's change unknowingly.
 */
export async function repeatIfUndone(isUndone: () => Promise<boolean>, repeat: () => Promise<unknown>) {
  for (let round = 0; round < maxRounds; round++) {
    await new Promise((resolve) => setTimeout(resolve, settlingTime));
    if (!(await isUndone())) return;
    await repeat();
  }
}
