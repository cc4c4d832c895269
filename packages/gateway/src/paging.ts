/** One page of a list, with the number of all entries. The first page is 1. */
export const pageOf = <Entry>(entries: Entry[], page: number, pageSize: number) => ({
  page,
  records: entries.length,
  entries: entries.slice((page - 1) * pageSize, page * pageSize),
});
