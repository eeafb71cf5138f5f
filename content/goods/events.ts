import { tokens } from '../events/markets'
import { type Goods, token } from '../items'

export default Object.values(tokens).map(({ id, drawing }) => ({
  id,
  drawing,
  quality: 3,
  ...token,
})) satisfies Goods[]
