import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  await game.taps('ButtonHomeCooperate')
  if (await game.sees('text_close')) await game.taps('text_close')
  await game.taps('btn_quick')
  await game.wait(12_000)
  await station('button', 'btn_chat', 5000)
  await game.taps('btn_chat')
  await game.write('text_input', 'left side')
  await station('window', 'list_chat')
}) satisfies Tour
