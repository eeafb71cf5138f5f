import { cardsFromPith, spareCards } from '@/modules/herocultivatemain/growth'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { herocultivate } from '@/modules/protocol/herocultivate'
import { Refusal } from '@/modules/protocol/Refusal'
import { superawakenskillequip } from '@/modules/protocol/superawakenskillequip'
import {
  ItemHeroPithTableData,
  ItemHeroSkillGroupTableData,
  ItemHeroSkillUnlockTableData,
  ItemMythHeroTableData,
} from '@/staticdata/heroes'
import { ItemTableData } from '@/staticdata/items'
import { heroIds } from '../../content/heroes'
import { superSteps } from '../../content/heroGrowth'
import { Good, scrolls, stones } from '../../content/prizes'
import { item } from '../../content/rows'
import { answering, DONE } from '../answering'
import { change, countOf, give, type Stack, stackOf, take } from '../bag'
import { did } from '../deeds'
import type { Feature } from '../features'
import { heroesOf, levelRowOf, skillRowOf, trainingOf, undressed, wornSkin } from '../heroes'
import type { Role } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { int64Of, mapOf } from '../wire'

const refused = (why: keyof typeof Refusal) => ({ errorcode: Refusal[why] })

interface Price {
  readonly heroCard: number
  readonly needCount: number
  readonly cost: readonly Drop[]
}

/** Cards and costs, all or nothing. Piths stand in only for cards that are missing. */
function pay(role: Role, hero: Stack, { heroCard, needCount, cost }: Price, usePith: boolean): boolean {
  const { quality } = rowOf(ItemTableData, hero.id)!
  const pith = rowsOf(ItemHeroPithTableData).find(({ heroQuality }) => heroQuality === quality)
  const cards = Math.min(needCount, spareCards(countOf(role, heroCard)))
  const missing = needCount - cards
  if (!missing) return take(role, [...cost, item(heroCard, cards)])
  if (!usePith || !pith || cardsFromPith(missing, countOf(role, pith.pithId), pith.convertCount) < missing)
    return false
  return take(role, [...cost, item(heroCard, cards), item(pith.pithId, missing * pith.convertCount)])
}

/** The skills that a hero's level has opened. */
const openSkills = ({ id, level }: Stack): number[] =>
  rowsOf(ItemHeroSkillUnlockTableData)
    .filter(row => row.heroID === id && row.heroLevel <= level)
    .flatMap(row => row.skill.map(({ skillID }) => skillID))

const groupOf = (skillId: number): number =>
  rowsOf(ItemHeroSkillGroupTableData).find(row => row.heroskillID === skillId)?.skillGroupID ?? 0

/** The first skill of a group that this very level opens is put on at once, so that the hero has it in the next battle. */
function putOnFirstSkills(role: Role, { id, level }: Stack): void {
  const opened = rowsOf(ItemHeroSkillUnlockTableData).filter(
    row => row.heroID === id && row.heroLevel === level,
  )
  for (const { skillID } of opened.flatMap(({ skill }) => skill))
    trainingOf(role, id).equipped[groupOf(skillID)] ??= skillID
}

const levels = answering(herocultivate, {
  __cs__p_role_herolevelup({ itemUUID, usePith }, { role }) {
    const hero = stackOf(role, itemUUID)
    const row = hero && levelRowOf(hero.id, hero.level)
    if (!row) return refused('invalid')
    if (!row.cost.length) return refused('limit')
    if (!pay(role, hero, row, usePith)) return refused('lacking')
    hero.level++
    putOnFirstSkills(role, hero)
    change(role, [hero])
    give(role, row.prize)
    did(role, 'raisedHero', { hero: hero.id, level: hero.level })
    return DONE
  },

  __cs__p_role_mythherocall({ heroId }, { role }) {
    const call = rowOf(ItemMythHeroTableData, heroId)
    if (!call) return refused('invalid')
    if (countOf(role, heroId)) return refused('taken')
    if (!call.linkHeros.every(id => countOf(role, id))) return refused('notReached')
    if (!take(role, call.callCost)) return refused('lacking')
    give(role, [item(heroId)])
    return DONE
  },
})

const skills = answering(superawakenskillequip, {
  __cs__p_role_itemheroskilllevelup({ heroUUID, heroSkillID, usePith }, { role }) {
    const hero = stackOf(role, heroUUID)
    if (!hero || !openSkills(hero).includes(heroSkillID)) return refused('invalid')
    const training = trainingOf(role, hero.id)
    const row = skillRowOf(training, heroSkillID)!
    if (!row.heroCard && !row.cost.length) return refused('limit')
    if (hero.level < row.condHeroLevel) return refused('notReached')
    if (!pay(role, hero, row, usePith)) return refused('lacking')
    training.skillLevels[heroSkillID] = row.skillLevel + 1
    change(role, [hero])
    return DONE
  },

  __cs__p_role_equipitemheroskill({ heroUUID, heroSkillID, heroSkillGroupID }, { role }) {
    const hero = stackOf(role, heroUUID)
    const choices = hero ? openSkills(hero).filter(id => groupOf(id) === heroSkillGroupID) : []
    if (!hero || !choices.length || (heroSkillID && !choices.includes(heroSkillID))) return refused('invalid')
    const { equipped } = trainingOf(role, hero.id)
    if (heroSkillID) equipped[heroSkillGroupID] = heroSkillID
    else delete equipped[heroSkillGroupID]
    change(role, [hero])
    return DONE
  },
})

const itemRecord: Feature['itemRecord'] = (role, hero) => {
  if (!levelRowOf(hero.id, hero.level)) return {}
  const { skillLevels, equipped } = trainingOf(role, hero.id)
  const skin = wornSkin(role, hero.id)
  const skillOf = (id: number) => {
    const heroSkillGroupID = groupOf(id)
    return { heroSkillGroupID, level: skillLevels[id] ?? 1, isEquip: equipped[heroSkillGroupID] === id }
  }
  const info = {
    itemHeroSkillInfo: mapOf(openSkills(hero).map(id => [id, skillOf(id)])),
    itemHeroSkinInfoData: mapOf(skin ? [[skin.id, { heroSkinUUID: int64Of(skin.uuid) }]] : []),
  }
  return { itemInfoData: { itemHeroInfoData: mapOf([[hero.id, info]]) } }
}

/** One hero that stands in no line-up is far enough for its super skills. */
const [VETERANS_CHAMPION] = heroIds('dragon')

function veteran(role: Role): void {
  give(role, [item(Good.pith, 5000), stones(500), scrolls(50)])
  // One myth is left for the veteran to call.
  const myth = rowsOf(ItemMythHeroTableData).at(-1)!
  take(role, [item(myth.id, countOf(role, myth.id))])
  heroesOf(role).find(({ id }) => id === VETERANS_CHAMPION)!.level = superSteps[1].heroLevel
}

export const feature: Feature = {
  messages: [...levels, ...skills],
  itemRecord,
  heartbeat: role => change(role, undressed(role)),
  veteran,
}
