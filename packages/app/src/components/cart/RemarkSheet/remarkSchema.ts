import * as v from 'valibot';

/** An empty text deletes the remark, but spaces alone are a mistake. */
export const remarkSchema = v.object({
  value: v.nullish(v.pipe(v.string(), v.regex(/^$|\S/, 'errors.no_white_space'))),
});

export type RemarkValues = v.InferInput<typeof remarkSchema>;
