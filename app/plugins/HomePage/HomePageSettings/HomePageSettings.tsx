import { ColorPicker } from 'app/_components/ColorPicker/ColorPicker';
import { toColorText } from 'app/_components/ColorPicker/colorValue';
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Translate } from 'app/_translate';
import { withStyledBorderAndBackground } from 'app/_views/HomeView/withStyledBorderAndBackground';
import { usePluginSettings } from 'app/plugins/PluginSettings/PluginSettingsContext';
import { withUpdatePluginSettingsWrapper } from 'app/plugins/PluginSettings/withUpdatePluginSettingsWrapper';
import { styled } from 'lib/styling';
import { useState } from 'react';
import LegacyHomePage from '../LegacyHomePage';
import { CustomHomePageEditor } from './CustomHomePageEditor';

const EditorWithBackground = withStyledBorderAndBackground(CustomHomePageEditor);

function Page() {
  const { isNewDesign = false, background } = usePluginSettings<'HomePage'>().options;
  const [hasOpened, setHasOpened] = useState(isNewDesign);
  if (isNewDesign && !hasOpened) setHasOpened(true);
  return (
    <>
      {!isNewDesign && (
        <div inert>
          <LegacyHomePage />
        </div>
      )}
      {hasOpened && (
        // Hidden rather than unmounted: a block may be open, with text in it.
        <div hidden={!isNewDesign}>
          <EditorWithBackground hasCard={Boolean(background)} color={background?.color} />
        </div>
      )}
    </>
  );
}

function HomePageEditor() {
  const { options, setOption } = usePluginSettings<'HomePage'>();
  const { isNewDesign, background } = options;
  return (
    <Stack>
      <Checkbox
        inlineLabel
        variant="switch"
        label={<Translate id="home_page_new_design" />}
        checked={Boolean(isNewDesign)}
        onChange={({ target }) => setOption({ name: 'isNewDesign', value: target.checked })}
      />
      <Row>
        <Checkbox
          inlineLabel
          variant="switch"
          label={<Translate id="home_page_background" />}
          checked={Boolean(background)}
          onChange={({ target }) =>
            setOption({ name: 'background', value: target.checked ? {} : null })
          }
        />
        {background && (
          <ColorPicker
            value={background.color}
            onChange={(color) =>
              setOption({
                name: 'background',
                value: { ...background, color: toColorText(color) },
              })
            }
            onClear={() => setOption({ name: 'background', value: {} })}
          />
        )}
      </Row>
      <Page />
    </Stack>
  );
}

export default withUpdatePluginSettingsWrapper(HomePageEditor);

const Stack = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 0.5rem;
  width: 100%;
`;

const Row = styled.div`
  display: grid;
  grid-template-columns: repeat(auto-fit, minmax(14rem, 1fr));
  align-items: center;
  gap: 0.5rem;
`;
