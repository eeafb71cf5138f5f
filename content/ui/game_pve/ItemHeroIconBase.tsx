import { component } from '#views'
import { icon } from '../../art/icons'
import { ItemHeroIconArtillery } from './ItemHeroIconArtillery'
import { ItemHeroIconAttribute } from './ItemHeroIconAttribute'
import { ItemHeroIconKill } from './ItemHeroIconKill'
import { ItemHeroIconMixLv } from './ItemHeroIconMixLv'
import { ItemHeroIconNum } from './ItemHeroIconNum'
import { ItemHeroIconPercent } from './ItemHeroIconPercent'
import { ItemHeroIconRelease } from './ItemHeroIconRelease'
import { ItemHeroIconSkillNum } from './ItemHeroIconSkillNum'

/** In the order of the kinds, from 1. */
const badges = [
  ['extAttribute', ItemHeroIconAttribute, 'flexed-biceps'],
  ['killNum', ItemHeroIconAttribute, 'skull'],
  ['monkeyKing', ItemHeroIconKill, 'skull'],
  ['anubis', ItemHeroIconKill, 'skull'],
  ['monsterSpeed', ItemHeroIconAttribute, 'dashing-away'],
  ['item_averageMixLv', ItemHeroIconMixLv, 'star'],
  ['item_skipper', ItemHeroIconPercent, 'anchor'],
  ['item_duck', ItemHeroIconKill, 'duck'],
  ['item_dm', ItemHeroIconKill, 'flexed-biceps'],
  ['item_mixLv_range', ItemHeroIconMixLv, 'star'],
  ['item_medal', ItemHeroIconNum, 'sports-medal'],
  ['item_yinyang', ItemHeroIconNum, 'yin-yang'],
  ['item_police', ItemHeroIconPercent, 'police-car-light'],
  ['item_artillert', ItemHeroIconArtillery, 'bomb'],
  ['tangMonk', ItemHeroIconKill, 'prayer-beads'],
  ['item_lichKing', ItemHeroIconSkillNum, 'snowflake'],
  ['item_ooze', ItemHeroIconRelease, 'joker'],
  ['item_piXiu', ItemHeroIconNum, 'money-bag'],
  ['item_magicPill', ItemHeroIconNum, 'crystal-ball'],
  ['item_food', ItemHeroIconAttribute, 'poultry-leg'],
  ['item_cupid', ItemHeroIconNum, 'heart-with-arrow'],
  ['item_morale', ItemHeroIconNum, 'triangular-flag'],
  ['item_kings', ItemHeroIconNum, 'crown'],
  ['item_bianque', ItemHeroIconNum, 'herb'],
] as const

/** Badge on a hero's card that shows its running value; one page for each kind. */
export const ItemHeroIconBase = component(
  {
    width: 104,
    height: 46,
    controllers: { fuctionID: ['no badge', ...badges.map(([name]) => name)] },
    sample: [{ pages: { fuctionID: 'item_medal' } }, { pages: { fuctionID: 'item_artillert' } }],
  },
  badges.map(([name, Badge, sign]) => (
    <Badge name={name} icon={icon(sign, 32)} right={0} bottom={0} show={{ fuctionID: name }} />
  )),
)
