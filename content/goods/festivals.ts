import { BLESSING_TOKEN } from '../events/benediction'
import { FEATHER, LOVE_KNOT } from '../events/qixi'
import { type Goods, stacking } from '../items'
import { SNOW_TICKET } from '../winterPass'

export default [
  { id: SNOW_TICKET, drawing: 'ticket', quality: 3, ...stacking },
  { id: FEATHER, drawing: 'feather', quality: 3, ...stacking },
  { id: LOVE_KNOT, drawing: 'ribbon', quality: 4, ...stacking },
  { id: BLESSING_TOKEN, drawing: 'red-envelope', quality: 4, ...stacking },
] satisfies Goods[]
