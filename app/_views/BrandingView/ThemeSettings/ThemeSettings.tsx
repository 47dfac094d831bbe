import { FormScope } from 'app/_helpers/unsavedWork/places';
import { ActionButtons } from '../ActionButtons';
import { Panel } from '../Panel';
import { ColorPickers } from './ColorPickers';
import { NeutralColorsSelectors } from './NeutralColorsSelectors';
import { SidebarColorPicker } from './SidebarColorPicker';

export const ThemeSettings = () => (
  <FormScope>
    <Panel>
      <ColorPickers />
      <NeutralColorsSelectors />
      <SidebarColorPicker />
      <ActionButtons />
    </Panel>
  </FormScope>
);
