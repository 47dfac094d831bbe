/*
 * Shows the `about_us` HTML from the app settings, with a link back to the previous screen.
 */
import { MessageHTMLContent } from 'app/_components/MessageHTMLContent/MessageHTMLContent';
import { Translate } from 'app/_translate';
import { styled } from 'lib/styling';
import { useAppSettings } from 'lib/ui';
import { FormAuthContainer } from '../frame/FormAuthContainer';
import { Link } from '../frame/Link';

/** The organisation's "About us" page. */
export function LoginAbout() {
  // The default covers settings without this text, so the content component receives a string.
  const { about_us = '' } = useAppSettings();
  return (
    <FormAuthContainer>
      <About>
        <MessageHTMLContent textContent={about_us} />
      </About>
      <Link goBack>
        <Translate id="back_arrows" />
      </Link>
    </FormAuthContainer>
  );
}

const About = styled.div`
  margin-bottom: 1rem;
`;
