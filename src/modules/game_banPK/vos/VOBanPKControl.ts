import { secondsUntil } from '@/common/time/serverClock'
import { Dispatcher } from '@/engine/Dispatcher'
import { storage } from '@/engine/Storage'
import { FightType } from '@/modules/battle/base/fightTypes'
import { Camp } from '@/modules/battle/base/kinds'
import { TEAM_SIZE } from '@/modules/battle/base/rules'
import { perRole } from '@/modules/gamestate/perRole'
import { MeControl } from '@/modules/me_data/MeControl'
import { PTCL_S_BanPick_Client_SyncData, PTCL_T_BanPick_RoleData } from '@/modules/protocol/banpk'
import { PTCL_S_Match_BanPick, PTCL_T_MatchRole } from '@/modules/protocol/match'
import { ActivityTableData } from '@/staticdata/activities'
import { KingsLeagueTableData } from '@/staticdata/leagues'
import { BanPickTableData } from '@/staticdata/matches'
import type { HashMap } from '@/utils/HashMap'
import type { Int64 } from '@/utils/Int64'
import { single } from '@/utils/single'
import { RoomState } from '../roomStates'

/** The device keeps the own pick until it is locked. */
const MARKED = 'BAN_PICK_MARKED'

const placeOf = ({ keys }: HashMap<Int64, unknown>, camp: number): number =>
  keys.findIndex(id => MeControl.getInstance().isMe(id) === (camp === Camp.own))

const nothingChosen = () => ({
  room: new PTCL_S_BanPick_Client_SyncData(),
  /** The own pick until the server has it. */
  chosen: [] as number[],
  isPickSent: false,
  /** The state in which the player closed the screen. */
  leftIn: 0,
})

/** The ban-pick room as the server has told it, and the pick that the player is putting together. */
export class VOBanPKControl extends Dispatcher<'BAN_PICK_CHANGE'> {
  static readonly getInstance = single(() => new VOBanPKControl())

  /** The versus show runs, and the battle waits for its end. */
  isShowing = false

  private readonly role = perRole(() => ({
    meeting: new PTCL_S_Match_BanPick(),
    rule: undefined as BanPickTableData | undefined,
    forbidden: [] as readonly number[],
    ...nothingChosen(),
  }))

  /** The first parameter names the league. Another battle that is asked for meanwhile changes no rule. */
  updateBanPickTableData(fightType: number, [id]: readonly number[]): void {
    if (this.isRoomOpen) return
    const ofGold = fightType === FightType.goldLeague ? ActivityTableData.getData(id) : undefined
    const league = fightType === FightType.kingsLeague ? KingsLeagueTableData.getData(id) : ofGold
    this.role.rule = league && BanPickTableData.getData(league.banpick)
    this.role.forbidden = ofGold?.paramVec1 ?? []
  }

  /** A new room, or the one that a login has found. */
  updateMatchData(meeting: PTCL_S_Match_BanPick): void {
    Object.assign(this.role, nothingChosen(), { meeting })
    this.updateBanPickTableData(meeting.fightType, meeting.params)
  }

  updateServiceData(room: PTCL_S_BanPick_Client_SyncData): void {
    this.role.room = room
    if (room.roomState === RoomState.pick && !this.role.chosen.length) this.role.chosen = this.marked
    this.event('BAN_PICK_CHANGE')
  }

  get m_banPickTableData(): BanPickTableData | undefined {
    return this.role.rule
  }

  get m_roomState(): number {
    return this.role.room.roomState
  }

  get m_stateEndTime(): number {
    return this.role.room.stateEndTime
  }

  /** Heroes are still banned or picked, whether or not the player looks on. */
  get isRoomOpen(): boolean {
    const { m_roomState: state, m_stateEndTime: end } = this
    return state >= RoomState.firstBan && state <= RoomState.pick && secondsUntil(end) > 0
  }

  /** Until the next state the screen doesn't open by itself. */
  leave(): void {
    this.role.leftIn = this.m_roomState
  }

  get hasLeft(): boolean {
    return this.role.leftIn === this.m_roomState
  }

  get fightType(): number {
    return this.role.meeting.fightType
  }

  get isOwnTurnToBan(): boolean {
    return this.m_roomState === RoomState.firstBan + placeOf(this.role.room.roleData, Camp.own)
  }

  /** With all the heroes that the player owns. */
  getRoleInfo(camp: number): PTCL_T_MatchRole {
    const { matchRoles } = this.role.meeting
    return matchRoles.values[placeOf(matchRoles, camp)] ?? new PTCL_T_MatchRole()
  }

  getDisableHeroListByCamp(camp: number): readonly number[] {
    return this.dataOf(camp).banHeroID
  }

  /** By the league, or by one of the players for both. */
  isBanned(heroId: number): boolean {
    const { forbidden, room } = this.role
    return (
      forbidden.includes(heroId) || room.roleData.values.some(({ banHeroID }) => banHeroID.includes(heroId))
    )
  }

  getSelectHeroListByCamp(camp: number): readonly number[] {
    const { pickHeroID } = this.dataOf(camp)
    return camp === Camp.own && !pickHeroID.length ? this.role.chosen : pickHeroID
  }

  isLocked(camp: number): boolean {
    return this.dataOf(camp).pickHeroID.length === TEAM_SIZE || (camp === Camp.own && this.role.isPickSent)
  }

  /** Puts a hero into the own pick, or takes it out. */
  toggle(heroId: number): void {
    const { chosen } = this.role
    if (this.isLocked(Camp.own) || this.isBanned(heroId)) return
    if (chosen.includes(heroId)) chosen.splice(chosen.indexOf(heroId), 1)
    else if (chosen.length < TEAM_SIZE) chosen.push(heroId)
    storage.setItem(MARKED, [...this.pickId, ...chosen].join())
    this.event('BAN_PICK_CHANGE')
  }

  /** The pick that a reload has interrupted. */
  private get marked(): number[] {
    const [owner, until, ...heroIds] = (storage.getItem(MARKED) ?? '').split(',')
    return `${owner},${until}` === this.pickId.join() ? heroIds.map(Number) : []
  }

  private get pickId(): [owner: string, until: number] {
    return [MeControl.getInstance().voRole.strId, this.m_stateEndTime]
  }

  /** Off again after a refusal. */
  set isPickSent(isSent: boolean) {
    this.role.isPickSent = isSent
    this.event('BAN_PICK_CHANGE')
  }

  private dataOf(camp: number): PTCL_T_BanPick_RoleData {
    const { roleData } = this.role.room
    return roleData.values[placeOf(roleData, camp)] ?? new PTCL_T_BanPick_RoleData()
  }
}
