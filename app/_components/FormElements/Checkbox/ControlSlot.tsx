import { css } from '@emotion/react';
import { styled } from 'lib/styling';

/** Positions a control at the right end of its row or, if `relative`, in its own square. */
export const ControlSlot = styled.span<{ relative?: boolean }>`
  display: grid;
  place-items: center;
  flex: none;
  width: 2.5rem;
  ${({ relative }) =>
    relative
      ? css`
          position: relative;
          height: 2.5rem;
        `
      : css`
          position: absolute;
          inset: 0 0 0 auto;
        `}
`;
