import { LANTERN } from '../events/partnerModes'
import { type Goods, stacking } from '../items'

export default [{ id: LANTERN, drawing: 'red-paper-lantern', quality: 3, ...stacking }] satisfies Goods[]
