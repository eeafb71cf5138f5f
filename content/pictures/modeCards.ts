import { FACT_DRAWINGS, factIcon } from '../../src/modules/playassemble/factIcons'
import type { Pictures } from '../../tools/building/pictures'
import { allActivities } from '../allEvents'
import { icon } from '../art/icons'
import { cardPicture } from '../gameEvent'
import { modeCard } from '../modeCards'

export default Object.fromEntries([
  ...allActivities.flatMap(({ id, card }) => (card ? [[cardPicture(id), () => modeCard(card)]] : [])),
  ...Object.entries(FACT_DRAWINGS).map(([fact, drawing]) => [
    factIcon(fact as keyof typeof FACT_DRAWINGS),
    () => icon(drawing, 36),
  ]),
]) satisfies Pictures
