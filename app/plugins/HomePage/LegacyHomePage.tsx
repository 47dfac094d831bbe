/*
 * Stacks the logo, a translated greeting, the blurb and the featured posts in one centred column.
 * The app name from the settings goes into the greeting, which is then parsed as HTML. The logo
 * and the heading each sit in a show/hide wrapper with its own id.
 */
import { WebParsedContent } from 'app/_components/MessageHTMLContent/WebParsedContent';
import { revealInOrder } from 'app/_components/revealInOrder';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { escapeHTML } from 'app/_helpers/escapeHTML';
import { useTranslate } from 'app/_translate';
import { HomeBlurb } from 'app/plugins/HomeBlurb/HomeBlurb';
import { styled } from 'lib/styling';
import { useAppSettings } from 'lib/ui';
import { FeaturedPostListPreview } from './HomePage/contentTypes/FeaturedPostListPreview';
import { AppLogo } from './HomePage/contentTypes/HomePageBanner';

/** The fixed home page: logo, greeting, blurb and featured posts. */
export default function LegacyHomePage() {
  const { app_name } = useAppSettings();
  // The name is escaped because `WebParsedContent` parses the greeting as markup: a name such as
  // `A<b` must show as text, not open a tag.
  const greeting = useTranslate({
    id: 'home_welcome_header',
    extraProps: { appname: escapeHTML(app_name ?? '') },
  });
  return (
    <Page>
      <ShowHideWrapper id="home-page-logo">
        <AppLogo />
      </ShowHideWrapper>
      <Content>
        <ShowHideWrapper id="home-page-header">
          <Heading>
            <WebParsedContent textContent={greeting} />
          </Heading>
        </ShowHideWrapper>
        <HomeBlurb />
        <FeaturedPostListPreview />
      </Content>
    </Page>
  );
}

const Page = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  ${revealInOrder}
`;

const Content = styled.div`
  width: 37.5rem;
  max-width: calc(100% - 2rem);
  margin-bottom: 2.5rem;
`;

/**
 * The doubled `&&` raises specificity, so that elements parsed from the greeting take the
 * heading's font over their own styles.
 */
const Heading = styled.h1`
  margin: 1.5rem 0 1rem;
  font-weight: bold;
  font-size: 1.75rem;
  line-height: 2.25rem;
  text-align: center;
  && > * {
    font: inherit;
  }
`;
