import { styled } from 'lib/styling';
import { readableOn } from 'lib/theme/readableOn';

/** The tile behind a list header's icon. */
export const HeaderTile = styled.div`
  display: grid;
  place-items: center;
  flex: none;
  overflow: hidden;
  width: 2.5rem;
  height: 2.5rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  color: ${({ theme: { color } }) => readableOn(color.white, color.primary)};
`;
