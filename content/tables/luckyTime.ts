import { LuckyTimeTableData } from '../../src/staticdata/events'
import { drops } from '../drops'
import { diamonds, gold, stones } from '../prizes'
import { rows } from '../rows'

const DROP = 755010

/** A box comes after `popNum` ladder wins of a day, if the player has been there `timeInterval` seconds without one. */
export const boxes = rows(LuckyTimeTableData, [
  { id: 855001, popNum: 3, timeInterval: 600, dayMaxNum: 3, condMaxScore: 300, dropID: DROP },
])

export const prizes = drops([{ id: DROP, sure: [diamonds(15), gold(600), stones(5)] }])
