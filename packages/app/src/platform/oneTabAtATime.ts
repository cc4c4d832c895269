/** Runs a task while no other tab of this browser runs one of that name. A phone's app has the device to itself. */
export const oneTabAtATime = <Result>(_name: string, task: () => Promise<Result>): Promise<Result> => task();
