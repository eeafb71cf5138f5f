/*
 * Turns a box's record and its level rows into the flat list behind the theme box's screen. It
 * runs from the top row through the levels with a free prize to a divider and the super levels.
 * The states are worked out once, while the list is built, so a changed record or a newly opened
 * level needs a new list. The store's `hasPrize` relies on them.
 */
import type { PTCL_T_Role_ThemeBox } from '@/modules/protocol/themebox'
import type { ThemeBoxLevelTableData } from '@/staticdata/shop'

export const EntryType = { top: 1, level: 2, bottom: 3, superHeader: 4, superLevel: 5 } as const
/** Of a level: whether its time has come, and whether the player has reached it. */
export const Turn = { now: 0, next: 1, later: 2 } as const
export const SuperState = { locked: 0, next: 1, takeable: 2, taken: 3, needsPass: 4 } as const

/** One row of the theme box's screen. */
export interface VoThemeBoxItemData {
  readonly itemType: number
  readonly tableData?: ThemeBoxLevelTableData
  readonly isPrize?: boolean
  readonly isRechargePrize?: boolean
  /** A `Turn`; of a super level, a `SuperState`. */
  readonly stateOpen?: number
  readonly stateCondition?: number
}

/**
 * With level 5 reached, level 3 gives -2, raised to `now`; 6 gives `next`; 9 gives 4, cut to
 * `later`.
 */
const turnOf = (level: number, reached: number): number =>
  Math.max(Turn.now, Math.min(Turn.later, level - reached))

function superState({ boxLevel, isExtraRecharge, levelData }: PTCL_T_Role_ThemeBox, level: number): number {
  // Without the super pass a reached level is never takeable. With it and level 31 reached, 32 is
  // `next`, 33 is `locked`, and 31 is takeable until its record says otherwise; a missing record
  // counts as not taken.
  if (!isExtraRecharge) return level <= boxLevel ? SuperState.needsPass : SuperState.locked
  if (level > boxLevel) return level === boxLevel + 1 ? SuperState.next : SuperState.locked
  return levelData.getObj(level)?.isRechargePrize ? SuperState.taken : SuperState.takeable
}

/** The rows of a box whose levels are open up to `openLevel`. */
export function entriesOf(
  box: PTCL_T_Role_ThemeBox,
  rows: readonly ThemeBoxLevelTableData[],
  openLevel: number,
  sellsPasses: boolean,
): VoThemeBoxItemData[] {
  // A level without a record spreads nothing, so its `isPrize` stays undefined and reads as not
  // taken.
  const levels = rows
    .filter(row => row.prize.length)
    .map(tableData => ({
      itemType: EntryType.level,
      tableData,
      ...box.levelData.getObj(tableData.boxLevel),
      stateOpen: turnOf(tableData.boxLevel, openLevel),
      stateCondition: turnOf(tableData.boxLevel, box.boxLevel),
    }))
  // Whoever owns the super pass keeps its levels even where passes are not sold.
  const hasSupers = sellsPasses || box.isExtraRecharge
  const supers = rows
    .filter(row => hasSupers && !row.prize.length && row.rechargePrize.length)
    .map(tableData => ({
      itemType: EntryType.superLevel,
      tableData,
      stateOpen: superState(box, tableData.boxLevel),
    }))
  // The store's `m_hasSuperVIP` looks for this header, so it appears only where passes are sold.
  // An owner elsewhere gets the super levels with no divider.
  const between = !supers.length
    ? [{ itemType: EntryType.bottom }]
    : sellsPasses
      ? [{ itemType: EntryType.superHeader }]
      : []
  return rows.length ? [{ itemType: EntryType.top }, ...levels, ...between, ...supers] : []
}
