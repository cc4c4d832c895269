import { useMemo } from 'react';

/** Stands for the pages left out between two numbers. */
export const DOTS = '...';

const numbers = (from: number, to: number) =>
  Array.from({ length: Math.max(0, to - from + 1) }, (_, place) => from + place);

/** The pages to offer: the first, the last and those around the current one. */
export function paginationRange(totalPages: number, currentPage: number): (number | typeof DOTS)[] {
  if (totalPages <= 6) return numbers(1, totalPages);
  const left = Math.max(currentPage - 1, 1);
  const right = Math.min(currentPage + 1, totalPages);
  const hasLeftDots = left > 2;
  const hasRightDots = right < totalPages - 2;
  if (!hasLeftDots) return [...numbers(1, 5), DOTS, totalPages];
  if (!hasRightDots) return [1, DOTS, ...numbers(totalPages - 4, totalPages)];
  return [1, DOTS, ...numbers(left, right), DOTS, totalPages];
}

export const usePaginationRange = (totalPages: number, currentPage: number) =>
  useMemo(() => paginationRange(totalPages, currentPage), [totalPages, currentPage]);
