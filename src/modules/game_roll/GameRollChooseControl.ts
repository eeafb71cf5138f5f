import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewGameRollChoose } from '@/guicode/viewuicode/miniGame_main'
import { hint } from '@/modules/hint/hint'
import { showBone } from '@/modules/miniGame/figures'
import { GameType } from '@/modules/miniGame/GameType'
import { miniGameScenes } from '@/modules/miniGame/scenes'
import { type Level, VoMiniGameControl } from '@/modules/miniGame/vos/VoMiniGameControl'
import { all } from '@/modules/utils/shapes'
import { CSVGameRollHeroTableData } from '@/staticdata/minigames'
import { single } from '@/utils/single'
import { GameRollControl } from './GameRollControl'
import { RollHero } from './RollHero'

type Hero = CSVGameRollHeroTableData

/** The first hero is there from the start; every two levels bring another. */
const neededLevel = ({ order }: Hero): number => 2 * (order - 1)
const isLocked = (hero: Hero): boolean =>
  VoMiniGameControl.getInstance().getPassLevel(GameType.roll) < neededLevel(hero)
const figureOf = (hero: Hero): number => new RollHero(hero).csvHeroLevel?.boneId.boneID ?? 0

/** The choice of the hero who holds the road. */
export class GameRollChooseControl extends PanelControl<UI_ViewGameRollChoose> {
  static readonly getInstance = single(
    () => new GameRollChooseControl(UI_ViewGameRollChoose, miniGameScenes.rollChoice),
  )

  private readonly heroes = all(CSVGameRollHeroTableData).toSorted((a, b) => a.order - b.order)
  private chosen = this.heroes[0]
  private level!: Level

  startGame(level: Level): void {
    this.level = level
    if (isLocked(this.chosen)) this.chosen = this.heroes[0]
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_fight.onClick(this, () => this.fight())
    // The build leaves out what follows.
    if (!import.meta.env.DEV) return
    this.view.m_btn_test.visible = true
    this.view.m_btn_test.onClick(this, () => this.fight(true))
  }

  protected override draw(): void {
    const { view, chosen } = this
    view.m_txt_level.text = word('miniGame_level_lv', this.level.gameLeve)
    view.m_txt_name.text = word(`hero_name_${chosen.id}` as string)
    view.m_txt_info.text = isLocked(chosen)
      ? word('roll_hero_locked', neededLevel(chosen))
      : word(`roll_info_${chosen.id}`)
    view.m_btn_fight.grayed = isLocked(chosen)
    showBone(view.m_item_bone, figureOf(chosen))
    view.m_list_hero.fill(this.heroes, (slot, hero) => {
      showBone(slot.m_item_bone, figureOf(hero))
      slot.c_lock.pageIf('locked', isLocked(hero))
      slot.c_select.pageIf('chosen', hero === chosen)
      slot.setClick(this, () => {
        this.chosen = hero
        this.redraw()
      })
    })
  }

  private fight(isTest = false): void {
    if (isLocked(this.chosen)) return void hint('roll_hero_locked', neededLevel(this.chosen))
    this.hideScene()
    Object.assign(GameRollControl.getInstance(), { csvHero: this.chosen, isTest })
    GameRollControl.getInstance().startGame(this.level)
  }
}
