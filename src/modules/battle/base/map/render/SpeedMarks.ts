import { UI_ItemPathSpeed } from '@/guicode/viewuicode/game_pve'
import type { ITick } from '../../ITick'
import { CAMPS, Camp } from '../../kinds'
import { BattleScreen } from '../../render/BattleScreen'
import type { MonsterPath } from '../MonsterPath'
import { PveMapControl } from '../PveMapControl'
import type { SpeedOverlay } from '../SpeedOverlay'

const MARKS_ON_A_PATH = 9
/** A path is where feet stand: the middle of the way lies so much higher. */
const ABOVE_FEET = 12

/** Shows the map's speed overlay, from when a battle has one: marks along the paths, whatever their shape. */
export class SpeedMarks implements ITick {
  private marks: { readonly camp: number; readonly view: UI_ItemPathSpeed }[] | undefined

  refresh(): void {
    const map = PveMapControl.getInstance()
    const overlay = map.speedSkillUI
    if (!overlay) return
    this.marks ??= CAMPS.flatMap(camp => marksAlong(map.getMonsterPath(camp)).map(view => ({ camp, view })))
    for (let i = 0; i < this.marks.length; i++) follow(overlay, this.marks[i].camp, this.marks[i].view)
  }

  clear(): void {
    for (const { view } of this.marks ?? []) view.dispose()
    this.marks = undefined
  }
}

/**
 * In a versus battle each camp has a bit of the overlay's pages; partners share them. Rivals hurry each other's monsters,
 * partners slow theirs down.
 */
function follow(
  { item, has_type, exists, timeScale }: SpeedOverlay,
  camp: number,
  view: UI_ItemPathSpeed,
): void {
  const isVersus = item === 'PvpBattleMapSpeedDown'
  const bit = isVersus ? camp : 1
  view.c_has_type.pageIf('shown', has_type & bit)
  view.c_exists.pageIf('slowing field', exists & bit)
  view.m_effect.timeScale = !isVersus ? 1 / timeScale.map : camp === Camp.own ? timeScale.me : timeScale.other
}

function marksAlong(path: MonsterPath | undefined): UI_ItemPathSpeed[] {
  if (!path) return []
  return Array.from({ length: MARKS_ON_A_PATH }, (_, i) => {
    const distance = (path.length * (i + 0.5)) / MARKS_ON_A_PATH
    const [at, ahead] = [distance, distance + 1].map(along => path.place({ x: 0, y: 0 }, along))
    const view = UI_ItemPathSpeed.createInstance()
    view.touchable = false
    view.setXY(at.x - view.width / 2, at.y - ABOVE_FEET - view.height / 2)
    view.pivot(0.5).rotation = (Math.atan2(ahead.y - at.y, ahead.x - at.x) * 180) / Math.PI
    BattleScreen.getInstance().m_viewPveContainer.addToBackgroundMap(view.displayObject)
    return view
  })
}
