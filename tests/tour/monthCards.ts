/*
 * Shows the week card, then buys the luxury card through the payment step and ends on the card as
 * held. The card views opened from home are closed before the activities entrance is tapped.
 */
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  await game.tap('ButtonHomeCooperate')
  await game.see('check_double')
  // Gives the view time to settle after the box is first seen, before the tap.
  await game.wait(600)
  await game.tap('check_double')
  await station('week card', 'ViewWeedsCard')
  await game.tap('ViewWeedsCard > btn_close')
  await game.seeNo('ViewWeedsCard')
  await game.tap('ViewSelectCooperation > btn_close')
  await game.seeNo('ViewSelectCooperation')
  await game.tap('entrance_activities')
  await game.tap('event_10155')
  await station('cards', 'ViewNewVipMonthCard')
  await game.tap('gift_luxuryCard > btn_buy')
  await station('payment')
  await game.tap('btn_ensure')
  await station('bought', 'ViewOpenCompensateRewardInfo', 2000)
  await game.tap('btn_confirm')
  await station('held')
}) satisfies Tour
