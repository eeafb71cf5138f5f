/*
 * Reads the first letter and then collects the gifts with one button, which needs the letter's
 * view closed first.
 */
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  await game.tap('btn_setting')
  await station('menu', 'btn_mail')
  await game.tap('btn_mail')
  await station('list', 'list_email')
  await game.tap('list_email > txt_title#0')
  await station('letter', 'ViewEmailInfo')
  await game.tap('btn_close')
  await game.seeNo('ViewEmailInfo')
  await game.tap('btn_one_key_get')
  await station('gifts', 'ViewOpenCompensateRewardInfo')
}) satisfies Tour
