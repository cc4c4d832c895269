import { useState } from 'react';
import { lastMessages } from '~/utils/lastMessages';

/** Wraps an action: when it begins again, the messages that were shown while it last ran go away. */
export function useFreshMessages<Values extends unknown[], Result>(
  action: (...values: Values) => Promise<Result>,
) {
  const [messages] = useState(lastMessages);
  return async (...values: Values) => {
    messages.hide();
    const stop = messages.watch();
    try {
      return await action(...values);
    } finally {
      stop();
    }
  };
}
