import {
  fillMergeTags,
  inBraces,
  withoutContentMarks,
} from 'app/_components/EmailEditor/placeholders';
import { SandboxedPage } from 'app/_components/EmailEditor/SandboxedPage';
import { useContentBindings } from 'app/_components/MessageHTMLContent/useContentBindings';
import { revealInOrder } from 'app/_components/revealInOrder';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { HomePageBlockProps } from 'app/vantor/hooks/plugins/query/HomePageOptions';
import { Spinner } from 'lib/components/Spinner';
import { openOutside } from 'lib/openOutside';
import { parseInternalUrl } from 'lib/storedHTML/parseInternalUrl';
import { styled } from 'lib/styling';
import { useState } from 'react';
import { useMemberMergeTags } from '../../useMemberMergeTags';

export function BuilderContent({ htmlTemplate }: HomePageBlockProps) {
  const { translate } = useTranslation();
  const [hasLoaded, setHasLoaded] = useState(false);
  const { appDomainName, onInternalLinkClick } = useContentBindings();
  const page = withoutContentMarks(htmlTemplate ?? '');
  const html = fillMergeTags(page, inBraces(useMemberMergeTags()));
  const follow = (url: string) => {
    const internalUrl = parseInternalUrl(url, appDomainName);
    if (internalUrl) onInternalLinkClick?.(internalUrl);
    else openOutside(url);
  };
  return (
    <Column>
      {!hasLoaded && <Spinner data-loading size={90} isRelative />}
      <SandboxedPage
        title={translate('framed_home')}
        html={html}
        onLoad={() => setHasLoaded(true)}
        onLink={follow}
      />
    </Column>
  );
}

const Column = styled.div(revealInOrder);
