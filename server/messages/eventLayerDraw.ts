import { luckystar } from '@/modules/protocol/luckystar'
import { Refusal } from '@/modules/protocol/Refusal'
import {
  ActivityLayerPosLuckDrawLayerPrizeTableData,
  ActivityLayerPosLuckDrawLayerTableData,
} from '@/staticdata/activityLayers'
import { give, take } from '../bag'
import { did } from '../deeds'
import { dice } from '../dice'
import { answeringIn, keptForRun, type Run, refused } from '../events/runs'
import type { Feature } from '../features'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { mapOf } from '../wire'

// A board with one prize behind each position, counted from 1. Its grand prize, or its last one, leads to the next layer.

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
const boards = keptForRun('event layers', () => boardOn(1))
const today = keptForRun(
  'event layer reminders',
  () => ({ isSilenced: false }),
  () => true,
)

/** Beyond the table's last layer that one is played again. */
function layerOf(role: Role, run: Run) {
  const layers = rowsOf(ActivityLayerPosLuckDrawLayerTableData).filter(row => row.activityID === run.id)
  const row = layers.findLast(({ layer }) => layer <= boards(role, run).layer)!
  const prizes = rowsOf(ActivityLayerPosLuckDrawLayerPrizeTableData).filter(
    ({ activityID, layer }) => activityID === run.id && layer === row.layer,
  )
  return { row, prizes }
}

const positionsOf = (found: Record<number, number>) =>
  mapOf(Object.entries(found).map(([position, prizeID]) => [Number(position), { prizeID }]))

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

/** Opens positions in turn, each for its price, until the layer is done. */
function draw(role: Role, run: Run, positions: readonly number[]) {
  const board = boards(role, run)
  const { row, prizes } = layerOf(role, run)
  const isClosed = (at: number): boolean => at >= 1 && at <= prizes.length && !(at in board.found)
  if (board.state !== State.hidden || !positions.length || !positions.every(isClosed))
    return refused(Refusal.invalid)
  const won: Record<number, number> = {}
  for (const position of new Set(positions)) {
    if (!take(role, row.cost)) break
    const opened = Object.values(board.found)
    const left = prizes.filter(({ prizeID }) => !opened.includes(prizeID))
    const { prize } = dice.byWeight(left.map(prize => ({ prize, weight: weightOf(prize, opened.length) })))
    board.found[position] = won[position] = prize.prizeID
    give(role, prize.prize)
    did(role, 'drew', { pool: run.id })
    if (!prize.isGrandPrize && left.length > 1) continue
    Object.assign(board, boardOn(board.layer + 1))
    break
  }
  if (!Object.keys(won).length) return refused(Refusal.lacking)
  tell(role, luckystar.Activity_GetLayerPosLuckDrawData, dataOf(role, run))
  return { positions: positionsOf(won) }
}

const messages = answeringIn(KIND, luckystar, {
  __cs__p_activity_getlayerposluckdrawdata: (_, role, run) => dataOf(role, run),
  __cs__p_activity_layerposluckdrawstatetoexecute: (_, role, run) => {
    boards(role, run).state = State.hidden
    tell(role, luckystar.Activity_GetLayerPosLuckDrawData, dataOf(role, run))
    return { state: State.hidden }
  },
  __cs__p_activity_layerposluckdrawluckdraw: ({ positions }, role, run) => draw(role, run, positions),
  __cs__p_activity_layerposluckdrawsetdayremind: ({ dayLuckDrawRemind }, role, run) => {
    today(role, run).isSilenced = dayLuckDrawRemind
    return { dayLuckDrawRemind }
  },
})

export const feature: Feature = { messages }
