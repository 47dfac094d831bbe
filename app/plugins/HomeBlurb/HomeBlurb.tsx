import { MessageHTMLContent } from 'app/_components/MessageHTMLContent/MessageHTMLContent';
import { useTranslate } from 'app/_translate';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { usePlugins } from 'app/vantor/hooks/plugins/query/usePlugins';
import { styled } from 'lib/styling';
import { Blurb } from '../Blurb';

/** The introduction on the welcome page: the organisation's own, or else the standard one. */
export function HomeBlurb() {
  const { loading, data } = usePlugins({ type: PluginType.HomeBlurb });
  const standardText = useTranslate({ id: 'home_intro_paragraph' });
  const [plugin] = data;
  if (plugin) return <Blurb options={plugin.typeSpecificProps} />;
  return loading ? null : (
    <Centered>
      <MessageHTMLContent textContent={standardText} />
    </Centered>
  );
}

const Centered = styled.div`
  text-align: center;
`;
