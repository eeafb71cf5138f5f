import type { AbsScene } from '@/common/scene/AbsScene'
import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'

const panelsBelow = new Set<AbsScene>()

/**
 * The chat's entrance lies above the panels as long as any of those that ask for it is open: one room panel closes
 * only when the next one is there already.
 */
export function liftChat({ scene }: { readonly scene: AbsScene }, isWanted: boolean): void {
  if (isWanted === panelsBelow.has(scene)) return
  if (isWanted) panelsBelow.add(scene)
  else panelsBelow.delete(scene)
  HomePageControl.getInstance().setChatViewLayer(Number(panelsBelow.size > 0), [...panelsBelow].at(-1))
}
