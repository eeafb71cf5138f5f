import { Dispatcher } from '@/engine/Dispatcher'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { perRole } from '@/modules/gamestate/perRole'
import {
  type PTCL_S_Activity_GetLayerPosLuckDrawData,
  type PTCL_S_Activity_LayerPosLuckDrawLuckDraw,
  SendLuckyStar,
} from '@/modules/protocol/luckystar'
import { holds } from '@/modules/utils/owned'
import { single } from '@/utils/single'
import { halls } from '../halls'
import { VoLuckyStarData, type VoLuckyStarPrizeItem } from './VoLuckyStarData'

/** The floors of all boards with hidden prizes, by activity: lucky stars, trains and blind boxes. */
export class VoLuckyStarControl extends Dispatcher<'FLOOR_CHANGE'> {
  static readonly getInstance = single(() => new VoLuckyStarControl())

  private readonly role = perRole(() => ({
    floors: new Map<number, VoLuckyStarData>(),
    /** The floor of the last draw. Its reply comes after the sync, which may already tell of the next one. */
    drawnOn: new Map<number, VoLuckyStarData>(),
    /** The highest floor that the stars have shown in either hall. Only a higher one is announced. */
    m_oldRounds: 0,
    m_isPlayNextPop: false,
  }))

  readonly sync = ({ m_atyID: activityID }: VOActivityInfo): void =>
    SendLuckyStar.__cs__p_activity_getlayerposluckdrawdata({ activityID })

  responseLuckyStarSynData(reply: PTCL_S_Activity_GetLayerPosLuckDrawData): void {
    if (reply.errorcode) return
    this.role.floors.set(reply.activityID, new VoLuckyStarData(reply))
    const clientType = VOActivityControl.getInstance().getVOActivityInfo(reply.activityID)?.clientType
    if (clientType && clientType in halls) this.compareFloor(reply._data.currLayer)
    this.event('FLOOR_CHANGE')
  }

  private compareFloor(floor: number): void {
    const { m_oldRounds: highest } = this.role
    this.role.m_isPlayNextPop = highest > 0 && floor > highest
    this.role.m_oldRounds = Math.max(highest, floor)
  }

  /** Whether a new floor of stars is still to be announced; from now on it isn't. */
  takeNextFloorNotice(): boolean {
    const isDue = this.role.m_isPlayNextPop
    this.role.m_isPlayNextPop = false
    return isDue
  }

  /** "Not again today", said in one hall of stars, holds for the other too. */
  isSilenced({ m_activityID, dayLuckDrawRemind }: VoLuckyStarData): boolean {
    const activities = VOActivityControl.getInstance()
    const both = Object.keys(halls).map(type => activities.running(Number(type))?.m_atyID)
    const isStars = both.includes(m_activityID)
    return dayLuckDrawRemind || (isStars && both.some(id => id && this.floorOf(id)?.dayLuckDrawRemind))
  }

  floorOf(activityID: number): VoLuckyStarData | undefined {
    return this.role.floors.get(activityID)
  }

  /** For red points: the bag holds the price of one position. */
  canDraw(activityID: number): boolean {
    return !!this.floorOf(activityID)?.getCost().some(holds)
  }

  drawOn(floor: VoLuckyStarData): void {
    this.role.drawnOn.set(floor.m_activityID, floor)
  }

  /** What a draw has found, in its order. */
  foundBy({ activityID, positions }: PTCL_S_Activity_LayerPosLuckDrawLuckDraw): VoLuckyStarPrizeItem[] {
    const floor = this.role.drawnOn.get(activityID)
    return positions.keys.flatMap((point, at) => floor?.prizeAt(point, positions.values[at].prizeID) ?? [])
  }
}
