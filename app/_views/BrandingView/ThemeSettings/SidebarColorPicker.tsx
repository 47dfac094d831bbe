import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { type PhraseId, Translate } from 'app/_translate';
import { useThemeSettings } from 'app/vantor/hooks/settings/useThemeSettings';
import type { Theme } from 'lib/styling';
import { useBrandingPageContext } from '../BrandingPageContext';
import { type EditedSidebar, SIDEBAR_COLORS, type SidebarColor } from '../workingColors';
import { Columns } from './Columns';
import { CustomColorPicker, paletteEntry } from './CustomColorPicker';

const labelMap: Record<SidebarColor, PhraseId> = {
  backgroundColor: 'sidebar_background_color',
  selectColor: 'sidebar_select_color',
  textColor: 'sidebar_text_color',
  textSelectedColor: 'sidebar_text_selected_color',
  iconColor: 'sidebar_icon_color',
  iconSelectedColor: 'sidebar_icon_selected_color',
};

/** The colours that the sidebar has without a palette of its own. */
const defaultSidebar = ({ color }: Theme): EditedSidebar => ({
  backgroundColor: color.sidebar,
  selectColor: color.sidebarSelected,
  textColor: color.neutral[200],
  textSelectedColor: color.neutral[200],
  iconColor: color.neutral[300],
  iconSelectedColor: color.neutral[200],
});

export function SidebarColorPicker() {
  const theme = useThemeSettings();
  const { colors, editColors } = useBrandingPageContext();
  const sidebar = colors.sidebarPalette;
  return (
    <>
      <Checkbox
        inlineLabel
        label={<Translate id="customize_sidebar_colors" />}
        checked={sidebar !== null}
        onChange={({ target }) =>
          editColors({ sidebarPalette: target.checked ? defaultSidebar(theme) : null })
        }
      />
      {sidebar && (
        <Columns>
          {SIDEBAR_COLORS.map((key) => (
            <CustomColorPicker
              key={key}
              label={<Translate id={labelMap[key]} />}
              value={sidebar[key]}
              onChange={(color, isContinued) =>
                editColors(
                  { sidebarPalette: { ...sidebar, [key]: paletteEntry(color) } },
                  isContinued,
                )
              }
            />
          ))}
        </Columns>
      )}
    </>
  );
}
