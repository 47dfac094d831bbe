import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { filterHTML } from 'lib/storedHTML/filterHTML';
import { styled } from 'lib/styling';
import { isCSSColor } from 'lib/theme/colors';
import { defaultTheme } from 'lib/theme/theme';
import { labelOf } from './blockTypes';
import { type Block, type Design, type DesignNode, isContentBlock, rowsOf } from './design';
import {
  blockHtml,
  columnWidth,
  DEFAULT_FONT,
  DEFAULT_LINK_COLOR,
  DEFAULT_TEXT_COLOR,
  DEFAULT_WIDTH,
} from './exportDesign';

interface CanvasProps {
  design: Design;
  selected?: string;
  onSelect: (id?: string) => void;
}

const box = ({ values }: DesignNode) => ({
  padding: values?.padding,
  backgroundColor: values?.backgroundColor,
});

/** The design as it will look, with a button over each row, empty column and block. */
export function Canvas({ design, selected, onSelect }: CanvasProps) {
  const { translate } = useTranslation();
  const values = design.body?.values ?? {};
  const rows = rowsOf(design);
  const linkColor = values.linkStyle?.linkColor;
  const selects = ({ id }: DesignNode) => ({
    type: 'button' as const,
    'aria-pressed': id === selected,
    onClick: () => onSelect(id),
  });

  return (
    <Page
      linkColor={isCSSColor(linkColor) ? linkColor : DEFAULT_LINK_COLOR}
      style={{
        color: values.textColor || DEFAULT_TEXT_COLOR,
        backgroundColor: values.backgroundColor,
        fontFamily: values.fontFamily?.value ?? DEFAULT_FONT,
      }}
    >
      {!rows.length && (
        <Hint>
          <Translate id="design_empty" />
        </Hint>
      )}
      {rows.map((row, index) => (
        <Selectable key={row.id} style={box(row)}>
          <Cover {...selects(row)} aria-label={`${translate('design_row')} ${index + 1}`} />
          <Columns style={{ maxWidth: values.contentWidth ?? DEFAULT_WIDTH }}>
            {row.columns?.map((column, position) => (
              <Column key={column.id} style={{ ...box(column), width: columnWidth(row, position) }}>
                {column.contents?.map((block) => (
                  <Selectable key={block.id}>
                    <BlockContent block={block} />
                    <Cover {...selects(block)} aria-label={translate(labelOf(block))} />
                  </Selectable>
                ))}
                {!column.contents?.length && (
                  <Selectable>
                    <Hint aria-hidden>{translate('design_empty_column')}</Hint>
                    <Cover {...selects(column)} aria-label={translate('design_empty_column')} />
                  </Selectable>
                )}
              </Column>
            ))}
          </Columns>
        </Selectable>
      ))}
    </Page>
  );
}

function BlockContent({ block }: { block: Block }) {
  const html = filterHTML(blockHtml(block));
  // biome-ignore lint/security/noDangerouslySetInnerHtml: filtered above
  if (html) return <Content inert dangerouslySetInnerHTML={{ __html: html }} />;
  return (
    <Hint>
      {isContentBlock(block) ? block.values?.content_types : <Translate id={labelOf(block)} />}
    </Hint>
  );
}

// A design keeps its own colours in the dark theme.
const light = defaultTheme.color;

const Page = styled.div<{ linkColor: string }>(({ linkColor }) => ({
  display: 'flow-root',
  minHeight: '12rem',
  a: { color: linkColor },
}));

const Selectable = styled.div`
  position: relative;
  min-height: 1.5rem;
`;

const Cover = styled.button`
  position: absolute;
  inset: 0;
  width: 100%;
  padding: 0;
  border: 0;
  background: none;
  outline-offset: -2px;
  cursor: pointer;
  &:hover,
  &:focus-visible {
    outline: 2px dashed var(--accent);
  }
  &[aria-pressed='true'] {
    outline: 2px solid var(--accent);
  }
`;

/** Leaves a margin on both sides, where a click selects the row. */
const Columns = styled.div`
  display: flex;
  width: calc(100% - 3rem);
  margin: 0 auto;
`;

const Column = styled.div`
  box-sizing: border-box;
  min-width: 0;
`;

/** `contain: paint` keeps the content inside, whatever class names it has. */
const Content = styled.div`
  contain: paint;
  overflow: hidden;
  overflow-wrap: break-word;
  p {
    margin: 0;
  }
`;

const Hint = styled.div`
  padding: 1.5rem 0.5rem;
  border: 0.375rem solid transparent;
  background: ${light.neutral[50]} padding-box;
  color: ${light.neutral[500]};
  font: 600 0.875rem ${({ theme }) => theme.font.family};
  text-align: center;
`;
