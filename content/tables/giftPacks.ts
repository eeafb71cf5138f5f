import { ActivityCardGroupInfoTableData } from '../../src/staticdata/activities'
import { DECK_PACKS } from '../events/giftPacks'
import { rows } from '../rows'

export const decks = rows(
  ActivityCardGroupInfoTableData,
  (
    [
      ['quick', 1],
      ['control', 3],
      ['crowd', 5],
    ] as const
  ).map(([deck, difficulty], at) => ({
    id: DECK_PACKS + at + 1,
    difficulty,
    activityName: `event_deck_${deck}` as const,
    cardgroupInfo: `event_deck_${deck}_info` as const,
  })),
)
