import { faChrome, faEdge, faFirefoxBrowser, faSafari } from '@fortawesome/free-brands-svg-icons';
import { Translate } from 'app/_translate';
import { openExternalLink } from 'app/native/openExternalLink';
import { Glyph } from 'lib/components/Glyph';
import { styled, T4 } from 'lib/styling';
import { useAppSettings } from 'lib/ui';

const supportedBrowsers = [
  { name: 'Edge', icon: faEdge, url: 'https://www.microsoft.com/edge' },
  { name: 'Chrome', icon: faChrome, url: 'https://www.google.com/chrome/' },
  { name: 'Firefox', icon: faFirefoxBrowser, url: 'https://www.mozilla.org/firefox/' },
  { name: 'Safari', icon: faSafari, url: 'https://www.apple.com/safari/' },
];

/** Shown instead of the app in an unsupported browser. */
export default function UnsupportedBrowserWarning() {
  const { app_logo, app_name } = useAppSettings();
  return (
    <Column>
      <Logo src={app_logo} alt={app_name} />
      <Browsers>
        {supportedBrowsers.map(({ name, icon, url }) => (
          <Browser key={name} type="button" aria-label={name} onClick={() => openExternalLink(url)}>
            <Glyph icon={icon} />
          </Browser>
        ))}
      </Browsers>
      <Text>
        <Translate id="browser_unsupported" />
      </Text>
    </Column>
  );
}

const Column = styled.main`
  display: flex;
  flex-direction: column;
  align-items: center;
  gap: 2rem;
  padding-top: 5rem;
`;

const Logo = styled.img`
  max-width: calc(100vw - 2rem);
`;

const Browsers = styled.div`
  display: flex;
  gap: 1rem;
`;

const Browser = styled.button`
  width: 4rem;
  height: 4rem;
  padding: 0;
  border: 0;
  background: none;
  color: inherit;
  font-size: 4rem;
  line-height: 1;
  cursor: pointer;
`;

const Text = styled(T4)`
  width: 25rem;
  max-width: calc(100vw - 3rem);
  text-align: center;
`;
