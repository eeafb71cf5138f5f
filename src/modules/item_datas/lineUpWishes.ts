import type { Message } from '@/common/net/Message'
import { MessageManager } from '@/common/net/MessageManager'
import { herocultivate, SendHeroCultivate } from '@/modules/protocol/herocultivate'
import {
  PTCL_T_Role_BattleArrayData,
  PTCL_T_Role_BattleArrayIDData,
  PTCL_T_Role_BattleArrayIndexData,
} from '@/modules/protocol/login'
import { HashMap } from '@/utils/HashMap'
import { Int64 } from '@/utils/Int64'
import { VOItemControl } from './VOItemControl'

// Line-ups cost nothing, so what the player does to them shows at once, and nobody waits for the server's word.

/** What the server has been asked for: the outcome and not the step, so that its record may have it already. */
export type LineUpWish =
  { readonly defineID: number } | { readonly arrayID: number; readonly heroes: ReadonlyMap<number, Int64> }

const bag = () => VOItemControl.getInstance()

/** The server's record as it will be with all wishes. */
export function withWishes(
  told: PTCL_T_Role_BattleArrayData,
  wishes: readonly LineUpWish[],
): PTCL_T_Role_BattleArrayData {
  const wished = Object.assign(new PTCL_T_Role_BattleArrayData(), told)
  for (const wish of wishes) {
    if ('defineID' in wish) {
      wished.defineID = wish.defineID
      continue
    }
    const { arrayID, heroes } = wish
    const array = wished.idData.getObj(arrayID) ?? new PTCL_T_Role_BattleArrayIDData()
    const slots = HashMap.of(array.indexData.keys.map((slot, at) => [slot, array.indexData.values[at]]))
    for (const [slot, heroUUID] of heroes)
      slots.putObj(slot, Object.assign(new PTCL_T_Role_BattleArrayIndexData(), { heroUUID }))
    wished.idData = HashMap.of(wished.idData.keys.map((id, at) => [id, wished.idData.values[at]]))
    wished.idData.putObj(
      arrayID,
      Object.assign(new PTCL_T_Role_BattleArrayIDData(), array, { indexData: slots }),
    )
  }
  return wished
}

/** Without a connection nothing is sent, so nothing shows either. */
function wish(message: Message, outcome: LineUpWish): void {
  if (MessageManager.getInstance().isUnanswered(message)) bag().wishLineUp(outcome)
}

const heroIn = (arrayID: number, slot: number): Int64 =>
  bag()
    .getHerosOnTheBattlefieldOfBtnIndex(arrayID - 1)
    ?.m_vecT_Role_BattleArrayIndexData.find(({ m_heroIndex }) => m_heroIndex === slot)?.m_heroUUID ??
  new Int64()

/** Makes an array the one of ordinary battles. */
export function chooseArray(arrayID: number): void {
  if (arrayID === bag().voHeroBattleArrayIDData.m_defineID) return
  SendHeroCultivate.__cs__p_role_battlearraysetdefine({ arrayID })
  wish(herocultivate.Role_BattleArraySetDefine, { defineID: arrayID })
}

/** Slots count from 1. Who stood there leaves the array. */
export function placeHero(arrayID: number, arrayIndex: number, itemUUID: Int64): void {
  SendHeroCultivate.__cs__p_role_battlearrayup({ arrayID, arrayIndex, itemUUID })
  wish(herocultivate.Role_BattleArrayUp, { arrayID, heroes: new Map([[arrayIndex, itemUUID]]) })
}

export function swapHeroes(arrayID: number, one: number, other: number): void {
  const heroes = new Map([
    [one, heroIn(arrayID, other)],
    [other, heroIn(arrayID, one)],
  ])
  SendHeroCultivate.__cs__p_role_battlearraychange({ arrayID, arrayIndex1: one, arrayIndex2: other })
  wish(herocultivate.Role_BattleArrayChange, { arrayID, heroes })
}

export function removeHero(arrayID: number, arrayIndex: number): void {
  SendHeroCultivate.__cs__p_role_battlearraydown({ arrayID, arrayIndex })
  wish(herocultivate.Role_BattleArrayDown, { arrayID, heroes: new Map([[arrayIndex, new Int64()]]) })
}

/** The server answers in the order in which it was asked, and tells the arrays before. */
export function watchLineUpAnswers(): void {
  const { settled } = MessageManager.getInstance()
  const { Role_BattleArraySetDefine, Role_BattleArrayUp, Role_BattleArrayDown, Role_BattleArrayChange } =
    herocultivate
  for (const { id } of [
    Role_BattleArraySetDefine,
    Role_BattleArrayUp,
    Role_BattleArrayDown,
    Role_BattleArrayChange,
  ])
    settled.on(String(id), bag(), () => bag().lineUpAnswered())
  settled.on(MessageManager.EVENT_GIVEN_UP, bag(), () => bag().lineUpAnswered(true))
}
