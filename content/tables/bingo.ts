import {
  ActivityBingoLuckDrawBingoPositionTableData,
  ActivityBingoLuckDrawBingoPrizeTableData,
  ActivityBingoLuckDrawCommonPrizeTableData,
  ActivityBingoLuckDrawTableData,
  ActivityBingoLuckDrawTotalNumPrizeTableData,
} from '../../src/staticdata/activityDraws'
import { balls, bingos, stamps } from '../events/bingo'
import { diamonds, gold, rainbows, stones } from '../prizes'
import { item, rows } from '../rows'

const FIVE = [1, 2, 3, 4, 5]

/** Each prize stands at an end of its line: right of a row, below a column or a diagonal. */
const lines = [
  ...FIVE.map(row => ({ postionID: 90 + row, receivePositions: FIVE.map(column => 10 * row + column) })),
  ...FIVE.map(column => ({ postionID: 101 + column, receivePositions: FIVE.map(row => 10 * row + column) })),
  { postionID: 101, receivePositions: FIVE.map(row => 10 * row + 6 - row) },
  { postionID: 107, receivePositions: FIVE.map(row => 11 * row) },
]

const cellPrizes = FIVE.flatMap(size => [
  gold(100 * size),
  diamonds(3 * size),
  stones(size + 1),
  stamps(size + 1),
  stamps(2 * size),
])
const linePrizes = [1, 2, 3].flatMap(size => [
  gold(1000 * size),
  diamonds(15 * size),
  rainbows(2 * size),
  stamps(10 * size),
])

/** The rows of both bingos. Those of round 1 serve every round. */
const ofEach = <Row>(rowsOf: (hero: number) => Row[]) =>
  bingos.flatMap(({ id, hero }) => rowsOf(hero).map(row => ({ activityID: id, ...row })))

export const boards = rows(
  ActivityBingoLuckDrawTableData,
  bingos.map(({ id }) => ({ id, limitBingoPrizeNum: 3, dayCommonNum: 50, commonCost: [balls(1)] })),
)
export const lineRows = rows(
  ActivityBingoLuckDrawBingoPositionTableData,
  ofEach(() => lines),
)
export const cellRows = rows(
  ActivityBingoLuckDrawCommonPrizeTableData,
  ofEach(() => cellPrizes.map((prize, at) => ({ round: 1, prizeID: at + 1, prizes: [prize] }))),
)
export const linePrizeRows = rows(
  ActivityBingoLuckDrawBingoPrizeTableData,
  ofEach(() => linePrizes.map((prize, at) => ({ round: 1, prizeID: at + 1, prizes: [prize] }))),
)
export const totalRows = rows(
  ActivityBingoLuckDrawTotalNumPrizeTableData,
  ofEach(hero =>
    Object.entries({
      5: gold(1000),
      15: balls(3),
      30: diamonds(80),
      40: rainbows(15),
      75: item(hero),
      150: item(hero, 2),
    }).map(([draws, prize], at) => ({ prizeID: at + 1, condTotalDrawNum: Number(draws), prizes: [prize] })),
  ),
)
