import { useScrollContext } from 'app/_components/ScrollAdjustableTabHeader/ScrollContext';
import { useVisibilityContext } from 'app/_components/ScrollAdjustableTabHeader/VisibilityContext';
import { Skeleton } from 'lib/components/Skeleton';
import { styled, T3 } from 'lib/styling';
import { type ReactNode, useEffect } from 'react';

interface ListHeaderProps {
  name: ReactNode;
  topLeftComponent?: ReactNode;
  topRightComponent?: ReactNode;
  bottomComponent?: ReactNode;
  /** Shows a skeleton instead of the name. */
  loading?: boolean;
}

/** A list's header: its name, below an icon and buttons that collapse when the list is scrolled. */
export function ListHeader({
  name,
  topLeftComponent,
  topRightComponent,
  bottomComponent,
  loading = false,
}: ListHeaderProps) {
  const { isScrollAtTop } = useScrollContext();
  const setVisible = useVisibilityContext()?.setVisible;
  useEffect(() => setVisible?.(isScrollAtTop), [isScrollAtTop, setVisible]);
  return (
    <Block>
      <TopRow isFolded={!isScrollAtTop} inert={!isScrollAtTop}>
        {topLeftComponent}
        {topRightComponent}
      </TopRow>
      <Row>{loading ? <NamePlaceholder height="2rem" /> : <Name as="h1">{name}</Name>}</Row>
      <Row>{bottomComponent}</Row>
    </Block>
  );
}

const Block = styled.div`
  padding: 0.5rem 0.5rem 0;
`;

const Row = styled.div`
  display: flex;
  align-items: center;
  justify-content: space-between;
`;

const TopRow = styled(Row, { shouldForwardProp: (name) => name !== 'isFolded' })<{
  isFolded: boolean;
}>`
  max-height: ${({ isFolded }) => (isFolded ? 0 : '2.5rem')};
  opacity: ${({ isFolded }) => (isFolded ? 0 : 1)};
  transition:
    max-height 0.2s ease,
    opacity 0.2s ease;
  @media (prefers-reduced-motion: reduce) {
    transition: none;
  }
`;

const Name = styled(T3)`
  overflow: hidden;
  margin: 0.25rem 0;
  text-overflow: ellipsis;
  white-space: nowrap;
`;

const NamePlaceholder = styled(Skeleton)`
  margin: 0.5rem 0 0;
`;
