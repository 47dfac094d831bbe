/*
 * Edits a copy of an icon next to a live preview and hands it over on confirmation. `design` holds
 * just what was opened or changed, while `icon` is derived from it on each render with the theme's
 * defaults filled in; controls, preview and result use `icon`. Until a glyph has been picked there
 * is no name, and the settings and the confirming button stay hidden. Confirming first finishes
 * pending inputs, then reports the icon, then closes the dialog.
 */
import { faCheck } from '@fortawesome/free-solid-svg-icons';
import { ColorPicker } from 'app/_components/ColorPicker/ColorPicker';
import { toColorText } from 'app/_components/ColorPicker/colorValue';
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Select } from 'app/_components/FormElements/Select';
import { SvgIconPreview } from 'app/_components/Icon/SvgIconPreview';
import type { SvgIcon } from 'app/_components/Icon/svgIcon';
import { Action, Actions } from 'app/_components/Modals/modalBodies/actions';
import { isEqual } from 'app/_helpers/isEqual';
import { useFinishInputs } from 'app/_helpers/unsavedWork/pendingInputs';
import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { styled, useTheme } from 'lib/styling';
import { useState } from 'react';
import { GlyphsetPicker } from './GlyphsetPicker';
import { getDefaultSvgIcon } from './getDefaultSvgIcon';

interface IconCreatorProps {
  svgIcon?: SvgIcon | null;
  onSelect: (svgIcon: SvgIcon) => void;
  closeModal: () => void;
}

/**
 * `as const` keeps the values as literal types, so the style found in this list fits `SvgIcon`
 * without a cast.
 */
const STYLES = [
  { value: 'regular', label: <Translate id="icon_regular" /> },
  { value: 'solid', label: <Translate id="icon_solid" /> },
  { value: 'light', label: <Translate id="icon_light" /> },
  { value: 'dualTone', label: <Translate id="icon_dual_tone" /> },
] as const;

/** The icon designer. It reports nothing before "Done". */
export default function IconCreatorModalBody({ svgIcon, onSelect, closeModal }: IconCreatorProps) {
  const { translate } = useTranslation();
  const defaults = getDefaultSvgIcon({ theme: useTheme() });
  // Held in state without a setter, so the starting point stays the same if the prop or the theme
  // changes later. The check for unsaved work needs that fixed reference.
  const [opened] = useState(svgIcon || defaults);
  const [design, setDesign] = useState(opened);
  // Compares `design`, not `icon`: filled-in defaults would otherwise count as a change for an
  // icon that was stored without colours.
  useUnsavedWork(!isEqual(design, opened));
  // Merges into the latest state, so two changes made before the next render don't overwrite each
  // other.
  const change = (changes: Partial<SvgIcon>) => setDesign((held) => ({ ...held, ...changes }));
  // `||` makes an empty string fall back just like null. The secondary colour is not filled in, so
  // a design without one is also reported without one.
  const icon = {
    ...design,
    type: design.type || defaults.type,
    color: design.color || defaults.color,
    backgroundColor: design.backgroundColor || defaults.backgroundColor,
  };

  // The second fallback matters for `secondaryColor` alone, as `icon` already has the other two.
  // It affects what the field shows, not the design.
  const colorField = (label: string, field: 'color' | 'secondaryColor' | 'backgroundColor') => (
    <ColorPicker
      label={label}
      value={icon[field] || defaults[field]}
      onChange={(color) => change({ [field]: toColorText(color) })}
    />
  );
  const finishInputs = useFinishInputs();
  const finish = () => {
    // A falsy result leaves the dialog open with nothing reported.
    if (!finishInputs()) return;
    onSelect(icon);
    closeModal();
  };

  return (
    <Body>
      <GlyphsetPicker onSelect={(name) => change({ name })} />
      {icon.name && (
        <>
          <Row>
            <Settings>
              {colorField(translate('icon_color'), 'color')}
              {icon.type === 'dualTone' &&
                colorField(translate('color_secondary'), 'secondaryColor')}
              {colorField(translate('design_background'), 'backgroundColor')}
              <Checkbox
                inlineLabel
                label={translate('icon_spin')}
                checked={Boolean(icon.spin)}
                onChange={() => change({ spin: !icon.spin })}
              />
              <Select
                label={<Translate id="icon_style" />}
                options={STYLES}
                value={icon.type}
                onChange={({ target }) =>
                  change({ type: STYLES.find(({ value }) => value === target.value)?.value })
                }
              />
            </Settings>
            <Preview>
              <SvgIconPreview svgIcon={icon} />
            </Preview>
          </Row>
          <Actions>
            <Action text={translate('icon_done')} rightIcon={faCheck} onClick={finish} />
          </Actions>
        </>
      )}
    </Body>
  );
}

const Body = styled.div`
  width: 34rem;
  max-width: calc(100vw - 3.25rem);
`;

const Row = styled.div`
  display: flex;
  gap: 1rem;
  margin-top: 1rem;
`;

/**
 * A plain `1fr` would not shrink below its content's minimum width; `minmax(0, 1fr)` lets wide
 * fields narrow beside the preview.
 */
const Settings = styled.div`
  display: grid;
  flex: 1;
  grid-template-columns: minmax(0, 1fr);
  gap: 0.75rem;
`;

/**
 * A fixed share keeps the preview in place when the secondary colour field appears or goes.
 */
const Preview = styled.div`
  display: grid;
  flex: 0 0 40%;
  place-items: center;
`;
