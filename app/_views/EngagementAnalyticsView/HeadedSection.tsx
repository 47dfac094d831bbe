import type { PhraseId } from 'app/_translate';
import { Translate } from 'app/_translate';
import { Section, StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/Section';
import type { ReactNode } from 'react';

interface HeadedSectionProps {
  titleId: PhraseId;
  children?: ReactNode;
}

export const HeadedSection = ({ titleId, children }: HeadedSectionProps) => (
  <Section>
    <StyledLabel label={<Translate id={titleId} />} />
    {children}
  </Section>
);
