/*
 * Measures a scrolling box once mounted and whenever it is resized, and lets the result decide
 * whether the Tab key stops at it.
 */
import styled from '@emotion/styled';
import { type ComponentProps, useEffect, useRef, useState } from 'react';

interface WideContentProps extends ComponentProps<'figure'> {
  as?: 'figure' | 'pre';
}

/** Horizontal scroll container for wide tables and code. Focusable when it overflows. */
export function WideContent(props: WideContentProps) {
  const ref = useRef<HTMLElement>(null);
  const [overflows, setOverflows] = useState(false);
  useEffect(() => {
    const box = ref.current;
    if (!box) return;
    // An observer also reports right after observe(), which gives the first measurement without a
    // resize.
    const observer = new ResizeObserver(() => setOverflows(box.scrollWidth > box.clientWidth));
    observer.observe(box);
    return () => observer.disconnect();
  }, []);
  return <Box ref={ref} tabIndex={overflows ? 0 : undefined} {...props} />;
}

const Box = styled.figure`
  margin: 0;
  overflow-x: auto;
`;
