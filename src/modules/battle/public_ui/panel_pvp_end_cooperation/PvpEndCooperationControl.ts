import { SoundControl } from '@/common/sound/SoundControl'
import { word } from '@/globals/word'
import { UI_ViewPvpEndCoopration } from '@/guicode/viewuicode/game_pve'
import { BoneId } from '@/modules/bone/BoneId'
import { VOMatchLimitControl } from '@/modules/gameMatch/vos/VOMatchLimitControl'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { MeControl } from '@/modules/me_data/MeControl'
import { single } from '@/utils/single'
import { FIGHT_RULES, FightType } from '../../base/fightTypes'
import { GameFightCooperationControl } from '../../battle_pve/figth_ui/GameFightCooperationControl'
import { EndSound } from '../end_parts/endScreen'
import { checkGoldPig } from '../end_parts/goldPig'
import { paidPrize } from '../end_parts/prizeMedals'
import { fillRewards } from '../end_parts/rewardTile'
import { endScenes } from '../end_parts/scenes'
import { coopEndHooks } from './coopEndHooks'
import { PartnersEndPage } from './PartnersEndPage'

/** Each pays for its first battles of a day, and for those that reach a wave. */
const WITH_DAILY_PRIZES: readonly number[] = [FightType.cooperation, FightType.cooperationActivity]

/** The end of every battle that partners fight side by side. */
export class PvpEndCooperationControl extends PartnersEndPage<UI_ViewPvpEndCoopration> {
  static readonly getInstance = single(
    () => new PvpEndCooperationControl(UI_ViewPvpEndCoopration, endScenes.cooperation),
  )

  override updateOnShow(): void {
    super.updateOnShow()
    const { view, balance } = this
    const ending = coopEndHooks.endings[balance.type]
    const best = MeControl.getInstance().getFightData(balance.type)?.maxRound
    this.emblems.play(view.m_itemResult, ending?.emblem?.(balance) ?? BoneId.partnersWon)
    view.m_txt_round.text = ending?.headline?.(balance) ?? word('pve_battle_wave', balance.round)
    view.c_record.pageIf('best so far', !ending?.headline && best && balance.round >= best)
    this.updateUnionView()
    this.showRewards()
    SoundControl.getInstance().playSoundById(EndSound.won)
    checkGoldPig(view.c_show_pig)
    ending?.opened?.(balance)
  }

  protected brag() {
    return { shareID: 7, type: 3, pvp_end_coop_round: this.balance.round }
  }

  private updateUnionView(): void {
    const { view, balance } = this
    const isAlone = !view.m_panel_camp_other.visible
    const isBoss = FIGHT_RULES[balance.type]?.isUnionBoss
    view.c_isUnionBoss.page = !isBoss
      ? 'ordinary'
      : isAlone
        ? 'guild boss alone'
        : 'guild boss with a partner'
    view.m_text_damage.text = this.m_totalHram
  }

  protected prize(): VOItemBase[] {
    const { type, coopration, sociatyWar, bossRewardOrder } = this.balance
    const entry = coopration.values[0] ?? sociatyWar.values[0] ?? bossRewardOrder.values[0]
    return VODropItemControl.getInstance().getVOItemArrayByRewardItem(paidPrize(type, entry?.prize ?? []))
  }

  private showRewards(): void {
    const { view, balance } = this
    const prize = this.prize()
    // What an event adds to each battle comes all the same.
    const { isRewarded } = GameFightCooperationControl.getInstance()
    const isExplained = !(prize.length && isRewarded) && WITH_DAILY_PRIZES.includes(balance.type)
    const isTooLow = isRewarded && !balance.round
    view.c_rewards.page = !isExplained ? 'rewards' : isTooLow ? 'round too low' : 'none left today'
    const { whatStillComes, whatStillComesInEvent } = VOMatchLimitControl.getInstance()
    view.m_txt_limit.text =
      balance.type === FightType.cooperationActivity ? whatStillComesInEvent : whatStillComes
    fillRewards(view.m_list_reward, this.record.updateRewardTotalList(prize))
  }
}
