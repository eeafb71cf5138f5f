import { component } from '#views'
import { ItemCompensateRow } from './ItemCompensateRow'

/** What duplicates were turned into. More than fits is scrolled. */
export const ItemCompensatePanel = component(
  { width: 560, height: 80, controllers: { show: ['normal', 'from a skin draw'] } },
  <list name="list_expression" of={ItemCompensateRow} fill gap={6} selection="none" sample={1} />,
)
