/**
 * One page of a list, with the number of all entries. The first page is 1. A gateway may send shorter pages than asked
 * for. This one does so with all but the shortest, so that the app meets them.
 */
export function pageOf<Entry>(entries: Entry[], page: number, asked: number) {
  const pageSize = asked < 10 ? asked : asked - 1;
  return {
    page,
    pageSize,
    pages: Math.ceil(entries.length / pageSize),
    records: entries.length,
    entries: entries.slice((page - 1) * pageSize, page * pageSize),
  };
}
