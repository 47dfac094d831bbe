import { toColorText } from 'app/_components/ColorPicker/colorValue';
import { Select } from 'app/_components/FormElements/Select';
import TitleDescriptionTooltip from 'app/_components/Tooltip/TitleDescriptionTooltip';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { FullWidthBanner } from 'lib/components/FullWidthBanner';
import { styled, T6 } from 'lib/styling';
import { pickContrasting, TEXT_CONTRAST } from 'lib/theme/contrast';
import { SHADES, type Shade } from 'lib/theme/theme';
import { useState } from 'react';
import { useBrandingPageContext } from '../BrandingPageContext';
import type { EditedNeutrals } from '../workingColors';
import { Columns } from './Columns';
import { CustomColorPicker, paletteEntry } from './CustomColorPicker';
import {
  CUSTOM,
  getHueNeutralPalette,
  getSelectedColorFromNeutralPalette,
  OPTIONS,
} from './neutralPalettes';

/** The shades of backgrounds, borders and text: a ready-made palette, or one's own. */
export function NeutralColorsSelectors() {
  const { colors, editColors } = useBrandingPageContext();
  const palette = colors.customNeutralPalette;
  const recognised = getSelectedColorFromNeutralPalette(palette);
  // "Custom" starts with the default shades, so it can't be told from the palette alone.
  const [isCustom, setIsCustom] = useState(recognised === CUSTOM);
  const selected = isCustom ? CUSTOM : recognised;

  const choose = (option: string) => {
    setIsCustom(option === CUSTOM);
    editColors({ customNeutralPalette: getHueNeutralPalette(option) });
  };
  return (
    <>
      <Select
        label={<Translate id="select_palette" />}
        options={OPTIONS.map(({ value, labelId }) => ({
          value,
          label: <Translate id={labelId} />,
        }))}
        value={selected}
        onChange={({ target }) => choose(String(target.value))}
      />
      {selected === CUSTOM ? (
        <CustomShades
          palette={palette}
          onChange={(customNeutralPalette, isContinued) =>
            editColors({ customNeutralPalette }, isContinued)
          }
        />
      ) : (
        <Swatches palette={palette} />
      )}
    </>
  );
}

const Swatches = ({ palette }: { palette: EditedNeutrals }) => (
  <Bars>
    {SHADES.map((shade) => {
      const background = toColorText(palette[shade]);
      const color = toColorText(palette[shade < 400 ? 600 : 50]);
      return (
        <Bar
          key={shade}
          style={{
            background,
            color: pickContrasting([color, '#ffffff', '#000000'], background, TEXT_CONTRAST),
            borderColor: toColorText(palette[600]),
          }}
        >
          {shade}
        </Bar>
      );
    })}
  </Bars>
);

interface CustomShadesProps {
  palette: EditedNeutrals;
  onChange: (palette: EditedNeutrals, isContinued?: boolean) => void;
}

const CustomShades = ({ palette, onChange }: CustomShadesProps) => (
  <>
    <FullWidthBanner>
      <Translate id="neutrals_editing_warning" />
    </FullWidthBanner>
    <Columns>
      {SHADES.map((shade) => (
        <CustomColorPicker
          key={shade}
          label={<ShadeLabel shade={shade} />}
          value={palette[shade]}
          onChange={(color, isContinued) =>
            onChange({ ...palette, [shade]: paletteEntry(color) }, isContinued)
          }
        />
      ))}
    </Columns>
  </>
);

function ShadeLabel({ shade }: { shade: Shade }) {
  const { translate } = useTranslation();
  return (
    <TitleDescriptionTooltip
      title={translate('shade_adjusts', { shade })}
      description={translate(`neutral_${shade}`)}
    >
      {shade}...
    </TitleDescriptionTooltip>
  );
}

const Bars = styled.div`
  display: grid;
  grid-template-columns: repeat(8, 1fr);
  gap: 0.25rem;
  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    grid-template-columns: repeat(4, 1fr);
  }
`;

const Bar = styled(T6)`
  forced-color-adjust: none;
  padding: 0.5rem;
  border: 1px solid;
  border-radius: 0.375rem;
  text-align: center;
`;
