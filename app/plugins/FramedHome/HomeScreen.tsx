import { useTranslation } from 'app/_translate/TranslationContext';
import { useHomeScreenPlugin } from 'app/vantor/hooks/plugins/kinds/useHomeScreenPlugin';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { useState } from 'react';
import { framedPageUrl, InvalidUrl, PluginFrame } from './PluginFrame';

/** An outside page beside the home feed. */
export default function HomeScreen() {
  const { translate } = useTranslation();
  const [plugin] = useHomeScreenPlugin().data;
  const [isLoading, setLoading] = useState(true);
  const url = framedPageUrl(plugin?.typeSpecificProps);
  if (!url) return <InvalidUrl>{translate('framed_home_invalid')}</InvalidUrl>;
  return (
    <Pane>
      <PluginFrame src={url} onLoad={() => setLoading(false)} />
      {isLoading && <Spinner size={90} />}
    </Pane>
  );
}

const Pane = styled.div`
  position: relative;
  width: 100%;
  height: 100%;
  overflow: hidden;
  border-radius: 0.375rem;
`;
