import { pictureFiles } from '@/common/assets/pictureFiles'
import { PanelControl } from '@/common/scene/PanelControl'
import { SceneControl } from '@/common/scene/SceneControl'
import type { SubloadItem } from '@/common/subloading/ISubloading'
import { UI_ViewHeroCultivateMain } from '@/guicode/viewuicode/game_hero_cultivate'
import { hint } from '@/modules/hint/hint'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { Tabs } from '@/modules/panels/Tabs'
import { single } from '@/utils/single'
import { defaultTeam, firstCards, HeroListPart } from './HeroListPart'
import type { Team } from './heroHooks'
import { plugged } from './heroPlugs'
import { tabsOf, watchHeroes } from './plugParts'
import { heroScenes } from './scenes'
import { VOHeroCultivateControl } from './vos/VOHeroCultivateControl'

/** Home's second tab: the line-ups and all heroes, and beside them what other features plug in. */
export class HeroCultivateMainControl extends PanelControl<UI_ViewHeroCultivateMain> {
  static readonly getInstance = single(
    () => new HeroCultivateMainControl(UI_ViewHeroCultivateMain, heroScenes.page),
  )

  declare private heroes: HeroListPart
  declare private tabs: Tabs<string>

  /** On the heroes, or else on the tab that was left, such as that of the gems after a draw in the shop. */
  openScene(onHeroes: boolean): void {
    if (onHeroes) this.tabs?.open('heroes')
    this.scene.showScene()
  }

  /** The use mode: the hero waits under the line-up until the player gives it a slot. Nothing may lie over that. */
  playViewRenderAni(hero: VOItemHero): void {
    SceneControl.getInstance().removeSceneWithoutBottom()
    this.heroes.lineUp.hold(hero)
    this.tabs.open('heroes')
  }

  firstFiles(): readonly SubloadItem[] {
    return pictureFiles(firstCards().map(hero => hero.getHeroIcon()))
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    this.heroes = new HeroListPart(view.m_item_list_hero)
    const further = tabsOf(
      plugged(plug => plug.pageTabs).map(([name, tab]) => [
        name,
        { ...tab, mayOpen: (team: Team) => this.mayLeave() && (tab.mayOpen?.(team) ?? true) },
      ]),
      view.m_room,
      defaultTeam,
    )
    const heroes = { title: 'hero_page_tab_heroes', part: this.heroes } as const
    this.tabs = new Tabs<string>(this, { heroes, ...further }, { list: view.m_list_tab, fillsWidth: true })
  }

  override updateOnShow(): void {
    watchHeroes(this)
    this.watch(VOHeroCultivateControl.getInstance(), 'ADD_HERO')
  }

  /** A hero that waits for its slot comes first. */
  private mayLeave(): boolean {
    const { isPlacing } = this.heroes.lineUp
    if (isPlacing) hint('hero_page_place')
    return !isPlacing
  }
}
