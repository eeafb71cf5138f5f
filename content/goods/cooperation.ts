import { type Goods, stacking } from '../items'

export const MOP_UP_TICKET = 621001

export default [{ id: MOP_UP_TICKET, drawing: 'broom', quality: 3, ...stacking }] satisfies Goods[]
