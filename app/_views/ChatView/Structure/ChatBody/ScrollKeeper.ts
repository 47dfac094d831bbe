import type { RefObject } from 'react';

export type ListRef = RefObject<HTMLElement | null>;

/** Scroll positions are fractional on many displays. */
export const isAtEnd = (list: HTMLElement) =>
  list.scrollHeight - list.scrollTop - list.clientHeight < 1;

export function scrollToBottom({ ref: { current: list } }: { ref: ListRef }) {
  if (list) list.scrollTop = list.scrollHeight;
}

/** An element's distance from the top of the list's content, which scrolling doesn't change. */
const offsetIn = (list: HTMLElement, element: Element) =>
  element.getBoundingClientRect().top - list.getBoundingClientRect().top + list.scrollTop;

/** The first group that starts in view. Never the oldest, which an older page may merge with. */
function anchorIn(list: HTMLElement, groups: HTMLElement) {
  const { top } = list.getBoundingClientRect();
  let [low, high] = [1, groups.children.length - 1];
  while (low < high) {
    const middle = (low + high) >> 1;
    if ((groups.children[middle]?.getBoundingClientRect().top ?? top) < top) low = middle + 1;
    else high = middle;
  }
  return groups.children[low];
}

interface Place {
  /** Whether the list follows its end as it grows. */
  isPinned: boolean;
  scrollTop: number;
  scrollHeight: number;
  oldestId: number | undefined;
  anchor?: { element: Element; offset: number };
}

/**
 * Keeps what the reader sees in place while pages, pictures and edits change the list's height. It
 * replaces the browser's scroll anchoring, which some browsers lack and none applies at the very top.
 */
export class ScrollKeeper {
  private place: Place | undefined;

  /** Call after every scroll and every change of size or content. */
  settle(list: HTMLElement, groups: HTMLElement, oldestId: number | undefined) {
    const { place } = this;
    const wasAtEnd = isAtEnd(list);
    const isPinned = !place || wasAtEnd || (place.isPinned && list.scrollTop >= place.scrollTop);
    // Only write a changed position: writing it stops a touch scroll's momentum.
    const shift = isPinned ? !wasAtEnd && list.scrollHeight : shiftSince(place, list, oldestId);
    if (shift) list.scrollTop += shift;

    const element = anchorIn(list, groups);
    this.place = {
      isPinned,
      oldestId,
      scrollTop: list.scrollTop,
      scrollHeight: list.scrollHeight,
      anchor: element && { element, offset: offsetIn(list, element) },
    };
  }
}

/** How far the content in view has moved down. */
function shiftSince(place: Place, list: HTMLElement, oldestId: number | undefined) {
  const { anchor } = place;
  if (anchor?.element.isConnected)
    return Math.round(offsetIn(list, anchor.element) - anchor.offset);
  return oldestId === place.oldestId ? 0 : list.scrollHeight - place.scrollHeight;
}
