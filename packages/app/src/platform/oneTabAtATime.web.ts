import type * as phone from './oneTabAtATime';

export const oneTabAtATime = ((name, task) =>
  // older browsers have no locks
  navigator.locks ? navigator.locks.request(name, task) : task()) satisfies typeof phone.oneTabAtATime;
