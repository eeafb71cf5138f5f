/*
 * Holds the day's bargain offer and derives from its log who has cut the price, who still can and
 * whether the player should be called to act. Setting `m_bargainData` is the only way in and
 * raises "BARGAIN_CHANGE"; the rest is computed from the held offer on each call. Most answers
 * rest on `cuts`, which is narrower than the raw log: a line in the log may belong to a buyer who
 * made no cut.
 */
import { Dispatcher } from '@/engine/Dispatcher'
import { MeControl } from '@/modules/me_data/MeControl'
import type {
  PTCL_T_Sociaty_Bargainirg_Data,
  PTCL_T_Sociaty_Bargainirg_Log,
} from '@/modules/protocol/sociaty'
import { setting } from '@/modules/utils/setting'
import { SociatyBargainirgTableData, SociatyLevelTableData } from '@/staticdata/guild'
import type { Int64 } from '@/utils/Int64'
import { single } from '@/utils/single'
import { sumOf } from '@/utils/sumOf'
import { TimeUtils } from '@/utils/TimeUtils'
import { perGuild } from './perGuild'
import type { VOSociatyPlayer } from './VOSociatyData'
import { VOUnionControl } from './VOUnionControl'

const Haggle = { mayCut: 0, mayBuy: 1, bought: 2 } as const

export const bargainHours = () =>
  [setting('union_bargain_begin_hour'), setting('union_bargain_end_hour')] as const

/**
 * `getStatusIsClosed` takes the begin hour first, then the end hour, in the order of
 * `bargainHours`.
 */
export const judgeIsOpen = (): boolean => !TimeUtils.getStatusIsClosed(...bargainHours())

/** The day's offer, whose price the members bring down together. */
export class VOUnionBargainControl extends Dispatcher<'BARGAIN_CHANGE'> {
  static readonly getInstance = single(() => new VOUnionBargainControl())

  private readonly held = perGuild(() => ({ offer: undefined as PTCL_T_Sociaty_Bargainirg_Data | undefined }))

  get m_bargainData(): PTCL_T_Sociaty_Bargainirg_Data | undefined {
    return this.held.offer
  }
  set m_bargainData(offer: PTCL_T_Sociaty_Bargainirg_Data | undefined) {
    this.held.offer = offer
    this.event('BARGAIN_CHANGE')
  }

  get row(): SociatyBargainirgTableData | undefined {
    return SociatyBargainirgTableData.getData(this.held.offer?.currID ?? 0)
  }

  get cutLimit(): number {
    // Without a row for the guild's level no cut is allowed.
    return (
      SociatyLevelTableData.getData(VOUnionControl.getInstance().sociatySynData.sociatyLevel)
        ?.bargainirgNum ?? 0
    )
  }

  /** A small guild has fewer members than its level allows cuts. */
  get possibleCuts(): number {
    // With a limit of 30, 4 cuts made and 8 members yet to cut, 12 are possible. With 40 members
    // yet to cut it stays at 30.
    return Math.min(this.cutLimit, this.cuts.length + this.getCurNoneBargain().length)
  }

  /** Without the line of a player who has bought, but came too late for a cut. */
  get cuts(): readonly PTCL_T_Sociaty_Bargainirg_Log[] {
    return this.held.offer?.log.filter(({ bargainirgValue }) => bargainirgValue) ?? []
  }

  /** The player's own line, unless another role is named. */
  getHagglePlayer(
    roleID: Int64 = MeControl.getInstance().voRole.roleId,
  ): PTCL_T_Sociaty_Bargainirg_Log | undefined {
    // Searches the raw log, so it also finds the line of a buyer without a cut.
    return this.held.offer?.log.find(cut => cut.roleID.equal(roleID))
  }

  /**
   * Without an offer the answer is `mayCut`. A player without a line may cut while places are
   * left; once all 30 of 30 are gone, the same player may only buy. A line of one's own rules out
   * another cut, and its `isBuy` tells whether buying is done too.
   */
  getCanHaggleState(): number {
    const { offer } = this.held
    const own = this.getHagglePlayer()
    if (!offer || (!own && this.cuts.length < this.cutLimit)) return Haggle.mayCut
    return own?.isBuy ? Haggle.bought : Haggle.mayBuy
  }

  getTotalBargain(): number {
    return sumOf(this.cuts, cut => cut.bargainirgValue)
  }

  getCurNoneBargain(): VOSociatyPlayer[] {
    const members = VOUnionControl.getInstance().ServiceVOSociatyData?.members ?? []
    // Role ids are `Int64` objects, so they are compared with `equal`.
    const hasCut = ({ roleID }: VOSociatyPlayer) => this.cuts.some(cut => cut.roleID.equal(roleID))
    return this.held.offer ? members.filter(member => !hasCut(member)) : []
  }

  curIsBargainMinnimnum(): boolean {
    return !!this.row && this.held.offer!.currPrice < this.row.minCost[0].dropNum
  }

  /** How many of the row's price bounds the price has come down to. */
  getHaggleRatio(): number {
    // With bounds of 80, 50 and 20, a price of 45 gives 2. A price equal to a bound counts as
    // having reached it.
    return this.row?.proportion.filter(bound => this.held.offer!.currPrice <= bound).length ?? 0
  }

  bargainRedPoint(): boolean {
    const state = this.getCanHaggleState()
    return (
      VOUnionControl.getInstance().isMember &&
      judgeIsOpen() &&
      (state === Haggle.mayCut || (state === Haggle.mayBuy && this.curIsBargainMinnimnum()))
    )
  }
}
