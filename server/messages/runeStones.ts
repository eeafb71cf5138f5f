import {
  fightValueOfStones,
  LEAST_REMADE_QUALITY,
  RuneGood,
  remakeCost,
  workingRows,
} from '@/modules/game_rune_stone/inlay'
import { summed as summedAttributes } from '@/modules/herocultivatemain/growth'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { itemrunemsg } from '@/modules/protocol/itemrunemsg'
import { Refusal } from '@/modules/protocol/Refusal'
import { TaskType } from '@/modules/task/taskKinds'
import { ItemGemCompositeTableData, ItemGemConvertTableData, ItemGemTableData } from '@/staticdata/gems'
import { ItemTableData } from '@/staticdata/items'
import { BattleArrayGemTableData, BattleArrayTableData, PVECondAttrTableData } from '@/staticdata/towers'
import { item } from '../../content/rows'
import { allStones, parts, rareStones, stoneId, stoneWords } from '../../content/runeStones'
import { answering, DONE } from '../answering'
import { attribute } from '../attributes'
import { countOf, give, stacksOf, take } from '../bag'
import { dice } from '../dice'
import { roll, summed, times } from '../drops'
import type { Feature } from '../features'
import { kept } from '../kept'
import { tellLineUps } from '../lineUpRecords'
import { lineUps } from '../lineUps'
import type { Role } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { numberMapOf } from '../wire'

// A stone stays in the bag while it is inlaid, and one copy serves all arrays.

/** From slot to stone. */
type Inlay = Record<number, number>

/** By array. */
const inlays = kept('runeStones', (): Record<number, Inlay | undefined> => ({}))

const isOrdinary = (arrayId: number): boolean =>
  rowsOf(BattleArrayTableData).some(({ arrayID, canDefine }) => arrayID === arrayId && canDefine)

/** Until a mode's array is given stones of its own, it has those of the usual line-up. */
const inlayOf = (role: Role, arrayId: number): Inlay =>
  inlays(role)[arrayId] ?? (isOrdinary(arrayId) ? undefined : inlays(role)[lineUps(role).chosen]) ?? {}

const OK = { errorCode: 0 }
const refusal = (errorCode: number) => ({ errorCode })

const stonesIn = (role: Role, arrayId: number): ItemGemTableData[] => stonesOf(inlayOf(role, arrayId))
const stonesOf = (inlay: Inlay): ItemGemTableData[] =>
  Object.values(inlay).flatMap(id => rowOf(ItemGemTableData, id) ?? [])
const rowsAt = (role: Role, arrayId: number) =>
  workingRows(stonesIn(role, arrayId), rowsOf(PVECondAttrTableData))
const qualityOf = (id: number): number => rowOf(ItemTableData, id)?.quality ?? 0
const isOpen = (role: Role, slot: BattleArrayGemTableData): boolean =>
  slot.condLevel <= attribute(role, Attr.ROLE_ATTR_LEVEL)

/** How many may be used up. */
function spareOf(role: Role, id: number): number {
  if (stacksOf(role).some(stack => stack.id === id && stack.locked)) return 0
  const isInlaid = Object.values(inlays(role)).some(inlay => Object.values(inlay ?? {}).includes(id))
  return countOf(role, id) - Number(isInlaid)
}

/** 0 if the stone may go there. */
function whyNot(role: Role, slotId: number, id: number): number {
  const slot = rowOf(BattleArrayGemTableData, slotId)
  if (!slot || slot.slotType !== rowOf(ItemGemTableData, id)?.slotType) return Refusal.invalid
  if (!isOpen(role, slot)) return Refusal.notReached
  return countOf(role, id) ? 0 : Refusal.lacking
}

function keep(role: Role, arrayId: number, inlay: Inlay) {
  inlays(role)[arrayId] = inlay
  tellLineUps(role)
  return OK
}

const messages = answering(itemrunemsg, {
  __cs__p_role_battlearraygemup({ arrayID, gems }, { role }) {
    if (!gems.size || !rowsOf(BattleArrayTableData).some(row => row.arrayID === arrayID))
      return refusal(Refusal.invalid)
    const asked = gems.keys.map((slot, at) => [slot, gems.values[at]] as const)
    const code = asked.map(([slot, id]) => whyNot(role, slot, id)).find(Boolean)
    if (code) return refusal(code)
    const inlay = { ...inlayOf(role, arrayID), ...Object.fromEntries(asked) }
    const kinds = stonesOf(inlay).map(({ slotType, type }) => `${slotType} ${type}`)
    return new Set(kinds).size < kinds.length ? refusal(Refusal.notAllowed) : keep(role, arrayID, inlay)
  },

  __cs__p_role_battlearraygemdown({ arrayID, indexs }, { role }) {
    const inlay = inlayOf(role, arrayID)
    if (!indexs.length || !indexs.every(slot => inlay[slot])) return refusal(Refusal.invalid)
    const left = Object.entries(inlay).filter(([slot]) => !indexs.includes(Number(slot)))
    return keep(role, arrayID, Object.fromEntries(left))
  },

  __cs__p_role_itemgemalldown(_, { role }) {
    for (const arrayId of Object.keys(inlays(role))) delete inlays(role)[Number(arrayId)]
    tellLineUps(role)
    return OK
  },

  __cs__p_role_itemgemcomposite({ gems }, { role }) {
    const offered = summed(gems.keys.map((id, at) => item(id, gems.values[at])))
    const counts = new Map<ItemGemCompositeTableData, number>()
    for (const { dropID, dropNum } of offered) {
      const part = rowOf(ItemGemTableData, dropID)?.slotType
      const recipe = rowsOf(ItemGemCompositeTableData).find(
        ({ slotType, quality }) => slotType === part && quality === qualityOf(dropID),
      )
      if (!recipe || dropNum < 1) return refusal(Refusal.invalid)
      if (dropNum > spareOf(role, dropID)) return refusal(Refusal.lacking)
      counts.set(recipe, (counts.get(recipe) ?? 0) + dropNum)
    }
    const isWhole = counts.size && [...counts].every(([{ itemNum }, count]) => count % itemNum === 0)
    if (!isWhole || !take(role, offered)) return refusal(Refusal.invalid)
    const rewards = summed(
      [...counts].flatMap(([{ itemNum, compositePoolID }, count]) =>
        Array.from({ length: count / itemNum }, () => roll(compositePoolID)).flat(),
      ),
    )
    give(role, rewards)
    return { ...OK, rewards }
  },

  /** Gives another stone of the same part and quality. */
  __cs__p_role_itemgemrefinement({ gemID }, { role }) {
    const stone = allStones.find(({ id }) => id === gemID)
    if (!stone || stone.quality < LEAST_REMADE_QUALITY) return refusal(Refusal.invalid)
    if (spareOf(role, gemID) < 1 || !take(role, [item(gemID), ...remakeCost(stone.quality)]))
      return refusal(Refusal.lacking)
    const others = allStones.filter(
      other => other !== stone && other.part === stone.part && other.quality === stone.quality,
    )
    const rewards = [item(dice.anyOf(others).id)]
    give(role, rewards)
    return { ...OK, rewards }
  },

  __cs__p_role_gemconvert(_, { role }) {
    const held = rowsOf(ItemGemConvertTableData)
      .map(row => ({ row, count: countOf(role, row.id) }))
      .filter(({ count }) => count)
    const runes = held.map(({ row, count }) => item(row.id, count))
    if (!held.length || !take(role, runes)) return { errCode: Refusal.lacking }
    give(
      role,
      held.flatMap(({ row, count }) => times(row.convertItem, count * row.multiplier)),
    )
    return { errCode: 0 }
  },

  /** This server sets no old runes, so they are all down. */
  __cs__p_role_battlerunealldown: () => DONE,
})

/** Stones for every open slot, and spare ones to compound. The arrays of modes have them inlaid. */
function equipVeteran(role: Role): void {
  const inlay: Inlay = {}
  for (const { id: part } of parts) {
    const slots = rowsOf(BattleArrayGemTableData).filter(slot => slot.slotType === part && isOpen(role, slot))
    for (const [at, slot] of slots.entries())
      inlay[slot.id] = stoneId(part, stoneWords[(part + at - 1) % stoneWords.length].id, Math.max(1, 4 - at))
  }
  give(role, [
    ...Object.values(inlay).map(id => item(id, 2)),
    item(stoneId(1, 6, 1), 6),
    item(rareStones[0].id),
    item(RuneGood.dust, 500),
    item(RuneGood.essence, 10),
  ])
  for (const { arrayID, canDefine } of rowsOf(BattleArrayTableData))
    if (!canDefine) keep(role, arrayID, { ...inlay })
}

export const feature: Feature = {
  messages,
  lineUp: (role, arrayId) => ({
    newGemIndex: numberMapOf(inlayOf(role, arrayId), gemID => ({ gemID })),
  }),
  heroAttributes: (role, _, arrayId) => rowsAt(role, arrayId).flatMap(({ allAttr }) => allAttr),
  fightValue: (role, _, arrayId) => fightValueOfStones(stonesIn(role, arrayId)),
  believes(role, { type, finishParam3: quality = 0 }, count) {
    if (type !== TaskType.inlay) return undefined
    const fitting = (arrayID: number) => stonesIn(role, arrayID).filter(({ id }) => qualityOf(id) >= quality)
    return rowsOf(BattleArrayTableData).some(
      ({ arrayID, canDefine }) => canDefine && fitting(arrayID).length >= count,
    )
  },
  battleGear(role, _, arrayId) {
    const rows = rowsAt(role, arrayId)
    const trainer = summedAttributes(...rows.map(({ trainerAttr }) => trainerAttr))
    const met = rows.flatMap(
      row => ('condition' in row && rareStones.find(({ id }) => id === row.id)?.rune) || [],
    )
    return {
      trainerData: Object.fromEntries(trainer.map(({ type, value }) => [type, value])),
      finalRunes: met.map(({ id }) => ({ runeId: id, level: 1 })),
    }
  },
  veteran: equipVeteran,
}
