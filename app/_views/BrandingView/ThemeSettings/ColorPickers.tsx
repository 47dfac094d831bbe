import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Translate } from 'app/_translate';
import { defaultPrimaryColor } from 'lib/styling';
import { useBrandingPageContext } from '../BrandingPageContext';
import { colorOf } from '../workingColors';
import { CustomColorPicker } from './CustomColorPicker';

const optionalColors = [
  {
    name: 'secondaryColor',
    label: <Translate id="secondary_color" />,
    switchLabel: <Translate id="enable_secondary_color" />,
  },
  {
    name: 'errorColor',
    label: <Translate id="error_color" />,
    switchLabel: <Translate id="enable_error_color" />,
  },
] as const;

/** The primary colour, and the two that an organisation may do without. */
export function ColorPickers() {
  const { colors, editColors, toggleColor } = useBrandingPageContext();
  return (
    <>
      <CustomColorPicker
        label={<Translate id="primary_color" />}
        value={colors.primaryColor}
        onChange={(primaryColor, isContinued) => editColors({ primaryColor }, isContinued)}
      />
      {optionalColors.map(({ name, label, switchLabel }) => {
        const color = colors[name];
        return (
          <div key={name}>
            <Checkbox
              inlineLabel
              padded={color !== null}
              label={switchLabel}
              checked={color !== null}
              onChange={({ target }) =>
                toggleColor({ [name]: target.checked ? colorOf(defaultPrimaryColor) : null })
              }
            />
            {color && (
              <CustomColorPicker
                label={label}
                value={color}
                onChange={(changed, isContinued) => editColors({ [name]: changed }, isContinued)}
              />
            )}
          </div>
        );
      })}
    </>
  );
}
