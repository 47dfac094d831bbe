/*
 * Renders a translated heading above a card and makes that heading the accessible name of the
 * section.
 */
import { type PhraseId, Translate } from 'app/_translate';
import { styled, T5 } from 'lib/styling';
import { type ComponentProps, useId } from 'react';

/** A titled card: one section of the room editor. */
export function SectionInnerContainer({
  labelId,
  children,
  ...rest
}: ComponentProps<'section'> & { labelId: PhraseId }) {
  const titleId = useId();
  // The negative tabIndex lets the editor focus a section it scrolls to. `rest` comes last, so a
  // caller's own attributes win.
  return (
    <Section aria-labelledby={titleId} tabIndex={-1} {...rest}>
      <Title id={titleId}>
        <Translate id={labelId} />
      </Title>
      <Card>{children}</Card>
    </Section>
  );
}

const Section = styled.section`
  margin-bottom: 1rem;
  outline: none;
`;

const Title = styled(T5.withComponent('h2'))`
  margin: 0 0 0.5rem;
  font-weight: 700;
`;

const Card = styled.div`
  padding: 0.75rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;
