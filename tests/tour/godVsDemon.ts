import { Mode, ModePlayer } from '../play/ModePlayer'
import { tap } from '../play/steps'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const player = new ModePlayer(game)
  await player.joinGuild()
  await player.enter(Mode.gods)
  await tap(game, 'button_devail')
  await player.startWithRunesAsTheyAre()
  await player.play(10_000)
  await station('battle', 'random_dice_me')
  player.decide(true)
  await station('result', 'ViewPvpEndGodAndDevil > btn_ensure', 3500)
  await player.goBack('ViewPvpEndGodAndDevil', 'ViewGodAndDevilMain')
  await station('main', 'btn_play')
  for (const [button, view] of [
    ['task', 'ViewGodAndDevilTask'],
    ['shop', 'ViewGodAndDevilShop'],
    ['activity', 'ViewGodAndDevilActivity'],
  ]) {
    await tap(game, `ViewGodAndDevilMain > btn_${button}`)
    await station(button, view)
    await player.confirm(view, 'btn_close')
  }
  await tap(game, 'btn_rank')
  for (const tab of ['world', 'guilds', 'members']) {
    await tap(game, `tab_${tab}`)
    await station(tab, 'item_player')
  }
  await tap(game, 'tab_guilds', 'item_player > loader_prize')
  await station('prizes', 'ViewRankPrizes')
}) satisfies Tour
