import type { ViewControl } from '@/common/scene/ViewControl'
import { word } from '@/globals/word'
import type { UI_ProgressNum } from '@/guicode/viewuicode/basic_component'
import type { UI_ItemTableMember } from '@/guicode/viewuicode/game_union'
import { showPlayer } from '@/modules/panels/players'
import type { SociatyDinnerTimeTableData } from '@/staticdata/guild'
import type { Component } from '@/uikit/Component'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { TableState } from './feastRules'
import { VoUnionFeastControl } from './vos/VoUnionFeastControl'
import type { VoUnionFeastTableData } from './vos/VoUnionFeastTableData'

// What the feast's screens show alike.

export const percent = (fraction: number): string =>
  word('union_feast_word_addition_value', (100 * fraction).toFixed(2))

export const clockText = ({ hour, minute }: SociatyDinnerTimeTableData): string =>
  [hour, minute].map(part => String(part).padStart(2, '0')).join(':')

export function rewardsLeftText(): string {
  const { rewardsLeft, config } = VoUnionFeastControl.getInstance()
  return word('union_feast_word_daily_reward_limit', rewardsLeft, config.rewardTimes)
}

/** A table whose host is gone goes by its kind. */
export const titleOf = ({ hostName, config }: VoUnionFeastTableData): string =>
  hostName ? word('union_feast_word_table_title', hostName) : word(config.title)

/** The bar runs down to the end of the table's present state. */
export function showTableTime(
  host: ViewControl<Component>,
  bar: UI_ProgressNum,
  table: VoUnionFeastTableData,
  ended?: () => void,
): void {
  const { tableState, stateLength, stateEnd } = table
  const isDining = tableState === TableState.dining
  bar.c_tint.page = isDining ? 'gold' : 'green'
  bar.max = stateLength || 1
  host.countdown(bar.m_txt_num, stateEnd, {
    ended,
    format(left) {
      const isOver = tableState === TableState.over
      // Its last second may still run on this client's clock.
      bar.value = isOver ? 0 : left
      if (isOver) return word('union_feast_over')
      return isDining
        ? word('union_feast_dining', left)
        : word('union_feast_word_assemble', word('timeUtils_seconds', left))
    },
  })
}

/** A cell for each seat. The strongest guest wears the crown. */
export function showGuests(
  list: UIList<UI_ItemTableMember>,
  { member, config }: VoUnionFeastTableData,
): void {
  const seats = Array.from({ length: config.seats }, (_, at) => ({ guest: member.at(at) }))
  list.fill(seats, (cell, { guest }, at) => {
    cell.c_seat.page = !guest ? 'free' : at ? 'guest' : 'leader'
    if (guest) showPlayer(cell, guest)
  })
}
