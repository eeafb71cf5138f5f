import { ItemId } from '../../src/modules/item_datas/itemKinds'
import { TotalSignInTableData } from '../../src/staticdata/funds'
import { drops } from '../drops'
import { item, rows } from '../rows'

const { gold, diamond, rainbow } = ItemId
const STONES = 200_000
const [OWL_HEAD, UNICORN_HEAD] = [1003, 1004]

/**
 * The weeks of one round. A video brings the day's prize once more; on the last day, diamonds. Whoever has a week's head
 * from an earlier round is shown what comes with it.
 */
const WEEKS = [
  [
    item(gold, 300),
    item(diamond, 20),
    item(STONES, 10),
    item(gold, 600),
    item(rainbow, 5),
    item(diamond, 50),
    [item(OWL_HEAD), item(rainbow, 15)],
  ],
  [
    item(gold, 500),
    item(diamond, 30),
    item(STONES, 20),
    item(gold, 1000),
    item(rainbow, 10),
    item(diamond, 80),
    [item(UNICORN_HEAD), item(rainbow, 30)],
  ],
]
const LAST_DAY_EXTRA = 711100

const days = WEEKS.flatMap((week, before) =>
  week.map((prize, at) => ({
    index: before + 1,
    day: at + 1,
    prizeID: 711111 + 10 * before + at,
    prize: [prize].flat(),
    isLast: at === week.length - 1,
  })),
)

export const signInDays = rows(
  TotalSignInTableData,
  days.map(({ index, day, prizeID, isLast }) => ({
    index,
    day,
    prizeID,
    extraPrizeID: isLast ? LAST_DAY_EXTRA : prizeID,
  })),
)

export const signInPrizes = drops([
  ...days.map(({ prizeID, prize }) => ({ id: prizeID, sure: prize })),
  { id: LAST_DAY_EXTRA, sure: [item(diamond, 100)] },
])
