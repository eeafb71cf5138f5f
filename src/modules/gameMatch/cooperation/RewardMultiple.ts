import { serverDay } from '@/common/time/serverClock'
import { Dispatcher } from '@/engine/Dispatcher'
import type { WordKey } from '@/globals/words'
import { perRole } from '@/modules/gamestate/perRole'
import { hint } from '@/modules/hint/hint'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { leadToPrize } from '@/modules/item_datas/unclaimed'
import { MeControl } from '@/modules/me_data/MeControl'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { hasLuxuryCard, rewardsLeft, today } from './coopDay'

const costOf = (multiple: number): number =>
  Math.max(0, multiple - 1) * setting('match_cooperation_multi_diamond_cost')

const canAfford = (multiple: number): boolean => costOf(multiple) <= MeControl.getInstance().voRole.diamond

/** How many of the day's rewards the next co-op battle is to pay. Only the luxury card allows more than one. */
export class RewardMultiple extends Dispatcher<'MULTIPLE_CHANGE'> {
  static readonly getInstance = single(() => new RewardMultiple())

  /** More than one costs diamonds, so it is wanted for one day only. */
  private readonly role = perRole(() => ({ wanted: 1, day: 0 }))

  /** 0: none is left today. */
  get value(): number {
    const { wanted, day } = this.role
    return Math.min(hasLuxuryCard() && day === serverDay() ? wanted : 1, rewardsLeft())
  }

  /** With the week card's second reward, which is one more whatever the multiple is. */
  get rewards(): number {
    return this.value && this.value + Number(today().cooperationExtra)
  }

  /** In diamonds, which the server takes with the reward. */
  get cost(): number {
    return costOf(this.value)
  }

  luxuryMonthCardDiamondEnough(): boolean {
    return canAfford(this.value)
  }

  raise(): void {
    const next = this.value + 1
    if (!this.value) hint('cooperation_today_reward_times_minimum_tips')
    // First, so that nobody buys diamonds for a reward that can't be had today.
    else if (next > rewardsLeft()) hint('cooperation_today_reward_times_max_tips')
    else if (!canAfford(next)) this.tellLack(next, 'common_prompt_diamond_insufficient')
    else this.want(next)
  }

  /** Nobody is to buy diamonds that only need to be claimed. */
  tellLack(multiple: number, otherwise: WordKey): void {
    if (!leadToPrize(ItemId.diamond, costOf(multiple))) hint(otherwise)
  }

  lower(): void {
    this.want(Math.max(1, this.value - 1))
  }

  private want(multiple: number): void {
    Object.assign(this.role, { wanted: multiple, day: serverDay() })
    this.event('MULTIPLE_CHANGE')
  }
}
