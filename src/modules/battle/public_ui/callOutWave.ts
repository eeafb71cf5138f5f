import type { UI_ItemWaveBanner } from '@/guicode/viewuicode/game_fight_battle'
import { PveWaveControl } from '../base/PveWaveControl'

/** Calls out the running wave, and shows the elite among its monsters. */
export function callOutWave(banner: UI_ItemWaveBanner, title: string): void {
  banner.title = title
  banner.m_loader_elite.url = PveWaveControl.getInstance().elite?.bossIconSmall ?? ''
  banner.t_show.play()
}
