import type { Pictures } from '../../tools/building/pictures'
import { allActivities } from '../allEvents'
import { sky } from '../art/backgrounds'
import { buffDrawings } from '../events/partnerModes'
import { eventIcon, HUB_GROUND } from '../gameEvent'
import { whole } from '../skeletons/portrait'

const drawings = [
  ...Object.values(buffDrawings),
  ...allActivities.flatMap(({ hub, rules = [] }) => [
    ...(hub ? [hub.icon] : []),
    ...rules.map(([drawing]) => drawing),
  ]),
]

export default Object.fromEntries([
  [HUB_GROUND, () => sky('night')],
  ...drawings.map(drawing => [eventIcon(drawing), () => whole(drawing, 64)]),
]) satisfies Pictures
