import { item } from './rows'

export const PARTNER_SCENE = 24001
export const partnerScenePicture = `ui/partner/scene_${PARTNER_SCENE}.png`

/**
 * Their words are `item_name_<id>` and `partner_explore_<id>`. At each victory they find so much gold, times their level.
 * The best one always comes along, so from its first level on it finds no less than a lesser one at its last.
 */
export const partners = [
  { id: 624501, drawing: 'hedgehog', quality: 2, finds: 1 },
  { id: 624502, drawing: 'otter', quality: 3, finds: 3 },
  { id: 624503, drawing: 'parrot', quality: 3, finds: 10, isSold: true },
  { id: 624504, drawing: 'sauropod', quality: 4, finds: 30, isSold: true },
] as const

/** Each rewarded co-op battle may bring it, whatever its round. */
export const coopPartner = { id: partners[1].id, drop: 721000, percent: 3 }

/** A drop that brings a partner in so many of a hundred cases, and else nothing. */
export const partnerChance = (id: number, partner: number, percent: number) => ({
  id,
  pool: [{ weight: percent, gives: item(partner) }, { weight: 100 - percent }],
})

export const soldPartners = partners.filter(partner => 'isSold' in partner)
