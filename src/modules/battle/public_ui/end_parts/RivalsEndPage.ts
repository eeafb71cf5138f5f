import { SoundControl } from '@/common/sound/SoundControl'
import type { UI_ViewPvpEndDuel } from '@/guicode/viewuicode/game_pve'
import { MeControl } from '@/modules/me_data/MeControl'
import { Camp } from '../../base/kinds'
import { type Brag, streakBrag } from './boast'
import { EndPage, type EndView } from './EndPage'
import { EndSound, endRecording, openHurtSummary } from './endScreen'

const LEAST_STREAK = 5

/** An end screen with a banner of the verdict over two rivals. */
export abstract class RivalsEndPage<
  View extends EndView & Pick<UI_ViewPvpEndDuel, 'm_item_banner' | 'm_text_other_show_id'>,
> extends EndPage<View> {
  protected abstract showSide(camp: number, won: boolean): void

  override updateOnShow(): void {
    super.updateOnShow()
    const { m_item_banner: banner, m_text_other_show_id: otherId } = this.view
    const { bWin: won } = this.balance
    banner.c_result.pageIf('won', won)
    banner.t_show.play()
    this.emblems.show(banner.m_itemResult, won)
    this.showSide(Camp.own, won)
    this.showSide(Camp.other, !won)
    otherId.text = this.record.getOtherShowId(this.roleOf(Camp.other).showID)
    for (const sound of [EndSound.opens, won ? EndSound.won : EndSound.lost])
      SoundControl.getInstance().playSoundById(sound)
    endRecording()
  }

  /** A long streak of this kind of battle. */
  protected brag(): Brag | undefined {
    const { type, bWin } = this.balance
    const streak = MeControl.getInstance().getFightData(type)?.seriesWinNum ?? 0
    return bWin && streak >= LEAST_STREAK ? streakBrag(streak) : undefined
  }

  protected openHurtSummary(): void {
    openHurtSummary(this.balance.bWin)
  }
}
