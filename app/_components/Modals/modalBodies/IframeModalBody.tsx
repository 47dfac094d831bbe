import { history } from 'app/_helpers/history';
import { isFromOpenedPage, useOpenedFrame } from 'app/_helpers/openedFrames';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { RoundCloseButton } from '../CloseButton';
import { useModal } from '../ModalContext';

export interface IframeProps {
  src: string;
}

/** An iframe that fills the dialog. Its page can navigate the app with a `changeUrl` message. */
export default function IframeModalBody({ src }: IframeProps) {
  const { closeModal } = useModal();
  const [loading, setLoading] = useState(true);
  const frame = useRef<HTMLIFrameElement>(null);
  useOpenedFrame(frame, src);

  const onMessage = useEffectEvent((event: MessageEvent) => {
    const { source, data } = event;
    if (source !== frame.current?.contentWindow || !isFromOpenedPage(event)) return;
    if (data?.action !== 'changeUrl') {
      console.log('Action for this post message has not been defined');
      return;
    }
    // `useQFrameChangeUrl` navigates if there is a URL.
    if (!data.url) history.push('/');
    closeModal();
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => onMessage(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  const leave = () => {
    closeModal();
    history.backOrHome();
  };
  return (
    <>
      <Page ref={frame} src={src} title={src.split('?')[0]} onLoad={() => setLoading(false)} />
      {loading && <Spinner size={100} />}
      <RoundCloseButton onClick={leave} />
    </>
  );
}

const Page = styled.iframe`
  display: block;
  width: 100%;
  height: 100%;
  border: 0;
`;
