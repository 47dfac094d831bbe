import { fillMergeTags, inBraces } from 'app/_components/EmailEditor/placeholders';
import { SandboxedPage } from 'app/_components/EmailEditor/SandboxedPage';
import { revealInOrder } from 'app/_components/revealInOrder';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { HomePageBlockProps } from 'app/vantor/hooks/plugins/query/HomePageOptions';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { useState } from 'react';
import { useMemberMergeTags } from '../../useMemberMergeTags';

export function BuilderContent({ htmlTemplate }: HomePageBlockProps) {
  const { translate } = useTranslation();
  const [hasLoaded, setHasLoaded] = useState(false);
  const html = fillMergeTags(htmlTemplate ?? '', inBraces(useMemberMergeTags()));
  return (
    <Column>
      {!hasLoaded && <Spinner data-loading size={90} isRelative />}
      <SandboxedPage
        title={translate('framed_home')}
        html={html}
        onLoad={() => setHasLoaded(true)}
      />
    </Column>
  );
}

const Column = styled.div(revealInOrder);
