/** Throws if the answer takes longer than the limit. A later answer is ignored. */
export function timeLimit<Answer>(milliseconds: number, answer: Promise<Answer>): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout>;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`No answer within ${milliseconds} ms`)), milliseconds);
  });
  return Promise.race([answer, tooLate]).finally(() => clearTimeout(timer));
}

const ignore = () => {};

/** Resolves when the promise has settled, or after so many milliseconds at the latest. */
export const within = (milliseconds: number, promise: Promise<unknown>): Promise<void> =>
  timeLimit(milliseconds, promise).then(ignore, ignore);
