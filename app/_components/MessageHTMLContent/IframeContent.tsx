import { useDebouncedWidth } from 'app/_helpers/hooks/useDebouncedWidth';
import { useOpenedFrame } from 'app/_helpers/openedFrames';
import { useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { useRef } from 'react';
import { useFramePage } from './useFramePage';

const FULL_SIZE = { width: '100%', height: '100%' };

/** Shows content that must be isolated from the app in an iframe, scaled to the available width. */
export default function IframeContent({ textContent }: { textContent: string }) {
  const frame = useRef<HTMLIFrameElement>(null);
  const { url, size } = useFramePage(frame, textContent);
  useOpenedFrame(frame, url);
  const { ref, width } = useDebouncedWidth<HTMLDivElement>();
  const title = useTranslate({ id: 'framed_content' });
  const scale = size ? width / size.width : 1;
  return (
    <div ref={ref} style={{ width: '100%', height: size ? size.height * scale : '100%' }}>
      <Scaled
        style={{
          ...(size && scale !== 1 ? size : FULL_SIZE),
          transform: `scale(${scale})`,
          opacity: size ? 1 : 0,
        }}
      >
        <Frame ref={frame} src={url} title={title} scrolling="no" />
      </Scaled>
    </div>
  );
}

const Scaled = styled.div`
  overflow: hidden;
  transform-origin: top left;
  transition: opacity 0.3s ease;
`;

const Frame = styled.iframe`
  display: block;
  width: 100%;
  height: 100%;
  margin: 0;
  border: 0;
`;
