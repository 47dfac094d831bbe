import styled from '@emotion/styled';
import { neutral } from 'lib/theme/themed';
import { type ComponentProps, useState } from 'react';

/** A picture in the text, grey until it has loaded. It keeps its proportions where it must shrink. */
export function InlineImage({ style, ...props }: ComponentProps<'img'>) {
  const [isLoaded, setIsLoaded] = useState(false);
  return (
    <Picture
      alt=""
      {...props}
      isLoaded={isLoaded}
      style={{ ...style, height: 'auto' }}
      onLoad={() => setIsLoaded(true)}
    />
  );
}

const Picture = styled('img', {
  shouldForwardProp: (name) => name !== 'isLoaded',
})<{ isLoaded: boolean }>`
  background: ${({ isLoaded, theme }) => (isLoaded ? 'none' : neutral(100)({ theme }))};
`;
