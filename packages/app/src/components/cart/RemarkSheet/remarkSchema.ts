import * as v from 'valibot';

/** No text at all takes the remark away; blanks alone say nothing. */
export const remarkSchema = v.object({
  value: v.nullish(v.pipe(v.string(), v.regex(/^$|\S/, 'errors.no_white_space'))),
});

export type RemarkValues = v.InferInput<typeof remarkSchema>;
