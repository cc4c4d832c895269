/*
 * Picks one child to show by comparing component types among the direct children of `Root`, so a
 * `Case` inside a fragment or another component isn't found.
 */
import { Children, isValidElement, type PropsWithChildren, type ReactElement } from 'react';

type CaseProps = PropsWithChildren<{ condition: unknown }>;

/**
 * Doesn't look at its condition: only `Root` does.
 */
const Case = ({ children }: CaseProps) => children;
const Default = ({ children }: PropsWithChildren) => children;

/** Shows the first `Case` whose condition holds, else the `Default`, wherever that stands. */
function Root({ children }: PropsWithChildren) {
  // Drops bare texts and numbers, which have no `type` to compare.
  const parts = Children.toArray(children).filter((child) => isValidElement(child));
  return (
    parts.find(
      (part): part is ReactElement<CaseProps> => part.type === Case && !!(part.props as CaseProps).condition,
    ) ??
    parts.find((part) => part.type === Default) ??
    null
  );
}

export const Visibility = { Root, Case, Default };
