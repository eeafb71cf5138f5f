import { Sprite } from '@/engine/Sprite'
import { UI_ItemRoleAvatar } from '@/guicode/viewuicode/basic_component'
import { ItemBoneBase } from '@/modules/bone/ItemBoneBase'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { CAMPS, Camp } from '../../kinds'
import { BattleScreen } from '../../render/BattleScreen'
import { VOPveControl } from '../../vos/VOPveControl'
import { PveMapControl } from '../PveMapControl'
import { clearDownfalls, showDownfall, showTriumph } from './downfall'

export const AvatarAction = { rest: 0, hit: 1, cast: 2, fall: 3 } as const

/** How a tower looks as its player loses lives: whole, cracked, broken. */
const LOOKS = 3

/** The view is made for a figure of a player's size; those of the map are smaller. */
const SHADOW_SCALE = 0.5

const views = new Map<number, UI_ItemRoleAvatar>()
/** The figures with their shadows, which stand among the units. The gauges of the views don't. */
const stands = new Map<number, Sprite>()
/** What the figures are doing. */
const actions = new Map<number, number>()

/** What stands for the players at the ends of their paths. */
export class PlayerAvatars {
  /** The animation of a camp's figure for an action. `content/tables/skeletons.ts` numbers them alike. */
  static boneOf(camp: number, action: number, damage = 0): number {
    return 10100 + 10 * camp + 50 * damage + action
  }

  static getPlayPlayerUI(camp: number): UI_ItemRoleAvatar | undefined {
    return views.get(camp)
  }

  static show(): void {
    const field = BattleScreen.getInstance().m_viewPveContainer
    // On a map for two, the other figure would wait for a partner who never comes.
    for (const camp of VOGameMatchControl.getInstance().isAlone ? [Camp.own] : CAMPS) {
      const place = PveMapControl.getInstance().getPlayerAvatar(camp)
      if (!place) continue
      const view = UI_ItemRoleAvatar.createInstance()
      const { m_bonebase: figure } = view
      view.name = `avatar_${camp}`
      view.c_camp_type.pageIf('other side', camp !== Camp.own)
      view.m_shadow.pivot(0.5).scale(SHADOW_SCALE)
      view.m_halt.pivot(0.5)
      figure.touchable = view.m_shadow.touchable = false
      figure.pivot(0.5).scale(place.scaleValue || 1)
      view.setXY(place.x - figure.x - figure.width / 2, place.y - figure.y - figure.height / 2)
      const stand = new Sprite().pos(place.x, place.y).pivot(place.x - view.x, place.y - view.y)
      for (const part of [view.m_shadow, figure]) stand.addChild(part.displayObject)
      field.addToRoleLayer(stand).zOrder = place.y
      // Above the numbers: most monsters crowd there when the player's skill is needed most.
      field.addToTopLayer(view.displayObject).zOrder = 1
      views.set(camp, view)
      stands.set(camp, stand)
      PlayerAvatars.play(camp, AvatarAction.rest)
    }
  }

  /** Any action but rest plays once, and the figure rests again. */
  static play(camp: number, action: number): void {
    actions.set(camp, action)
    const figure = views.get(camp)?.m_bonebase as ItemBoneBase | undefined
    const bone = PlayerAvatars.boneOf(camp, action, damageOf(camp))
    const rest = (): void => PlayerAvatars.play(camp, AvatarAction.rest)
    figure?.update(bone, true, action === AvatarAction.rest ? undefined : rest)
  }

  /** After a lost life the figure goes on with what it does, but cracked or broken. */
  static showLives(camp: number): void {
    PlayerAvatars.play(camp, actions.get(camp) ?? AvatarAction.rest)
  }

  /** It steps out of the crowd that fells it, without its gauges. */
  static fall(camp: number): void {
    const stand = stands.get(camp)
    if (!stand) return
    views.get(camp)!.visible = stand.visible = false
    const winner = camp === Camp.own ? undefined : stands.get(Camp.own)
    showDownfall(PlayerAvatars.boneOf(camp, AvatarAction.fall), stand, !!winner)
    if (winner) showTriumph(PlayerAvatars.boneOf(Camp.own, AvatarAction.cast, damageOf(Camp.own)), winner)
  }

  /** Whole, whatever lives the end of the battle has taken. */
  static triumph(): void {
    const stand = stands.get(Camp.own)
    if (stand) showTriumph(PlayerAvatars.boneOf(Camp.own, AvatarAction.cast), stand)
  }

  static clear(): void {
    clearDownfalls()
    for (const view of views.values()) {
      ItemBoneBase.recoverOnHide(view)
      view.dispose()
    }
    for (const stand of stands.values()) stand.destroy(true)
    views.clear()
    stands.clear()
    actions.clear()
  }
}

/** Which of the looks fits the lives that are lost. */
function damageOf(camp: number): number {
  const { hp, hpMax } = VOPveControl.getInstance().getPlayerInfoByCamp(camp)
  return Math.min(Math.max(Math.floor((LOOKS * (hpMax - hp)) / hpMax), 0), LOOKS - 1)
}
