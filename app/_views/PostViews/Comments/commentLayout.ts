import { styled } from 'lib/styling';

export const CommentList = styled.ul`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  margin: 0;
  padding: 0;
  list-style: none;
`;

export const CommentCard = styled('div', { shouldForwardProp: (name) => name !== 'inner' })<{
  inner: boolean;
}>`
  box-sizing: border-box;
  margin: 0 auto;
  width: 100%;
  max-width: ${({ inner }) => (inner ? '37.5rem' : 'none')};
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;
