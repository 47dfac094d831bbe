import { css } from '@emotion/react';
import { styled, T6 } from 'lib/styling';

/** The layout that a link's tile has both on a page and in an editor. */
export const tileLayout = css`
  position: relative;
  display: flex;
  flex-direction: column;
  align-items: center;
  justify-content: center;
  gap: 0.25rem;
  width: 7rem;
  height: 7rem;
  border-radius: 0.375rem;
`;

export const TileName = styled(T6)`
  max-width: calc(100% - 0.5rem);
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;
