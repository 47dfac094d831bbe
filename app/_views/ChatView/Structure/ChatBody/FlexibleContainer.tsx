import { usePrevious } from 'app/_helpers/hooks/usePrevious';
import { scrollIntoView } from 'app/_helpers/scrollIntoView';
import { styled } from 'lib/styling';
import { type ComponentProps, type RefObject, useEffect } from 'react';
import { withFooterResize } from '../../FooterResizeContext';

const FOOTER_SCROLL_DURATION = 100;

interface FlexibleContainerProps extends ComponentProps<'div'> {
  /** Marks the end of the messages. */
  endRef: RefObject<Element | null>;
}

/** The room between header and composer. A change of the composer's height scrolls to the end. */
export const FlexibleContainer = withFooterResize<FlexibleContainerProps>(
  ({ footerHeight, endRef, ...rest }) => {
    const previousHeight = usePrevious(footerHeight);
    useEffect(() => {
      if (!previousHeight || previousHeight === footerHeight || !endRef.current) return;
      scrollIntoView(endRef.current, { align: 'nearest', duration: FOOTER_SCROLL_DURATION });
    });
    return <Frame {...rest} />;
  },
);

const Frame = styled.div`
  position: relative;
  flex: 1;
  min-height: 0;
`;
