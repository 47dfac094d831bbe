import { ActionButtons } from '../ActionButtons';
import { Panel } from '../Panel';
import { ColorPickers } from './ColorPickers';
import { NeutralColorsSelectors } from './NeutralColorsSelectors';
import { SidebarColorPicker } from './SidebarColorPicker';

export const ThemeSettings = () => (
  <Panel>
    <ColorPickers />
    <NeutralColorsSelectors />
    <SidebarColorPicker />
    <ActionButtons />
  </Panel>
);
