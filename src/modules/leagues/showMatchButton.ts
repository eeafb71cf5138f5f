import type { UI_ButtonGoldLeagueMatch } from '@/guicode/viewuicode/game_goldLeague'

/** While no match can begin, the button says why in place of the matches. It still takes taps. */
export function showMatchButton(button: UI_ButtonGoldLeagueMatch, times: string, refusal: string): void {
  button.grayed = !!refusal
  button.c_match.pageIf('refused', refusal)
  button.m_txt_times.text = `(${times})`
  button.m_txt_refusal.text = refusal
}
