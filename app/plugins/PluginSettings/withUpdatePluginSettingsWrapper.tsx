import { FailureBoundary } from 'app/_components/FailureBoundary';
import { Container } from 'app/_components/FormElements/Container';
import { DebouncedClearableInput } from 'app/_components/FormElements/DebouncedClearableInput';
import { SpreadRow } from 'app/_components/SpreadRow';
import { focusFirstField } from 'app/_helpers/focusFirstField';
import { STAYS_USABLE } from 'app/_helpers/unsavedWork/places';
import { Translate } from 'app/_translate';
import { styled } from 'lib/styling';
import { type ComponentType, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { ACLSettings, MissingAudience } from './ACLSettings';
import { CreatePluginButton, FrameButton, SaveButton } from './actionButtons';
import { FadingColumn } from './FadingColumn';
import {
  type EditedPlugin,
  PluginSettingsContextProvider,
  usePluginSettings,
} from './PluginSettingsContext';

export interface PluginSettingsProps extends EditedPlugin {
  /** The saved options, or those that a new plugin starts with. */
  options?: unknown;
  mode?: 'create' | 'edit';
  /** For a form that belongs to the screen. Also hides the heading above the body. */
  hideCancel?: boolean;
  onCreated?: (pluginId: number) => void;
  /** Called on cancel and after a successful save. */
  onCancel?: () => void;
}

/** Puts a plugin type's form into the common frame: visibility, label, the form, and buttons. */
export function withUpdatePluginSettingsWrapper(
  Body: ComponentType<PluginSettingsProps>,
  /** Whether members see the label, so that there must be one. */
  { needsLabel = false } = {},
) {
  return function PluginSettingsFrame(props: PluginSettingsProps) {
    const { options, mode, hideCancel, onCreated, onCancel, ...plugin } = props;
    const [showsACL, setShowsACL] = useState(false);
    const acl = useRef<HTMLDivElement>(null);
    const chooseAudience = () => {
      flushSync(() => setShowsACL(true));
      focusFirstField(acl.current);
    };
    return (
      <PluginSettingsContextProvider key={plugin.pluginId} defaultOptions={options} {...plugin}>
        <FadingColumn>
          <ACLSettings ref={acl} isOpen={showsACL} onToggle={() => setShowsACL(!showsACL)} />
          <LabelComponent required={needsLabel} />
          <Container label={!hideCancel && <Translate id="plugin_custom_settings" />}>
            <FailureBoundary>
              <Body {...props} />
            </FailureBoundary>
          </Container>
          <MissingAudience onChoose={chooseAudience} />
          <Buttons>
            {hideCancel ? (
              <span />
            ) : (
              <FrameButton tertiary width="auto" onClick={() => onCancel?.()} {...STAYS_USABLE}>
                <Translate id="cancel" />
              </FrameButton>
            )}
            {mode === 'create' ? (
              <CreatePluginButton onCreated={onCreated} onCancel={onCancel} />
            ) : (
              <SaveButton onCancel={onCancel} />
            )}
          </Buttons>
        </FadingColumn>
      </PluginSettingsContextProvider>
    );
  };
}

function LabelComponent({ required }: { required: boolean }) {
  const { label, setLabel } = usePluginSettings();
  return (
    <DebouncedClearableInput
      padded={false}
      required={required}
      label={<Translate id="custom_label" />}
      value={label}
      onChange={setLabel}
    />
  );
}

const Buttons = styled(SpreadRow)`
  margin: 0;
`;
