import { css } from '@emotion/react';
import { Icon } from 'lib/components/Icon';
import { styled, T6, T7, type Theme } from 'lib/styling';

/** Styled parts of a file card, shared by view and edit mode. */

const FADE = '3s';

export const OuterBox = styled('div', {
  shouldForwardProp: (name) => name !== 'isHighlighted',
})<{ isHighlighted: boolean }>`
  margin-bottom: 0.5rem;
  border-radius: 0.375rem;
  background: ${({ isHighlighted }) => (isHighlighted ? 'var(--accent)' : 'transparent')};
  /* The card covers the background, so the highlight also reaches beyond it. */
  box-shadow: 0 0 0 0.25rem
    ${({ isHighlighted }) => (isHighlighted ? 'var(--accent)' : 'transparent')};
  transition-property: background, box-shadow;
  transition-duration: ${({ isHighlighted }) => (isHighlighted ? '0s' : FADE)};
`;

export const Card = styled.div`
  border: 1px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  color: ${({ theme }) => theme.color.neutral[600]};
  overflow: hidden;
  user-select: none;
`;

export const HeaderRow = styled.div`
  display: flex;
  align-items: center;
  min-height: 3rem;
  padding-right: 0.25rem;

  .preview + & {
    border-top: 1px solid ${({ theme }) => theme.color.neutral[200]};
  }
`;

export const KindIcon = styled(Icon)`
  color: var(--accent);
`;

export const Names = styled.div`
  flex: 1;
  min-width: 0;
`;

export const FileName = styled(T6)`
  display: block;
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;

export const Size = styled(T7)`
  color: ${({ theme }) => theme.color.neutral[500]};
`;

export const Caption = styled(T6)`
  display: block;
  padding: 0 0.5rem 0.5rem 2.5rem;
  overflow-wrap: anywhere;
`;

/** Where the editor has the caption. */
export const captionBox = ({ theme }: { theme: Theme }) => css`
  display: block;
  box-sizing: border-box;
  margin: 0 0.5rem 0.5rem 2rem;
  padding: 0.375rem 0.5rem;
  width: calc(100% - 2.5rem);
  border-radius: 0.375rem;
  background: ${theme.color.neutral[50]};
`;
