import { type ReactNode, useEffect, useRef } from 'react';
import { AnchoredRows } from './AnchoredRows';

interface LoadedRowsProps<Row> {
  rows: readonly Row[];
  /** The pager's; missing while all rows are current. */
  refreshRows: ((rowsOnScreen: readonly Row[]) => void) | undefined;
  /** Renders one row as one element, which must set its own `key`. */
  children: (row: Row) => ReactNode;
}

/** A pager's rows. After a refetch, those on screen and those scrolled to are read again. */
export function LoadedRows<Row>({ rows, refreshRows, children }: LoadedRowsProps<Row>) {
  const list = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (!refreshRows || !list.current) return;
    const elements = [...list.current.children];
    const onScreen = new Set<Element>();
    const observer = new IntersectionObserver((entries) => {
      for (const { target, isIntersecting } of entries) {
        if (isIntersecting) onScreen.add(target);
        else onScreen.delete(target);
      }
      refreshRows(rows.filter((_, at) => onScreen.has(elements[at] as Element)));
    });
    for (const element of elements) observer.observe(element);
    return () => observer.disconnect();
  }, [rows, refreshRows]);
  return <AnchoredRows list={list}>{rows.map(children)}</AnchoredRows>;
}
