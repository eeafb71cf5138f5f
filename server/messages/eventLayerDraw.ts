import { getSelectPool } from '@/modules/activity_lucky_star/vos/starBox'
import { luckystar } from '@/modules/protocol/luckystar'
import { Refusal } from '@/modules/protocol/Refusal'
import {
  ActivityLayerPosLuckDrawChooseBoxTableData,
  ActivityLayerPosLuckDrawLayerPrizeTableData,
  ActivityLayerPosLuckDrawLayerTableData,
} from '@/staticdata/activityLayers'
import { ItemTableData } from '@/staticdata/items'
import { give, take } from '../bag'
import { did } from '../deeds'
import { dice } from '../dice'
import { times } from '../drops'
import { answeringIn, keptForRun, type Run, refused, rowsIn } from '../events/runs'
import type { Feature } from '../features'
import { type Role, tell } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { mapOf, numberMapOf } from '../wire'

// A board with one prize behind each position, counted from 1. Its grand prizes lead to the next layer;
// if the activity's `param2` is 1, only its last prize does.

const KIND = 'LAYER_POS_LUCKDRAW'
/** The prizes are first shown, and then hidden to be drawn. */
const State = { shown: 1, hidden: 2 } as const

type Prize = ActivityLayerPosLuckDrawLayerPrizeTableData

const boardOn = (layer: number) => ({
  layer,
  state: State.shown as number,
  /** By position: the id of its prize. */
  found: {} as Record<number, number>,
})
const boards = keptForRun('event layers', () => boardOn(1), 'nothing')
const today = keptForRun(
  'event layer reminders',
  () => ({ isSilenced: false }),
  'nothing',
  run => run.day,
)

/** Beyond the table's last layer that one is played again. */
function layerOf(role: Role, run: Run) {
  const layers = rowsIn(run, ActivityLayerPosLuckDrawLayerTableData)
  const row = layers.findLast(({ layer }) => layer <= boards(role, run).layer)!
  const prizes = rowsIn(run, ActivityLayerPosLuckDrawLayerPrizeTableData).filter(
    ({ layer }) => layer === row.layer,
  )
  return { row, prizes }
}

const positionsOf = (found: Record<number, number>) => numberMapOf(found, prizeID => ({ prizeID }))

function dataOf(role: Role, run: Run) {
  const { layer: currLayer, state, found } = boards(role, run)
  const dayLuckDrawRemind = today(role, run).isSilenced
  const excuLayer = layerOf(role, run).row.layer
  return {
    activityID: run.id,
    _data: { state, currLayer, excuLayer, position: positionsOf(found), dayLuckDrawRemind },
  }
}

/** It grows by `weightParam` with each position that is open. */
const weightOf = ({ weightBase, weightParam, weightMin, weightMax }: Prize, opened: number): number =>
  Math.min(Math.max(weightBase + weightParam * opened, weightMin, 1), weightMax || Infinity)

const tellBoard = (role: Role, run: Run): void =>
  tell(role, luckystar.Activity_GetLayerPosLuckDrawData, dataOf(role, run))

/** Opens all of the positions, each for its price, or none. */
function draw(role: Role, run: Run, positions: readonly number[]) {
  const board = boards(role, run)
  const { row, prizes } = layerOf(role, run)
  const isClosed = (at: number): boolean => at >= 1 && at <= prizes.length && !(at in board.found)
  if (board.state !== State.hidden || !positions.length || !positions.every(isClosed))
    return refused(Refusal.invalid)
  if (!take(role, times(row.cost, positions.length))) return refused(Refusal.lacking)
  const left = prizes.filter(({ prizeID }) => !Object.values(board.found).includes(prizeID))
  const won = positions.map(position => {
    const opened = prizes.length - left.length
    const { prize } = dice.byWeight(left.map(prize => ({ prize, weight: weightOf(prize, opened) })))
    left.splice(left.indexOf(prize), 1)
    board.found[position] = prize.prizeID
    return [position, prize] as const
  })
  give(
    role,
    won.flatMap(([, { prize }]) => prize),
  )
  did(role, 'drew', { pool: run.id, count: won.length })
  const mustEmpty = run.row.param2 === 1 || !prizes.some(isGrand)
  if (mustEmpty ? !left.length : !left.some(isGrand)) Object.assign(board, boardOn(board.layer + 1))
  tellBoard(role, run)
  return { positions: mapOf(won.map(([position, { prizeID }]) => [position, { prizeID }])) }
}

const isGrand = ({ isGrandPrize }: Prize): boolean => isGrandPrize

/** The star box gives the one of its prizes whose item is named. */
function choose(role: Role, run: Run, prizeID: number) {
  const box = rowOf(ActivityLayerPosLuckDrawChooseBoxTableData, run.id)
  const chosen = box && getSelectPool(box, rowsOf(ItemTableData)).find(({ dropID }) => dropID === prizeID)
  if (!chosen) return refused(Refusal.invalid)
  if (!take(role, box.cost)) return refused(Refusal.lacking)
  give(role, [chosen])
  did(role, 'openedChest', { item: 0 })
  return { prize: [chosen] }
}

const messages = answeringIn(KIND, luckystar, {
  __cs__p_activity_getlayerposluckdrawdata: (_, role, run) => dataOf(role, run),
  __cs__p_activity_layerposluckdrawstatetoexecute: (_, role, run) => {
    boards(role, run).state = State.hidden
    tellBoard(role, run)
    return { state: State.hidden }
  },
  __cs__p_activity_layerposluckdrawluckdraw: ({ positions }, role, run) =>
    draw(role, run, [...new Set(positions)]),
  __cs__p_activity_layerposluckdrawchooseprize: ({ prizeID }, role, run) => choose(role, run, prizeID),
  __cs__p_activity_layerposluckdrawsetdayremind: ({ dayLuckDrawRemind }, role, run) => {
    today(role, run).isSilenced = dayLuckDrawRemind
    tellBoard(role, run)
    return { dayLuckDrawRemind }
  },
})

export const feature: Feature = { messages }
