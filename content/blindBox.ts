import { EventType, partType } from '../src/modules/activitys/EventType'
import { coinPacks, freeCoins } from './boardPrizes'
import { type Activity, newStartNextTime } from './gameEvent'
import { scrolls } from './prizes'
import type { WordKey } from './words'

/** The boxes hold these, and the elf shop takes them. */
export const ELF_MAGIC = 70
export const GOLDEN_APPLE = 71
export const FIGURE_MAIL = 823003

/** Each series is a board of its own with five figures, one on each floor. */
export const series = [
  {
    id: 853060,
    name: 'blind_box_forest',
    figures: [
      { id: 653011, drawing: 'fox', name: 'Foxy' },
      { id: 653012, drawing: 'hedgehog', name: 'Spike' },
      { id: 653013, drawing: 'panda', name: 'Bao' },
      { id: 653017, drawing: 'owl', name: 'Hoot' },
      { id: 653018, drawing: 'raccoon', name: 'Rocko' },
    ],
  },
  {
    id: 853061,
    name: 'blind_box_ice',
    figures: [
      { id: 653014, drawing: 'penguin', name: 'Pip' },
      { id: 653015, drawing: 'seal', name: 'Momo' },
      { id: 653016, drawing: 'polar-bear', name: 'Frost' },
      { id: 653019, drawing: 'otter', name: 'Ollie' },
      { id: 653020, drawing: 'wolf', name: 'Luna' },
    ],
  },
] as const satisfies readonly { id: number; name: WordKey; figures: readonly object[] }[]

export const figures = series.flatMap(one => [...one.figures])

const boards = series.map(
  ({ id, name }): Activity => ({
    id,
    kind: 'LAYER_POS_LUCKDRAW',
    clientType: EventType.blindBox,
    activityText: name,
    // Its floors end only when all boxes are open.
    param2: 1,
    rules: [
      ['package', 'blind_box_rule_floors'],
      ['game-die', 'draw_rule_even'],
      ['teddy-bear', 'blind_box_rule_figures'],
      newStartNextTime,
    ],
  }),
)

/** They run with the anniversary. */
export const blindBoxes: Activity[] = [
  ...boards,
  {
    id: 853062,
    kind: 'RECHARGE',
    clientType: EventType.blindBoxPacks,
    gears: coinPacks(853062, scrolls),
    hub: { icon: 'wrapped-gift', order: 39 },
  },
  freeCoins(853065, partType(EventType.blindBoxPacks, 4), scrolls),
]
