import type { UI_ItemHomeFigure } from '@/guicode/viewuicode/game_homepage'
import type { ItemBoneBase } from '@/modules/bone/ItemBoneBase'
import { CSVHeroAvataTableData } from '@/staticdata/looks'
import { RandomUtils } from '@/utils/RandomUtils'

type Move = 'animationIdBuilding' | 'animationIdAttack' | 'animationIdSkill'

/** A hero of the line-up on the square: jumps in, breathes, and shows their skill when tapped. */
export class HeroFigure {
  private avatar: CSVHeroAvataTableData | undefined
  private readonly bone: ItemBoneBase

  constructor(
    private readonly view: UI_ItemHomeFigure,
    private readonly facing: 'left' | 'right',
  ) {
    this.bone = view.m_bone as ItemBoneBase
    view.onClick(this, () => this.play('animationIdSkill'))
  }

  /** Without an avatar the place is empty. */
  show(avatarId = 0): void {
    const avatar = CSVHeroAvataTableData.getData(avatarId)
    this.view.visible = !!avatar
    if (avatar === this.avatar) return
    this.avatar = avatar
    this.bone.recover()
    // Each at their own pace, or all five would breathe as one.
    this.bone.m_speed = RandomUtils.randomMinMaxInt(85, 115) / 100
    this.play('animationIdBuilding')
  }

  play(move: Move): void {
    const { avatar, bone, facing } = this
    if (avatar) bone.update(avatar[move][facing], true, () => bone.update(avatar.animationIdIdle[facing]))
  }
}
