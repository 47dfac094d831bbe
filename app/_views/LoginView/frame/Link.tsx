import { history } from 'app/_helpers/history';
import { opensNewTab } from 'app/_helpers/opensNewTab';
import { styled } from 'lib/styling';
import type { ComponentProps, MouseEvent } from 'react';

interface LinkProps extends ComponentProps<'a'> {
  to?: string;
  /** Goes back one step instead. */
  goBack?: boolean;
}

/** A centred text link to another sign-in form. */
export function Link({ to = '/', goBack, ...rest }: LinkProps) {
  const follow = (event: MouseEvent) => {
    if (opensNewTab(event)) return;
    event.preventDefault();
    if (goBack) void history.backOrHome();
    else void history.push(to);
  };
  return <Line href={to} onClick={follow} {...rest} />;
}

const Line = styled.a`
  display: block;
  color: ${({ theme }) => theme.color.neutral[600]};
  font: 600 0.875rem / 1.25rem ${({ theme }) => theme.font.family};
  text-align: center;
  text-decoration: none;
  cursor: pointer;
`;
