const randomHalfByte = () => crypto.getRandomValues(new Uint8Array(1))[0] & 15;

/** Pages without https, such as a test over the local network, lack `crypto.randomUUID`. */
export const randomUuid = (): string =>
  'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) =>
    (place === 'x' ? randomHalfByte() : 8 + (randomHalfByte() & 3)).toString(16),
  );
