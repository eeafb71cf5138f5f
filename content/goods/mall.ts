import { place } from '../art/icons'
import { picture } from '../art/svg'
import { type Goods, stacking } from '../items'
import { Good } from '../prizes'

/** What it draws, with a ticket at the corner: else it would pass for the thing itself. */
const ticketFor = (drawing: string) => () =>
  picture(`ticket-${drawing}`, 128, 128, place(drawing, 22, 22, 96) + place('ticket', 0, 0, 64))

export default [
  { id: Good.gemTicket, drawing: ticketFor('ring'), quality: 4, ...stacking },
  { id: Good.runeTicket, drawing: ticketFor('nazar-amulet'), quality: 3, ...stacking },
] satisfies Goods[]
