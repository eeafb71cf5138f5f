/*
 * Shows the button beside a position and decides what a click on it does. The look follows from
 * the stake, the status and whether winnings were collected; a click collects, explains that
 * guessing is over, fetches the day's tickets or opens the dialog.
 */
import type { UI_ButtonMatchGuessSupport } from '@/guicode/viewuicode/activity_match_guess'
import { iconOf } from '@/modules/activitys/kit/showCost'
import { hint } from '@/modules/hint/hint'
import { SendActivity } from '@/modules/protocol/activity'
import { ownedOf } from '@/modules/utils/owned'
import { MatchGuessSupportControl } from './MatchGuessSupportControl'
import { medals, tickets } from './vos/guessItems'
import { VoActivityMatchGuessControl } from './vos/VoActivityMatchGuessControl'
import type { VoMatchGuessPlayer } from './vos/VoMatchGuessPlayer'

export function showSupport(button: UI_ButtonMatchGuessSupport, position: VoMatchGuessPlayer): void {
  const { guessingNum: stake, status, isCollected, isGuessing } = position
  // Without a stake there is a button only while the position is undecided and open to guesses; a
  // stake keeps it visible.
  button.visible = stake > 0 || (!status && isGuessing)
  if (!stake) button.c_type.page = 'support'
  else if (!status) button.c_type.page = 'own stake'
  else button.c_type.page = isCollected ? 'collected' : 'winnings to collect'
  button.m_loader_icon.url = iconOf(status ? medals() : tickets())
  // Icon and number change together: tickets staked before the decision, medals won after it.
  button.m_txt_count.text = status ? VoActivityMatchGuessControl.getInstance().winningsOf(position) : stake
  button.setClick(button, () => support(position))
}

function support(position: VoMatchGuessPlayer): void {
  const store = VoActivityMatchGuessControl.getInstance()
  const activityID = store.serverdata!.m_activityID
  if (position.hasWinnings)
    SendActivity.__cs__p_actiivty_matchguessing_receivereward({ activityID, posID: position.posID })
  // A decided position ends here, collected or not, for what follows is about staking.
  if (position.status) return
  if (!position.isGuessing) hint('match_guessing_text_end_guess')
  // Whoever has no tickets gets those that wait for them first.
  else if (!ownedOf(tickets()) && store.everyDayRedPoint) store.takePresent()
  else MatchGuessSupportControl.getInstance().openScene(position)
}
