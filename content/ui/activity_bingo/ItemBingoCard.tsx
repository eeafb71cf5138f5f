import { component } from '#views'
import { card, groove, roundButton } from '../../art/frames'
import { theme } from '../../theme'
import { fadeOut, popIn } from '../theme/motion'
import { Caption, Title } from '../theme/texts'
import { ItemBingoCell } from './ItemBingoCell'
import { ItemBingoLine } from './ItemBingoLine'

const FIVE = [1, 2, 3, 4, 5]
const TINTS = ['red', 'gold', 'green', 'blue', 'purple'] as const
const PITCH = 82
/** Between the grid and what stands around it. */
const RIM = 14
const SIZE = 78

/** The grid has the columns and rows 1 to 5. */
function placeOf(column: number, row: number) {
  const shrunk = (theme.cell.size - SIZE) / 2
  const rimsBefore = (line: number): number => RIM * (Math.sign(line) + Number(line > 5))
  return {
    left: 5 + PITCH * column + rimsBefore(column) - shrunk,
    top: 8 + PITCH * (row - 1) + rimsBefore(row) - shrunk,
  }
}
const at = (column: number, row: number) => ({ ...placeOf(column, row), scale: SIZE / theme.cell.size })

/** The grid, and at the end of each line its prize. */
export const ItemBingoCard = component(
  {
    width: 608,
    height: 536,
    transitions: {
      bingo: [
        ...popIn({ child: 'txt_bingo', ms: 320 }),
        ...fadeOut({ child: 'txt_bingo', at: 700, ms: 200 }),
      ],
    },
  },
  <>
    <image fill src={groove()} alpha={0.7} />
    <image left={91} top={12} width={426} height={432} src={card()} />
    {[...'BINGO'].map((letter, i) => (
      <stack key={letter} {...placeOf(0, i + 1)} width={theme.cell.size} height={theme.cell.size}>
        <image src={roundButton(TINTS[i], 64)} />
        <Caption text={[letter, letter]} size={34} margin={[0, 0, 6, 0]} />
      </stack>
    ))}
    {FIVE.map(row =>
      FIVE.map(column => (
        <ItemBingoCell key={`${row}${column}`} name={`item_${row}${column}`} {...at(column, row)} />
      )),
    )}
    {FIVE.map(row => (
      <ItemBingoLine key={String(row)} name={`item_${90 + row}`} {...at(6, row)} />
    ))}
    {[0, ...FIVE, 6].map(column => (
      <ItemBingoLine key={String(column)} name={`item_${101 + column}`} {...at(column, 6)} />
    ))}
    <Title
      name="txt_bingo"
      text={['BINGO!', 'BINGO!']}
      size={110}
      color={theme.tints.gold[0]}
      stroke={[12, theme.tints.red[2]]}
      left={44}
      right={44}
      top={150}
      height={150}
      alpha={0}
      touchable={false}
    />
  </>,
)
