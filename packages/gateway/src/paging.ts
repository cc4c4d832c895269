/** One page of a list, counted from 1, with the number of entries in all pages. */
export const pageOf = <Entry>(entries: Entry[], page: number, pageSize: number) => ({
  page,
  records: entries.length,
  entries: entries.slice((page - 1) * pageSize, page * pageSize),
});
