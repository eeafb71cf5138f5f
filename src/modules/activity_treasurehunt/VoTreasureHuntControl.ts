import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import type { Drop } from '@/modules/item_datas/itemKinds'
import type {
  PTCL_S_Activity_LayerDraw_LuckDraw,
  PTCL_S_Activity_LayerDraw_GetData as Sync,
} from '@/modules/protocol/activity'
import { ActivityLayerDrawTableDataUtils } from '@/modules/utils/draws'
import { holds } from '@/modules/utils/owned'
import { rowBy } from '@/modules/utils/shapes'
import {
  ActivityLayerDrawProtectTableData,
  type ActivityLayerDrawTableData,
} from '@/staticdata/activityLayers'
import { single } from '@/utils/single'
import { sumOf } from '@/utils/sumOf'
import { RING_CELLS } from './rings'

/** Of a ring, by its `groupID`: it ends the ring. */
export const signpostOf = rowBy(ActivityLayerDrawProtectTableData, 'id')

/** A cell of the board, counted from 0 like its ring. */
export interface Spot {
  readonly ring: number
  readonly cell: number
}

export class VoTreasureHuntControl extends Dispatcher<'HUNT_CHANGE'> {
  static readonly getInstance = single(() => new VoTreasureHuntControl())

  private readonly role = perRole(() => ({
    data: undefined as Sync | undefined,
    last: undefined as Spot | undefined,
  }))

  get m_drawData(): Sync | undefined {
    return this.role.data
  }

  receiveData(data: Sync): void {
    if (data.errCode) return
    this.role.data = data
    this.event('HUNT_CHANGE')
  }

  /** Remembers where a draw has led, and gives that cell. */
  stepTo({ layer, position }: PTCL_S_Activity_LayerDraw_LuckDraw): Spot {
    this.role.last = { ring: this.firstRing + layer - 1, cell: position - 1 }
    return this.role.last
  }

  /** The ring of the round's first layer. */
  get firstRing(): number {
    return RING_CELLS.length - (this.role.data?.layersDat.size ?? 0)
  }

  /** Where the walker stands: on the cell drawn last, or where it enters its ring. None when the round is over. */
  get walker(): Spot | undefined {
    const { data, last } = this.role
    const layer = data?.layersDat.values.findIndex(({ bEnd }) => bEnd !== 1) ?? -1
    if (layer < 0) return undefined
    const ring = this.firstRing + layer
    // On a new board that cell is still covered.
    const isThere =
      last?.ring === ring && data!.layersDat.values[layer].prizes.getObj(last.cell + 1)?.bReceive
    return isThere ? last : { ring, cell: 0 }
  }

  get isDrawComplete(): boolean {
    return !!this.role.data && !this.walker
  }

  /** All of its rounds are done. */
  get isOver(): boolean {
    return this.isDrawComplete && this.role.data?.roundNum === this.rounds.length
  }

  get rounds(): readonly ActivityLayerDrawTableData[] {
    return ActivityLayerDrawTableDataUtils.getAllDataByActivityID(this.role.data?.activityID ?? 0) ?? []
  }

  /** The most draws that the rest of it can take: a ring's signpost comes with draw `protectNum` at the latest. */
  get mostDrawsLeft(): number {
    const { roundNum = 0, layersDat } = this.role.data ?? {}
    const ahead = this.rounds.filter(({ round }) => round >= roundNum)
    return sumOf(
      ahead.flatMap(({ round, layerInfo }) =>
        layerInfo.map(({ groupID }, at) => {
          const layer = round === roundNum ? layersDat?.values[at] : undefined
          const made = layer?.prizes.values.filter(({ bReceive }) => bReceive).length ?? 0
          const { protectNum } = signpostOf(groupID)!
          return layer?.bEnd === 1 ? 0 : protectNum - made
        }),
      ),
    )
  }

  /** Of one draw. */
  get price(): Drop | undefined {
    return this.rounds.find(({ round }) => round === this.role.data?.roundNum)?.costItem[0]
  }

  stateOf(round: number): 'not reached' | 'can be claimed' | 'claimed' {
    const { roundNum = 0, roundPrizeInfo } = this.role.data ?? {}
    if (roundPrizeInfo?.getObj(round)?.bReceive) return 'claimed'
    return round < roundNum || (round === roundNum && this.isDrawComplete) ? 'can be claimed' : 'not reached'
  }

  get duePrizes(): Drop[] {
    return this.rounds
      .filter(({ round }) => this.stateOf(round) === 'can be claimed')
      .flatMap(({ roundPrize }) => roundPrize)
  }

  get hasPrize(): boolean {
    return this.duePrizes.length > 0
  }

  /** Also while the next round is still to be entered. */
  get canDraw(): boolean {
    const { price } = this
    return !!price && !this.isOver && holds(price)
  }
}
