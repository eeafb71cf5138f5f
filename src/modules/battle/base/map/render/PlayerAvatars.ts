import { UI_ItemRoleAvatar } from '@/guicode/viewuicode/basic_component'
import { ItemBoneBase } from '@/modules/bone/ItemBoneBase'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { CAMPS, Camp } from '../../kinds'
import { BattleScreen } from '../../render/BattleScreen'
import { PveMapControl } from '../PveMapControl'

export const AvatarAction = { rest: 0, hit: 1, cast: 2, fall: 3 } as const

/** The view is made for a figure of a player's size; those of the map are smaller. */
const SHADOW_SCALE = 0.5

const views = new Map<number, UI_ItemRoleAvatar>()

/** What stands for the players at the ends of their paths. */
export class PlayerAvatars {
  /** The animation of a camp's figure for an action. */
  static boneOf(camp: number, action: number): number {
    return 10100 + 10 * camp + action
  }

  static getPlayPlayerUI(camp: number): UI_ItemRoleAvatar | undefined {
    return views.get(camp)
  }

  static show(): void {
    // On a map for two, the other figure would wait for a partner who never comes.
    for (const camp of VOGameMatchControl.getInstance().isAlone ? [Camp.own] : CAMPS) {
      const place = PveMapControl.getInstance().getPlayerAvatar(camp)
      if (!place) continue
      const view = UI_ItemRoleAvatar.createInstance()
      const { m_bonebase: figure } = view
      view.name = `avatar_${camp}`
      view.c_camp_type.pageIf('other side', camp !== Camp.own)
      view.m_shadow.pivot(0.5).scale(SHADOW_SCALE)
      figure.touchable = view.m_shadow.touchable = false
      figure.pivot(0.5).scale(place.scaleValue || 1)
      view.setXY(place.x - figure.x - figure.width / 2, place.y - figure.y - figure.height / 2)
      BattleScreen.getInstance().m_viewPveContainer.addToRoleLayer(view.displayObject).zOrder = place.y
      views.set(camp, view)
      PlayerAvatars.play(camp, AvatarAction.rest)
    }
  }

  /** Any action but rest plays once, and the figure rests again. One that has fallen stays so. */
  static play(camp: number, action: number, done?: () => void): void {
    const rest = (): void => {
      if (action !== AvatarAction.fall) PlayerAvatars.play(camp, AvatarAction.rest)
      done?.()
    }
    const figure = views.get(camp)?.m_bonebase as ItemBoneBase | undefined
    figure?.update(PlayerAvatars.boneOf(camp, action), true, action === AvatarAction.rest ? undefined : rest)
  }

  static clear(): void {
    for (const view of views.values()) {
      ItemBoneBase.recoverOnHide(view)
      view.dispose()
    }
    views.clear()
  }
}
