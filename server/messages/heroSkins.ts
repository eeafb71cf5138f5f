import { mall } from '@/modules/protocol/mall'
import { Refusal } from '@/modules/protocol/Refusal'
import { role as roleMessages } from '@/modules/protocol/role'
import { ItemHeroSkinDecomposeTableData, ItemHeroSkinGroupTableData } from '@/staticdata/looks'
import { skins } from '../../content/heroSkins'
import { item } from '../../content/rows'
import { answering, DONE, INVALID } from '../answering'
import { change, countOf, give, stackOf, take } from '../bag'
import { times } from '../drops'
import type { Feature } from '../features'
import { heroesOf, putOnSkin, skinGroupOf } from '../heroes'
import type { Role } from '../roles'
import { rowsOf } from '../tables'
import { mapOf } from '../wire'

/** Of each group: the copies of its skin beyond the first, and what they give together. */
function spareSkins(role: Role) {
  return rowsOf(ItemHeroSkinDecomposeTableData).flatMap(({ heroSkinGroup: groupID, prize }) => {
    const group = rowsOf(ItemHeroSkinGroupTableData).find(row => row.heroSkinGroupID === groupID)!
    const skin = group.heroPermanentSkinID
    const skinNum = countOf(role, skin) - 1
    return skinNum > 0 ? { groupID, skin, skinNum, prize: times(prize, skinNum) } : []
  })
}

const wearing = answering(roleMessages, {
  /** Without a skin the hero gets its own look back. */
  __cs__p_role_itemheroskinup({ heroUUID, heroSkinUUID }, { role }) {
    const hero = stackOf(role, heroUUID)
    const skin = stackOf(role, heroSkinUUID)
    const fits = heroSkinUUID.isZero() || (skin && skinGroupOf(skin.id)?.heroID === hero?.id)
    if (!hero || !heroesOf(role).includes(hero) || !fits) return INVALID
    putOnSkin(role, hero.id, skin?.id)
    change(role, [hero])
    return DONE
  },
})

const resolving = answering(mall, {
  __cs__p_role_syncitemheroskindecomposedata: (_, { role }) => ({
    ...DONE,
    decompateData: mapOf(spareSkins(role).map(({ skin: _skin, ...spare }) => [spare.groupID, spare])),
  }),

  __cs__p_role_receiveitemheroskindecomposeprize({ groupID }, { role }) {
    const spares = spareSkins(role).filter(spare => !groupID || spare.groupID === groupID)
    const copies = spares.map(({ skin, skinNum }) => item(skin, skinNum))
    if (!spares.length || !take(role, copies)) return { errorcode: Refusal.lacking }
    const prize = spares.flatMap(spare => spare.prize)
    give(role, prize)
    return { ...DONE, prize }
  },
})

export const feature: Feature = {
  messages: [...wearing, ...resolving],
  veteran: role => give(role, [item(skins[0].id, 3), item(skins[2].trial), item(skins[3].id, 2)]),
}
