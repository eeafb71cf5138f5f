/*
 * Derives every table about hero skins from the list of skins: how they look, what they add, what
 * a spare one is worth and what they cost. Each hero also gets a group for its own look, without
 * any bonus. A skin's id serves as its item, its group and its exchange, which is what joins the
 * tables.
 */
import {
  ItemHeroSkinDecomposeTableData,
  ItemHeroSkinGroupTableData,
  ItemHeroSkinTableData,
} from '../../src/staticdata/looks'
import { Attribute, allHeroes, attribute } from '../heroes'
import { skinStage, skins } from '../heroSkins'
import { itemIcon } from '../items'
import { diamonds, Good } from '../prizes'
import { item, rows } from '../rows'
import { exchanges } from '../shop'

/**
 * All heroes share this group id, so a group is only unique together with heroID.
 */
const OWN_LOOK = { heroSkinGroupID: 1, isLimitSkin: 101 }

const moreAttack = (paramAbs: number) => [{ paramMult: 0, paramAbs, paramAttribute: Attribute.attackPercent }]

/**
 * Bonuses grow with quality: a skin of quality 2 adds 4 to critical damage in allAttr, 1 to attack
 * in extAttribute and 6 in extAttributeSelf. At quality 1 the extAttribute bonus is 0.
 */
export const groups = rows(ItemHeroSkinGroupTableData, [
  ...allHeroes.map(({ id }) => ({
    heroID: id,
    ...OWN_LOOK,
    skinAvataID: [id],
    heroSkinImg: itemIcon(id),
    bg_stage: skinStage('own'),
  })),
  ...skins.map(({ id, trial, heroID, quality }) => ({
    heroID,
    heroSkinGroupID: id,
    heroPermanentSkinID: id,
    heroSkinID: [id, trial],
    skinAvataID: [id],
    heroSkinImg: itemIcon(id),
    bg_stage: skinStage(id),
    equip_word: 'hero_skin_worn' as const,
    exchangeID: id,
    allAttr: [attribute(Attribute.critDamage, 2 * quality)],
    extAttribute: moreAttack(quality - 1),
    extAttributeSelf: moreAttack(3 * quality),
    extAttributeSelfWord: ['hero_skin_own_attack'],
  })),
])

/**
 * The lasting skin and its trial are separate items that lead to the same group.
 */
export const skinItems = rows(
  ItemHeroSkinTableData,
  skins.flatMap(({ id, trial, heroID }) =>
    [id, trial].map(heroSkinID => ({ heroSkinID, heroID, heroSkinGroupID: id })),
  ),
)

export const spareSkins = rows(
  ItemHeroSkinDecomposeTableData,
  skins.map(({ id, heroID, quality }) => ({
    heroID,
    heroSkinGroup: id,
    prize: [item(Good.pith, 25 * quality)],
  })),
)

/**
 * exchanges returns a pair, taken apart here in that order.
 */
export const [skinShop, skinOffers] = exchanges(
  818001,
  skins.map(({ id, quality }) => ({
    id,
    price: diamonds(300 * quality),
    goods: item(id),
    total: 1,
  })),
)
