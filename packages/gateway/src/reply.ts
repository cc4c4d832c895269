/**
 * Describes an HTTP answer; json builds one, writing undefined as null.
 */
export interface Reply {
  status: number;
  type: string;
  body: string | Buffer;
}

export const json = (value: unknown, status = 200): Reply => ({
  status,
  type: 'application/json; charset=utf-8',
  body: JSON.stringify(value ?? null),
});
