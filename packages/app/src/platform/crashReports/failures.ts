let send = (text: string) => console.warn(text);

/** Reports a failure that the customer doesn't notice. Without crash reports it is only logged. */
export const reportFailure = (text: string) => send(text);

export function sendFailures(to: (text: string) => unknown) {
  send = to;
}
