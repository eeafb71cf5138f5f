import { Pupil } from '../play/Pupil'
import type { Tour } from '../play/Tour'

export const fromTheStart = true

export default (async (game, station) => {
  const pupil = new Pupil(game)
  const seen = new Set<string>()
  /** Each screen, and each thing that the coach says on it, once. */
  async function photograph(settleMs: number): Promise<void> {
    const screen = await game.screen()
    const views = screen.match(/View(AutoPanel\d|Pvp\w+|Guide(Level|Hint)|Open\w+|Hero\w+|GameBattleHelper)/g)
    const name = views?.at(-1)
    const key =
      name === 'ViewGuideHint' ? `${pupil.progress} ${views} ${/txt_hint "(.{4})/.exec(screen)?.[1]}` : name
    if (!name || !key || seen.has(key)) return
    seen.add(key)
    await station(name.slice('View'.length), undefined, settleMs)
  }

  await pupil.enrol()
  await station('story', 'page1_3')
  await station('story 2', 'page2_3')
  await station('story 3', 'page3_2')
  pupil.idle = async () => {
    if (/ViewAutoPanel/.test(await game.screen())) await photograph(600)
    else await pupil.hurry()
  }
  await pupil.follow(() => game.wait(400).then(() => photograph(1500)))
  await station('first search', 'ViewSelectMatch')
}) satisfies Tour
