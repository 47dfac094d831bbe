import { ProgressBar } from 'app/_components/elements/ProgressBar';
import type { PhraseId } from 'app/_translate';
import { styled, T4 } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import type { ComponentProps, ReactNode } from 'react';
import { Footer } from '../Base/Footer/Footer';

export interface Progress {
  total?: number;
  completed?: number;
  labelId?: PhraseId;
}

export interface WithFooter {
  /** Keep its `Component` stable: a new one remounts the footer's content. */
  footer?: ComponentProps<typeof Footer>;
  showFooter?: boolean;
}

interface ProgressCardProps extends WithFooter {
  picture: ReactNode;
  name: ReactNode;
  progress?: Progress;
  /** Rendered in the top right corner. */
  action?: ReactNode;
}

/** The content of a course's or a member's progress row. */
export const ProgressCard = ({
  picture,
  name,
  progress,
  action,
  footer,
  showFooter = false,
}: ProgressCardProps) => (
  <>
    <Row>
      {picture}
      <Middle>
        <Name style={{ paddingRight: action ? '2.5rem' : 0 }}>{name}</Name>
        <ProgressBar {...progress} padded />
      </Middle>
      {action && <Corner>{action}</Corner>}
    </Row>
    {showFooter && footer && <Footer {...footer} />}
  </>
);

const Row = styled.div`
  display: flex;
  align-items: center;
  gap: 0.75rem;
  padding: 0.625rem;
`;

const Middle = styled.div`
  flex: 1;
  min-width: 0;
`;

const Name = styled(T4.withComponent('div'))`
  color: ${neutral(700)};
  overflow-wrap: anywhere;
`;

const Corner = styled.div`
  position: absolute;
  top: 0.5rem;
  right: 0.5rem;
`;
