/*
 * Shared parts for tool panels: an icon button that takes its tooltip from a translated phrase,
 * and a titled section with room for actions beside its heading. Both are built from the styled
 * elements below.
 */
import { Translate, useTranslate } from 'app/_translate';
import type { PhraseId } from 'app/_translate/PhraseId';
import { Glyph, type IconDefinition } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { neutral, white } from 'lib/theme/themed';
import { type ComponentProps, type ReactNode, useId } from 'react';

interface ToolButtonProps extends ComponentProps<'button'> {
  label: PhraseId;
  icon: IconDefinition;
}

/** An icon button with a tooltip. */
export function ToolButton({ label, icon, ...button }: ToolButtonProps) {
  const text = useTranslate({ id: label });
  // The caller's props are spread last, so they can replace the type and the title.
  return (
    <Tile type="button" title={text} {...button}>
      <Glyph icon={icon} />
    </Tile>
  );
}

interface SectionProps {
  title: PhraseId;
  actions?: ReactNode;
  children: ReactNode;
}

export function Section({ title, actions, children }: SectionProps) {
  // Each instance gets its own id, so several sections on a page are each labelled by their own
  // heading.
  const id = useId();
  return (
    <Stack aria-labelledby={id}>
      <Tools>
        <Title id={id}>
          <Translate id={title} />
        </Title>
        {actions}
      </Tools>
      {children}
    </Stack>
  );
}

/**
 * The pressed rule follows the hover rule with equal specificity, so a pressed tile keeps its dark
 * background under the pointer. `aria-disabled` only changes the look; clicks still reach the
 * handler.
 */
export const Tile = styled.button`
  display: grid;
  place-items: center;
  gap: 0.25rem;
  min-width: 2.25rem;
  min-height: 2.25rem;
  padding: 0.5rem 0.25rem;
  border: 1px solid ${neutral(200)};
  border-radius: 0.375rem;
  background: ${white};
  color: ${neutral(600)};
  font: 600 0.875rem ${({ theme }) => theme.font.family};
  cursor: pointer;
  &:hover {
    background: ${neutral(50)};
  }
  &:focus-visible {
    outline: 2px solid var(--accent);
  }
  &[aria-pressed='true'] {
    background: ${neutral(600)};
    color: ${white};
  }
  &[aria-disabled='true'] {
    opacity: 0.4;
    cursor: default;
  }
`;

export const Tools = styled.div`
  display: flex;
  align-items: center;
  gap: 0.25rem;
`;

export const Title = styled.h2`
  flex: 1;
  margin: 0;
  font-size: 1rem;
`;

/**
 * With a minimum of 0 the column can get narrower than its content; a plain `1fr` would let a wide
 * child stretch it.
 */
const Stack = styled.section`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 0.5rem;
  padding: 0.75rem 1rem;
  border-bottom: 1px solid ${neutral(100)};
`;
