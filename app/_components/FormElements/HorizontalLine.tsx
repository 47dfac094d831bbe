import { styled } from 'lib/styling';

/** A divider between form sections; `styles` adds extra CSS. */
export const HorizontalLine = styled.hr<{ styles?: string }>`
  box-sizing: border-box;
  margin: 1rem 0;
  padding: 0;
  height: 0.0625rem;
  border: 0;
  border-top: 0.0625rem solid ${({ theme }) => theme.color.neutral[400]};
  ${({ styles }) => styles}
`;
