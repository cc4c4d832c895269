/**
 * Runs a task when no other browser tab runs one with the same name, or after so many milliseconds all the same. On a
 * phone there are no tabs.
 */
export const oneTabAtATime = <Result>(
  _name: string,
  _longestWait: number,
  task: () => Promise<Result>,
): Promise<Result> => task();
