import { taps } from '../play/social'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  await taps(game, 'ButtonHomeCooperate')
  if (await game.sees('text_close')) await taps(game, 'text_close')
  await taps(game, 'btn_quick')
  await game.wait(12_000)
  await station('button', 'btn_chat', 5000)
  await taps(game, 'btn_chat')
  await game.write('text_input', 'left side')
  await station('window', 'list_chat')
}) satisfies Tour
