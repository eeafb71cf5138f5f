import { Duelist } from '../play/Duelist'
import { Pupil } from '../play/Pupil'
import { tapAny } from '../play/steps'
import type { Tour } from '../play/Tour'

export const fromTheStart = true

const MOST_OPENED = 5
const SHOW_MS = 2500

/** What somebody meets who plays on after the lessons: nothing is arranged, and nothing closed unseen. */
export default (async (game, station) => {
  const pupil = new Pupil(game)
  const duelist = new Duelist(game)
  async function topPanel(): Promise<string | undefined> {
    const views = (await game.screen()).match(/View\w+/g) ?? []
    for (const view of views.reverse()) if (await game.sees(`${view} > btn_close`)) return view
    return undefined
  }
  /** Home, and before it whatever has opened there by itself. */
  async function comeHome(when: string): Promise<void> {
    for (let opened = 1; opened <= MOST_OPENED; opened++) {
      await game.wait(3000)
      const panel = await topPanel()
      if (!panel) break
      await station(`${when}: ${panel}`)
      await game.tap(`${panel} > btn_close`)
    }
    await station(`home ${when}`, 'pvpModerl')
  }

  await pupil.enrol()
  pupil.idle = () => pupil.hurry()
  await pupil.follow()
  await comeHome('after the lessons')
  for (const battle of ['first', 'second', 'third']) {
    duelist.disarmNextRobot()
    await duelist.findBattle()
    if (battle === 'second') await duelist.giveUp()
    else await duelist.play()
    await station(`${battle} end`, 'ViewPvpEnd', SHOW_MS)
    for (let page = 0; page < 4 && !(await game.sees('pvpModerl')); page++) {
      await tapAny(game, 'ViewPvpEnd > btn_ensure', 'ViewPvpEnd > btn_ensure1')
      if (!(await game.sees('pvpModerl')))
        await station(`${battle} end, page ${page + 2}`, undefined, SHOW_MS)
    }
    await comeHome(`after the ${battle} battle`)
  }
  await game.tap('slot_1')
  await station('chest', undefined, SHOW_MS)
}) satisfies Tour
