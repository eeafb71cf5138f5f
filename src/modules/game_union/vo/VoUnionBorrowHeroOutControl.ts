/*
 * Keeps the loan that the server reports as running and the ids it lists as lent, and works out
 * from them which prizes are due. A reply passes through `update`, which stores both, sets the
 * cooldown under `LOAN_CD` and then sends `LOAN_CHANGE`. The getters read the stored loan together
 * with that cooldown, so the two have to be set together.
 */
import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import type { Drop } from '@/modules/item_datas/itemKinds'
import {
  type PTCL_T_Sociaty_War_BorrowHero,
  type PTCL_T_Sociaty_War_BorrowOutHeroData,
  SendSociaty,
} from '@/modules/protocol/sociaty'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { dropOfSetting } from '../dropOfSetting'

export const LOAN_CD = 'CD_UNION_BORROWOUTHEROTIME'

/** The hero that the player has lent to the guild. */
export class VoUnionBorrowHeroOutControl extends Dispatcher<'LOAN_CHANGE'> {
  static readonly getInstance = single(() => new VoUnionBorrowHeroOutControl())

  private readonly role = perRole(() => ({
    loan: undefined as PTCL_T_Sociaty_War_BorrowHero | undefined,
    lentIDs: [] as number[],
  }))

  requestRoleGetBorrowOutHero(): void {
    SendSociaty.__cs__p_sociaty_war_rolegetborrowoutherodata({})
  }

  update({ currheros, heros }: PTCL_T_Sociaty_War_BorrowOutHeroData): void {
    const loan = currheros.values.at(0)
    Object.assign(this.role, { loan, lentIDs: heros.values.map(({ heroData }) => heroData.heroID) })
    GameCDControl.getInstance().update(LOAN_CD, loan?.lastTime ?? 0)
    this.event('LOAN_CHANGE')
  }

  get m_currHeros(): PTCL_T_Sociaty_War_BorrowHero | undefined {
    return this.role.loan
  }

  /** In this period. */
  wasLent(heroID: number): boolean {
    return this.role.lentIDs.includes(heroID)
  }

  /** The time prizes earned so far. */
  get m_rewardNum(): number {
    // Only whole spaces count: with a loan time of 100, 35 left and a space of 20, 65 have passed
    // and 3 prizes are earned. With nothing left on the cooldown this gives the full number even
    // without a loan, so `duePrizes` asks `m_isRewardPrize` first.
    const passed =
      setting('sociaty_war_borrow_out_hero_time') - GameCDControl.getInstance().getLeftSecond(LOAN_CD)
    return Math.floor(passed / setting('sociaty_war_borrow_out_hero_time_prize_space'))
  }

  get m_isRewardPrize(): boolean {
    // The cooldown is also set to 0 when nothing is lent, so the loan itself has to be there too.
    return !!this.role.loan && GameCDControl.getInstance().getLeftSecond(LOAN_CD) <= 0
  }

  /** For the time, and for each mate who has borrowed the hero. They can be claimed when the loan is over. */
  get duePrizes(): Drop[] {
    if (!this.m_isRewardPrize) return []
    const byTime = dropOfSetting('sociaty_war_borrow_out_hero_time_prize')
    const byLoan = dropOfSetting('sociaty_war_borrow_out_hero_num_prize')
    return [
      { ...byTime, dropNum: byTime.dropNum * this.m_rewardNum },
      { ...byLoan, dropNum: byLoan.dropNum * this.role.loan!.logs.length },
    ]
  }
}
