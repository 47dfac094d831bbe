import { styled, type Theme } from 'lib/styling';

export const chipShape = ({ theme }: { theme: Theme }) => `
  display: inline-flex;
  align-items: center;
  gap: 0.375rem;
  box-sizing: border-box;
  max-width: 100%;
  min-height: 1.75rem;
  padding: 0.25rem 0.75rem;
  border: 0;
  border-radius: 0.875rem;
  font: 600 0.75rem / 1rem ${theme.font.family};
  text-align: left;
  overflow-wrap: anywhere;
`;

export const ChipRow = styled.div`
  display: flex;
  flex-wrap: wrap;
  gap: 0.25rem;
`;
