import { herocultivate } from '@/modules/protocol/herocultivate'
import { type PTCL_T_Role_BattleArrayData, PTCL_T_Role_BattleArrayIDData } from '@/modules/protocol/login'
import { role } from '@/modules/protocol/role'
import { HashMap } from '@/utils/HashMap'
import { Int64 } from '@/utils/Int64'
import { VOItemControl } from './VOItemControl'

// What the player does to their line-ups. Arrays and slots count from 1.

const bag = () => VOItemControl.getInstance()
const EMPTY = new Int64()

const heroIn = (arrayID: number, slot: number): Int64 =>
  bag().battleArrays.idData.getObj(arrayID)?.indexData.getObj(slot)?.heroUUID ?? EMPTY

const changing =
  (
    arrayID: number,
    change: (array: PTCL_T_Role_BattleArrayIDData) => Partial<PTCL_T_Role_BattleArrayIDData>,
  ) =>
  (told: PTCL_T_Role_BattleArrayData): PTCL_T_Role_BattleArrayData => {
    const array = told.idData.getObj(arrayID) ?? new PTCL_T_Role_BattleArrayIDData()
    return { ...told, idData: told.idData.including(arrayID, { ...array, ...change(array) }) }
  }

/** By slot, who stands there from now on. */
const placing = (arrayID: number, heroes: Readonly<Record<number, Int64>>) =>
  changing(arrayID, ({ indexData }) => ({
    indexData: Object.entries(heroes).reduce(
      (slots, [slot, heroUUID]) => slots.including(Number(slot), { heroUUID }),
      indexData,
    ),
  }))

/** Makes an array the one of ordinary battles. */
export function chooseArray(arrayID: number): void {
  if (arrayID !== bag().battleArrays.defineID)
    bag().lineUpChoices.ask(herocultivate.Role_BattleArraySetDefine, { arrayID }, told => ({
      ...told,
      defineID: arrayID,
    }))
}

/** Who stood there leaves the array. */
export function placeHero(arrayID: number, arrayIndex: number, itemUUID: Int64): void {
  bag().lineUpChoices.ask(
    herocultivate.Role_BattleArrayUp,
    { arrayID, arrayIndex, itemUUID },
    placing(arrayID, { [arrayIndex]: itemUUID }),
  )
}

export function removeHero(arrayID: number, arrayIndex: number): void {
  bag().lineUpChoices.ask(
    herocultivate.Role_BattleArrayDown,
    { arrayID, arrayIndex },
    placing(arrayID, { [arrayIndex]: EMPTY }),
  )
}

export function swapHeroes(arrayID: number, arrayIndex1: number, arrayIndex2: number): void {
  bag().lineUpChoices.ask(
    herocultivate.Role_BattleArrayChange,
    { arrayID, arrayIndex1, arrayIndex2 },
    placing(arrayID, {
      [arrayIndex1]: heroIn(arrayID, arrayIndex2),
      [arrayIndex2]: heroIn(arrayID, arrayIndex1),
    }),
  )
}

/** An array has one legend gem. */
export function wearGem(arrayID: number, gemUUID: Int64): void {
  const gemIndexData = HashMap.of([[0, { gemUUID }]])
  bag().lineUpChoices.ask(
    role.Role_BattleLegendGemUp,
    { arrayID, gemUUID },
    changing(arrayID, () => ({ gemIndexData })),
  )
}

export function takeOffGem(arrayID: number): void {
  const gemIndexData = new HashMap<number, { gemUUID: Int64 }>()
  bag().lineUpChoices.ask(
    role.Role_BattleLegendGemDown,
    { arrayID },
    changing(arrayID, () => ({ gemIndexData })),
  )
}
