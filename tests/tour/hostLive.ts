/*
 * Tours the live activity in the weChat host: its task list, five tabs, the help, and the live
 * button with its invitation.
 */
import { arriveInHost } from '../play/inHost'
import { tap } from '../play/steps'
import type { Tour } from '../play/Tour'

export const fromTheStart = true
export const host = 'weChat'

export default (async (game, station) => {
  await arriveInHost(game)
  await game.closeGreetings()
  await tap(game, 'entrance_liveTV')
  await station('tasks', 'list_task')
  for (const tab of ['Higher_Task', 'Club', 'Shop', 'Limit_Activity', 'Come_Back']) {
    // One name serves twice: Shop taps tab_Shop and calls its station Shop.
    await tap(game, `tab_${tab}`)
    await station(tab)
  }
  await tap(game, 'btn_help')
  await station('help', 'ViewAlert')
  await tap(game, 'btn_ensure', 'btn_display', 'ViewLiveTvActivity > btn_close', 'pvpModerl')
  await station('streaming', 'btn_live')
  await tap(game, 'btn_live')
  await station('invitation', 'invite_event')
}) satisfies Tour
