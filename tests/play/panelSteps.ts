import type { PageGame } from './startPage'
import type { Station } from './Tour'

/** How most tours see panels: `visit` opens one and keeps its picture, `glance` also closes it. */
export function panelSteps(game: PageGame, station: Station) {
  const visit = async (button: string, name: string, view: string): Promise<void> => {
    await game.tap(button)
    await station(name, view)
  }
  const close = async (view: string): Promise<void> => {
    await game.tap(`${view} > btn_close`)
    await game.seeNo(view)
  }
  const glance = async (button: string, name: string, view: string): Promise<void> => {
    await visit(button, name, view)
    await close(view)
  }
  return { visit, close, glance }
}
