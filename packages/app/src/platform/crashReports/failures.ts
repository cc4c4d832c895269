let send = (text: string) => console.warn(text);

/** Tells of a failure that the customer doesn't notice, for as long as crashes are reported. */
export const reportFailure = (text: string) => send(text);

export function sendFailures(to: (text: string) => unknown) {
  send = to;
}
