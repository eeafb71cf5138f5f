import { ItemId, ItemType } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { ItemTableData } from '@/staticdata/items'
import { item } from '../content/rows'
import { attribute, setAttribute } from './attributes'
import { give, stacksOf } from './bag'
import { unnoticed } from './deeds'
import { Dice } from './dice'
import { type Feature, features } from './features'
import { drawDeck, ownableHeroes } from './fighters'
import { kept } from './kept'
import { lineUps } from './lineUps'
import { RESIDENTS } from './residents'
import { type Role, worldOf } from './roles'
import { rowsOf } from './tables'

// What veterans and residents begin with. The base stands here, and each feature adds its share.

const VETERAN = { score: 2400, level: 30, heroLevel: 5, cards: 200 }
const VETERAN_PURSE = [item(ItemId.gold, 500_000), item(ItemId.diamond, 50_000), item(ItemId.rainbow, 5000)]
const STRONGEST_RESIDENT = { score: 4300, level: 50, heroLevel: 9 }

const base: Feature = {
  veteran(role) {
    setAttribute(role, Attr.ROLE_ATTR_LEVEL, VETERAN.level)
    setAttribute(role, Attr.ROLE_ATTR_SCORE, VETERAN.score)
    const heroes = ownableHeroes().map(({ id }) => id)
    give(role, [...VETERAN_PURSE, ...heroes.map(id => item(id, VETERAN.cards))])
    raise(role, heroes, VETERAN.heroLevel)
  },

  resident(role, dice) {
    const place = worldOf(role).residents.indexOf(role)
    // Few are strong and many are weak, so that a newcomer soon passes the first of them.
    const strength = (1 - (place + dice.next() / 2) / RESIDENTS) ** 1.6
    const { score, level, heroLevel } = STRONGEST_RESIDENT
    const heads = rowsOf(ItemTableData).filter(({ type }) => type === ItemType.head)
    setAttribute(role, Attr.ROLE_ATTR_SCORE, Math.ceil(score * strength))
    setAttribute(role, Attr.ROLE_ATTR_LEVEL, 2 + Math.floor(level * strength))
    setAttribute(role, Attr.ROLE_ATTR_SEX, dice.between(0, 1))
    setAttribute(role, Attr.ROLE_ATTR_HEADID, dice.anyOf(heads).id)
    const deck = drawDeck(attribute(role, Attr.ROLE_ATTR_SCORE) < 400 ? 3 : 4, dice)
    give(
      role,
      deck.map(id => item(id)),
    )
    raise(role, deck, Math.ceil(heroLevel * strength))
    lineUps(role).arrays[lineUps(role).chosen] = deck
  },
}

function raise(role: Role, heroes: readonly number[], level: number): void {
  for (const stack of stacksOf(role)) if (heroes.includes(stack.id)) stack.level = level
}

/** The names of the features whose share a role has got. */
const granted = kept('shares', (): string[] => [])

/** Gives each share once; a feature that is newer than a role adds its share now. */
export function grantShares(roles: readonly Role[]): void {
  for (const [name, feature] of [['', base] as const, ...features])
    for (const role of roles) {
      const share = role.kind && feature[role.kind]
      if (!share || granted(role).includes(name)) continue
      granted(role).push(name)
      unnoticed(() => share(role, new Dice(`${role.id} ${name}`)))
    }
}
