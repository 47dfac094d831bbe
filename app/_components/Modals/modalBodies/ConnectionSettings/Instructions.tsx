import { useTranslation } from 'app/_translate/TranslationContext';
import { openExternalLink } from 'app/native/openExternalLink';
import { styled, T6 } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';

interface InstructionsProps {
  /** The help article. */
  url: string;
  /** Follows the link. */
  text: string;
}

/** Refers to the help article on how to set up the other side of a connection. */
export const Instructions = ({ url, text }: InstructionsProps) => {
  const { translate } = useTranslation();
  return (
    <Line>
      {translate('connection_help_follow')}{' '}
      <a
        href={url}
        onClick={(event) => {
          event.preventDefault();
          openExternalLink(url);
        }}
      >
        {translate('connection_help_link')}
      </a>
      {text}
    </Line>
  );
};

const Line = styled(T6.withComponent('p'))`
  margin: 0;

  a {
    color: ${brandTextColor('primary')};
  }
`;
