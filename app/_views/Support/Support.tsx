import { HiddenHeading } from 'app/_components/HiddenHeading';
import { useTranslate } from 'app/_translate';
import { Spinner } from 'lib/components/Spinner';
import { CONFIG } from 'lib/config';
import { styled } from 'lib/styling';
import { useAppSettings } from 'lib/ui';
import { useState } from 'react';

/** The operator's help desk, open at a new ticket. */
export default function Support() {
  const { app_name: appName } = useAppSettings();
  const title = useTranslate({ id: 'support', extraProps: { appName } });
  const [isLoading, setIsLoading] = useState(true);
  return (
    <>
      <title>{title}</title>
      <HiddenHeading>{title}</HiddenHeading>
      {isLoading && <Spinner size={100} />}
      <StyledIFrame
        src={`${CONFIG.helpDeskUrl}/support/tickets/new`}
        title={title}
        onLoad={() => setIsLoading(false)}
      />
    </>
  );
}

const StyledIFrame = styled.iframe`
  position: absolute;
  inset: 0;
  width: 100%;
  height: 100%;
  border: none;
`;
