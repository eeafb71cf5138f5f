import { component } from '#views'
import { fadeOut } from '../theme/motion'
import { card_group_item as Slot } from './card_group_item'

/** Five heroes side by side, who fall when their side loses. */
export const card_group_hero = component(
  { width: 280, height: 130, passThrough: true, transitions: { fall: fadeOut({ at: 900, ms: 300 }) } },
  [0, 2, 4, 1, 3].map(at => <Slot key={`${at}`} name={`showItem${at}`} left={at * 55} top={(at % 2) * 30} />),
)
