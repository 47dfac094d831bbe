import { escapeHTML } from 'app/_helpers/escapeHTML';
import { useTranslation } from 'app/_translate/TranslationContext';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { type BlockType, blockTypes } from './blockTypes';
import { Section, Tile } from './controls';
import type { Block, DisplayMode } from './design';

const layouts = [[1], [1, 1], [1, 2], [1, 1, 1]];

interface PaletteProps {
  displayMode: DisplayMode;
  onAddBlock: (block: Block) => void;
  onAddRow: (cells: number[]) => void;
}

/** The blocks and rows that can be added. */
export function Palette({ displayMode, onAddBlock, onAddRow }: PaletteProps) {
  const { translate } = useTranslation();
  const newBlock = ({ type, slug, sample, values }: BlockType): Block => ({
    type,
    ...(slug && { slug }),
    values: {
      containerPadding: '10px',
      ...values,
      ...(sample && { text: escapeHTML(translate(sample)) }),
    },
  });

  return (
    <>
      <Section title="design_add_block">
        <Grid>
          {blockTypes
            .filter(({ emailOnly }) => !emailOnly || displayMode === 'email')
            .map((kind) => (
              <Tile key={kind.type} type="button" onClick={() => onAddBlock(newBlock(kind))}>
                <Glyph icon={kind.icon} />
                {translate(kind.label)}
              </Tile>
            ))}
        </Grid>
      </Section>
      <Section title="design_add_row">
        <Grid>
          {layouts.map((cells) => (
            <Layout
              key={cells.join()}
              type="button"
              aria-label={translate('design_columns', { ratio: cells.join(':') })}
              style={{ gridTemplateColumns: cells.map((share) => `${share}fr`).join(' ') }}
              onClick={() => onAddRow(cells)}
            >
              {[...cells.keys()].map((position) => (
                <span key={position} />
              ))}
            </Layout>
          ))}
        </Grid>
      </Section>
    </>
  );
}

const Grid = styled.div`
  display: grid;
  grid-template-columns: repeat(4, 1fr);
  gap: 0.375rem;
`;

const Layout = styled(Tile)`
  place-items: stretch;
  padding: 0.5rem;
  span {
    border-radius: 0.125rem;
    background: ${neutral(300)};
  }
`;
