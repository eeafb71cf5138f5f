import { ActivityCardGroupInfoTableData } from '../../src/staticdata/activities'
import { DECK_PACKS } from '../events/giftPacks'
import { rows } from '../rows'

export const decks = rows(
  ActivityCardGroupInfoTableData,
  (['quick', 'control', 'crowd'] as const).map((deck, at) => ({
    id: DECK_PACKS + at + 1,
    difficulty: 1 + 2 * at,
    activityName: `event_deck_${deck}` as const,
    cardgroupInfo: `event_deck_${deck}_info` as const,
  })),
)
