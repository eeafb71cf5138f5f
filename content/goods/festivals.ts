import { BLESSING_TOKEN } from '../events/benediction'
import { FEATHER, LOVE_KNOT } from '../events/qixi'
import { type Goods, token } from '../items'
import { PETAL_TICKET, SNOW_TICKET } from '../passes'

export default [
  { id: SNOW_TICKET, drawing: 'snow-ticket', quality: 3, ...token },
  { id: PETAL_TICKET, drawing: 'petal-ticket', quality: 3, ...token },
  { id: FEATHER, drawing: 'feather', quality: 3, ...token },
  { id: LOVE_KNOT, drawing: 'red-knot', quality: 4, ...token },
  { id: BLESSING_TOKEN, drawing: 'blessing-token', quality: 4, ...token },
] satisfies Goods[]
