import styled from '@emotion/styled';
import { MissingImage } from 'lib/components/MissingImage';
import { useMissingImage } from 'lib/components/useMissingImage';
import { neutral } from 'lib/theme/themed';
import { type ComponentProps, useState } from 'react';

/** An image in rich text, with a grey background until it has loaded. */
export function InlineImage(props: ComponentProps<'img'>) {
  const [isLoaded, setIsLoaded] = useState(false);
  const { isMissing, onError } = useMissingImage(props.src);
  if (isMissing) {
    const { width = Number(props.width) || undefined, aspectRatio } = props.style ?? {};
    return <MissingImage style={{ width, aspectRatio }} />;
  }
  return (
    <Img alt="" {...props} isLoaded={isLoaded} onLoad={() => setIsLoaded(true)} onError={onError} />
  );
}

const Img = styled('img', {
  shouldForwardProp: (name) => name !== 'isLoaded',
})<{ isLoaded: boolean }>`
  background: ${({ isLoaded, theme }) => (isLoaded ? 'none' : neutral(100)({ theme }))};
`;
