import { useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { useRef } from 'react';
import { useFramePage } from './useFramePage';
import { useSettledWidth } from './useSettledWidth';

const WHOLE = { width: '100%', height: '100%' };

/** Shows content that must not be drawn inside the app, scaled from its own width to the one at hand. */
export default function IframeContent({ textContent }: { textContent: string }) {
  const frame = useRef<HTMLIFrameElement>(null);
  const { address, size } = useFramePage(frame, textContent);
  const { ref, width } = useSettledWidth<HTMLDivElement>();
  const title = useTranslate({ id: 'framed_content' });
  const scale = size ? width / size.width : 1;
  return (
    <div ref={ref} style={{ width: '100%', height: size ? size.height * scale : '100%' }}>
      <Drawing
        style={{
          ...(size && scale !== 1 ? size : WHOLE),
          transform: `scale(${scale})`,
          opacity: size ? 1 : 0,
        }}
      >
        <Frame ref={frame} src={address} title={title} scrolling="no" />
      </Drawing>
    </div>
  );
}

const Drawing = styled.div`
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
