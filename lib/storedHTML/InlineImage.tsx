import styled from '@emotion/styled';
import { MissingPicture } from 'lib/components/MissingPicture';
import { neutral } from 'lib/theme/themed';
import { type ComponentProps, useState } from 'react';

/** A picture in the text, grey until it has loaded. */
export function InlineImage(props: ComponentProps<'img'>) {
  const [isLoaded, setIsLoaded] = useState(false);
  const [failedSrc, setFailedSrc] = useState<string>();
  if (props.src && props.src === failedSrc) {
    const { width = Number(props.width) || undefined, aspectRatio } = props.style ?? {};
    return <MissingPicture style={{ width, aspectRatio }} />;
  }
  return (
    <Picture
      alt=""
      {...props}
      isLoaded={isLoaded}
      onLoad={() => setIsLoaded(true)}
      onError={() => setFailedSrc(props.src)}
    />
  );
}

const Picture = styled('img', {
  shouldForwardProp: (name) => name !== 'isLoaded',
})<{ isLoaded: boolean }>`
  background: ${({ isLoaded, theme }) => (isLoaded ? 'none' : neutral(100)({ theme }))};
`;
