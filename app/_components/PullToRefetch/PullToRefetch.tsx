import { faArrowDown } from '@fortawesome/free-solid-svg-icons';
import { Translate } from 'app/_translate';
import { Icon } from 'lib/components/Icon';
import { Spinner } from 'lib/components/Loaders';
import { styled, T6 } from 'lib/styling';
import type { ReactNode } from 'react';
import { usePull } from './usePull';

interface PullToRefetchProps {
  children: ReactNode;
  isPullable: boolean;
  /** The spinner stays until the promise settles. */
  onRefresh: () => Promise<unknown>;
}

/** Adds pull-to-refresh to its content. */
export function PullToRefetch({ children, ...pull }: PullToRefetchProps) {
  const { area, distance, isRefreshing } = usePull<HTMLDivElement>(pull);
  return (
    <Area
      ref={area}
      // Around a short text, the area is only as high as that, and would cut off its moved end.
      style={distance > 0 ? { overflow: 'clip', overflowClipMargin: distance } : undefined}
    >
      {distance > 0 && (
        <Gap style={{ height: distance }}>
          {isRefreshing ? <Spinner size={50} isRelative noPadding /> : <Hint />}
        </Gap>
      )}
      {/* Without a pull there must be no transform: it would unpin fixed elements inside. */}
      <Content style={distance > 0 ? { transform: `translateY(${distance}px)` } : undefined}>
        {children}
      </Content>
    </Area>
  );
}

const Hint = () => (
  <>
    <Icon icon={faArrowDown} />
    <T6>
      <Translate id="pull_to_refresh" />
    </T6>
    <Icon icon={faArrowDown} />
  </>
);

/** `clip`, because bars inside stick to the scrolling area around this one. */
const Area = styled.div`
  position: relative;
  display: flow-root;
  height: 100%;
  overflow: clip;
  overscroll-behavior-y: contain;
`;

const Gap = styled.div`
  position: absolute;
  inset: 0 0 auto;
  display: flex;
  align-items: center;
  justify-content: center;
  overflow: hidden;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const Content = styled.div`
  display: flow-root;
  height: 100%;
  overflow: clip;
`;
