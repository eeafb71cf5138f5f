import { GUILD_COIN } from '../../src/modules/game_union/guildKinds'
import { type Goods, stacking } from '../items'

export default [{ id: GUILD_COIN, drawing: 'fleur-de-lis', quality: 3, ...stacking }] satisfies Goods[]
