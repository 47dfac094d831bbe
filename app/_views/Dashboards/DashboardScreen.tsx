/*
 * Lays out a dashboard as a header above its content. The translated title serves both as the
 * header's label and as the document's title, since React moves a rendered `title` element into
 * the head.
 */
import type { DashboardHeaderType } from 'app/_components/SharedDashboardComponents/DashboardPageType';
import { Header } from 'app/_components/SharedDashboardComponents/Header';
import { type PhraseId, useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import type { ReactNode } from 'react';

interface DashboardScreenProps {
  type: DashboardHeaderType;
  titleId: PhraseId;
  children: ReactNode;
}

/** One scrolling column that fills the pane, with the header on top. */
export function DashboardScreen({ type, titleId, children }: DashboardScreenProps) {
  const title = useTranslate({ id: titleId });
  return (
    <Scroller>
      <title>{title}</title>
      <Header type={type} label={title} />
      <Content>{children}</Content>
    </Scroller>
  );
}

/**
 * The height is relative, so the parent needs a definite one; otherwise this box grows with its
 * content and doesn't scroll.
 */
const Scroller = styled.div`
  height: 100%;
  overflow-y: auto;
  background: ${({ theme }) => theme.color.white};
`;

const Content = styled.div`
  padding-top: 0.5rem;
`;
