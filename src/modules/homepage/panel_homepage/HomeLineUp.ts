import { timer } from '@/engine/Timer'
import type { UI_ItemHeroIcon } from '@/guicode/viewuicode/basic_component'
import type { UI_ViewHomePage } from '@/guicode/viewuicode/game_homepage'
import { HomeTab } from '@/modules/home/homeTabs'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { showHeroCard } from '@/modules/items/showHeroCard'
import { go } from '@/modules/utils/go'
import { setting } from '@/modules/utils/setting'
import { RandomUtils } from '@/utils/RandomUtils'
import { HeroFigure } from './HeroFigure'

/** Of the outermost heroes, from the scene's top. */
const WAIST = 430
const SLOTS = [0, 1, 2, 3, 4] as const
/** So often one of the heroes tries their weapon. */
const PRACTICE_MS = 3200

/** The default line-up on the home page: five cards, and above each its hero, alive. */
export class HomeLineUp {
  private readonly figures: HeroFigure[]

  constructor(private readonly page: UI_ViewHomePage) {
    const { m_item_scene: scene, m_list_hero_cultivate_main: list } = page
    // They look towards the middle.
    this.figures = SLOTS.map(slot => new HeroFigure(scene[`m_figure_${slot}`], slot > 2 ? 'left' : 'right'))
    list.columnGap = setting('homepage_list_hero_columnGap')
    list.m_listItemRender = (_, card: UI_ItemHeroIcon, hero?: VOItemHero) => showHeroCard(card, hero)
    list.onClick(this, () => go.homeTab(HomeTab.heroes))
  }

  start(): void {
    timer.loop(PRACTICE_MS, this, this.practise)
  }

  stop(): void {
    timer.clear(this, this.practise)
    for (const figure of this.figures) figure.show()
  }

  update(): void {
    const held = VOItemControl.getInstance().getDefaultSlots()
    const heroes = SLOTS.map(slot => held.at(slot))
    this.page.m_list_hero_cultivate_main.dataSource = heroes
    for (const slot of SLOTS) this.figures[slot].show(heroes[slot]?.avatarId)
    timer.atFrameEnd(this, this.keepClear)
  }

  /** A full page on a short screen pushes the square up between the entrances. */
  private keepClear(): void {
    const { m_item_scene: scene, m_btn_area: areas } = this.page
    scene.c_team.pageIf('huddled', scene.y + WAIST < areas.y + areas.m_list_1.height)
  }

  private practise(): void {
    this.keepClear()
    if (this.page.visible)
      this.figures[RandomUtils.randomMinMaxInt(0, SLOTS.length - 1)].play('animationIdAttack')
  }
}
