/** Runs a task when no other browser tab runs one with the same name. On a phone there are no tabs. */
export const oneTabAtATime = <Result>(_name: string, task: () => Promise<Result>): Promise<Result> => task();
