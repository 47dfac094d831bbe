import { faAngleDown } from '@fortawesome/free-solid-svg-icons';
import { Translate } from 'app/_translate';
import { Button } from 'lib/ui';
import { type MouseEvent, type ReactNode, useState } from 'react';

interface ShowMoreListProps<Item> {
  /** Another array starts over at the first chunk, so memoise a derived list. */
  data: readonly Item[];
  children: (visible: { items: Item[] }) => ReactNode;
  chunkSize?: number;
  /** Awaited before the next chunk shows. If it fails, the list stays as it is. */
  onLoadMore?: (event: MouseEvent) => unknown;
}

/** A list that reveals its items chunk by chunk. */
export function ShowMoreList<Item>({
  data,
  children,
  chunkSize = 5,
  onLoadMore,
}: ShowMoreListProps<Item>) {
  const [page, setPage] = useState(chunkSize);
  const [prevData, setPrevData] = useState(data);
  if (data !== prevData) {
    setPrevData(data);
    setPage(chunkSize);
  }

  const showMore = async (event: MouseEvent) => {
    await onLoadMore?.(event);
    setPage((shown) => shown + chunkSize);
  };
  return (
    <>
      {children({ items: data.slice(0, page) })}
      {page < data.length && (
        <Button
          tertiary
          withBorder
          text={<Translate id="show_more" />}
          rightIcon={faAngleDown}
          onClick={showMore}
        />
      )}
    </>
  );
}
