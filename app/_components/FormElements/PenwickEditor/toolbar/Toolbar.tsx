import { faEllipsisVertical } from '@fortawesome/free-solid-svg-icons';
import { type PhraseId, useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { useState } from 'react';
import { TOOLBAR_HEIGHT } from '../heights';
import { EditorPopup, type PopupProps } from '../popups/EditorPopup';
import { closestToCaret } from '../selection';
import { moveFocusByArrows } from './moveFocusByArrows';
import { ToolButton } from './ToolButton';
import type { ToolbarLayout } from './toolbarButtons';
import { CODE_VIEW, type Tool, tools } from './tools';
import { useMatchingTools } from './useMatchingTools';

interface ToolbarProps extends Omit<PopupProps, 'onClose'> {
  layout: ToolbarLayout;
  isAtBottom?: boolean;
  /** Whether Tab stops here. */
  isReachable: boolean;
  isCodeView: boolean;
  /** Absent if the content can only be edited as code. */
  onToggleCodeView?: () => void;
}

const MORE_LABELS: Record<string, PhraseId> = {
  moreText: 'editor_more_text',
  moreRich: 'editor_more_rich',
  moreParagraph: 'editor_more_paragraph',
};

const known = (names: string[]) => [...new Set(names)].filter((name) => tools.has(name));

/** One tab stop; the arrow keys move between its buttons. */
export function Toolbar({
  layout,
  isAtBottom,
  isReachable,
  isCodeView,
  onToggleCodeView,
  ...popupProps
}: ToolbarProps) {
  const { editor } = popupProps;
  const label = useTranslate({ id: 'editor_toolbar' });
  const pressed = useMatchingTools(
    editor,
    ({ activeIn }) => activeIn && closestToCaret(editor, activeIn),
  );
  const disabled = useMatchingTools(editor, ({ isEnabled }) => isEnabled && !isEnabled(editor));
  const [openGroup, setOpenGroup] = useState<string>();
  const [popup, setPopup] = useState<{ tool: Tool; anchor: HTMLElement }>();
  const closePopup = () => setPopup(undefined);

  const groups = Object.values(layout)
    .map(({ buttons, buttonsVisible, align, buttonGroupKey }) => ({
      key: buttonGroupKey,
      isRight: align === 'right',
      direct: known(buttons.slice(0, buttonsVisible)),
      more: known(buttons.slice(buttonsVisible)),
    }))
    .filter(({ direct, more }) => direct.length || more.length)
    .sort((a, b) => Number(a.isRight) - Number(b.isRight));
  const tabStop = isReachable && (groups[0]?.direct[0] ?? groups[0]?.key);
  const secondRow = groups.find(({ key }) => key === openGroup)?.more;

  const renderTool = (name: string) => {
    const tool = tools.get(name);
    if (!tool) return null;
    const isToggle = tool === CODE_VIEW;
    const isDisabled = isToggle ? !onToggleCodeView : isCodeView || disabled.includes(name);
    const press = (anchor: HTMLElement) => {
      setPopup(tool.Popup && popup?.tool !== tool ? { tool, anchor } : undefined);
      if (isToggle) onToggleCodeView?.();
      else tool.run?.(editor);
    };
    return (
      <ToolButton
        key={name}
        label={tool.label}
        icon={tool.icon}
        tabIndex={name === tabStop ? 0 : -1}
        aria-disabled={isDisabled}
        aria-pressed={isToggle ? isCodeView : tool.activeIn ? pressed.includes(name) : undefined}
        aria-haspopup={tool.Popup && 'dialog'}
        aria-expanded={tool.Popup && popup?.tool === tool}
        onClick={({ currentTarget }) => isDisabled || press(currentTarget)}
      />
    );
  };

  return (
    <>
      <Bar
        role="toolbar"
        className="fr-toolbar"
        aria-label={label}
        isAtBottom={isAtBottom}
        onKeyDown={(event) => moveFocusByArrows(event)}
      >
        <Row>
          {groups.map(({ key, isRight, direct, more }) => (
            <Group key={key} isRight={isRight}>
              {direct.map(renderTool)}
              {more.length > 0 && (
                <MoreButton
                  label={MORE_LABELS[key] ?? 'editor_more'}
                  icon={faEllipsisVertical}
                  tabIndex={key === tabStop ? 0 : -1}
                  aria-expanded={openGroup === key}
                  onClick={() => setOpenGroup(openGroup === key ? undefined : key)}
                />
              )}
            </Group>
          ))}
        </Row>
        {secondRow && <SecondRow>{secondRow.map(renderTool)}</SecondRow>}
      </Bar>
      {popup?.tool.Popup && (
        <EditorPopup
          key={popup.tool.label}
          editor={editor}
          anchor={popup.anchor}
          label={popup.tool.label}
          placement={isAtBottom ? 'top' : 'bottom'}
          onClose={closePopup}
        >
          <popup.tool.Popup {...popupProps} onClose={closePopup} />
        </EditorPopup>
      )}
    </>
  );
}

const Bar = styled.div<{ isAtBottom?: boolean }>`
  display: flex;
  flex: none;
  flex-direction: ${({ isAtBottom }) => (isAtBottom ? 'column-reverse' : 'column')};
  box-sizing: border-box;
  min-height: ${TOOLBAR_HEIGHT}px;
  border: solid ${neutral(200)};
  border-width: ${({ isAtBottom }) => (isAtBottom ? '1px 0 0' : '0 0 1px')};
`;

const Row = styled.div`
  display: flex;
  flex-wrap: wrap;
  padding: 0.3125rem;
`;

const SecondRow = styled(Row)`
  background: ${neutral(50)};
`;

const Group = styled.div<{ isRight: boolean }>`
  display: flex;
  flex-wrap: wrap;
  gap: 1px;
  margin: ${({ isRight }) => (isRight ? '0 0 0 auto' : '0 0.625rem 0 0')};
`;

const MoreButton = styled(ToolButton)`
  width: 1.5rem;
`;
