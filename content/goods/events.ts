import { tokens } from '../events/markets'
import { type Goods, stacking } from '../items'

export default Object.values(tokens).map(({ id, drawing }) => ({
  id,
  drawing,
  quality: 3,
  ...stacking,
})) satisfies Goods[]
