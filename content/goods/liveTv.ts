import { LIVE_COIN } from '../events/liveTv'
import { type Goods, stacking } from '../items'

export default [{ id: LIVE_COIN, drawing: 'live-coin', quality: 3, ...stacking }] satisfies Goods[]
