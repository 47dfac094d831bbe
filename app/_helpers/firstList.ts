import { useEffect } from 'react';
import { afterPaint } from './afterPaint';

const MAX_WAIT = 3000;

let report = () => {};
const painted = new Promise<void>((resolve) => {
  report = resolve;
});

/** For what is shown beside a list, so that its code and requests don't delay the first rows. */
export const afterFirstList = () =>
  Promise.race([painted, new Promise((resolve) => setTimeout(resolve, MAX_WAIT))]);

/** A list calls this; it has settled once it shows rows, an empty state or an error. */
export function useReportFirstList(hasSettled: boolean) {
  useEffect(() => (hasSettled ? afterPaint(report) : undefined), [hasSettled]);
}

/** Fetches a `lazy` component's code that the first paint doesn't need, but a click soon may. */
export function usePreloadAfterFirstList({ preload }: { preload: () => Promise<void> }) {
  useEffect(() => void afterFirstList().then(preload), [preload]);
}
