import { fightValue } from '../basic_component/ItemFightValue'

/** A hero's fight value, which begins where the lines above it do. */
export const ItemHeroFightValue = fightValue('start')
