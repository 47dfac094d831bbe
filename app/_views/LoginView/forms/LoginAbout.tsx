import { Translate } from 'app/_translate';
import { styled } from 'lib/styling';
import { useAppSettings } from 'lib/ui';
import { useEffect, useState } from 'react';
import { FormAuthContainer } from '../frame/FormAuthContainer';
import { Link } from '../frame/Link';

/** Stored text without what could run or load anything; empty until the filter is there. */
function useSafeHtml(html = '') {
  const [safe, setSafe] = useState('');
  useEffect(() => {
    let isWanted = true;
    import('dompurify').then(({ default: purifier }) => {
      if (isWanted) setSafe(purifier.sanitize(html));
    });
    return () => {
      isWanted = false;
    };
  }, [html]);
  return safe;
}

/** What the organisation says about itself. */
export function LoginAbout() {
  const text = useSafeHtml(useAppSettings().about_us);
  return (
    <FormAuthContainer>
      {/* biome-ignore lint/security/noDangerouslySetInnerHtml: the text has passed the filter */}
      <About dangerouslySetInnerHTML={{ __html: text }} />
      <Link goBack>
        <Translate id="back_arrows" />
      </Link>
    </FormAuthContainer>
  );
}

const About = styled.div`
  margin-bottom: 1rem;
  overflow-wrap: anywhere;
  & img {
    max-width: 100%;
  }
`;
