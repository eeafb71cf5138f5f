import { PanelControl } from '@/common/scene/PanelControl'
import type { Dispatcher } from '@/engine/Dispatcher'
import { UI_ViewAddHeroCard } from '@/guicode/viewuicode/activity_totalday_gift'
import { showCard } from '@/modules/herocultivatemain/heroCard'
import { getAllHeroVec } from '@/modules/herocultivatemain/vos/heroLists'
import { hint } from '@/modules/hint/hint'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { single } from '@/utils/single'
import { totalDayScenes } from '../scenes'

export interface HeroChoice {
  heroes(): readonly VOItemHero[]
  choose(heroId: number): void
  /** The store that hears the server's answer, and its event: the choice is over then. */
  readonly until: readonly [store: Dispatcher, type: string]
}

/** The heroes in use: those that the player lacks and can have, then their own, then the locked ones. */
export function heroesOfQuality(...qualities: number[]): VOItemHero[] {
  const heroes = getAllHeroVec().filter(({ baseData }) => qualities.includes(baseData.quality))
  for (const hero of heroes) hero.updateHeroCardSortWeight(hero)
  return heroes.sort((a, b) => a.m_sortWeight - b.m_sortWeight)
}

/** The choice of a hero, for all events that are played for one. */
export class TotalDayChooseHeroControl extends PanelControl<UI_ViewAddHeroCard> {
  static readonly getInstance = single(
    () => new TotalDayChooseHeroControl(UI_ViewAddHeroCard, totalDayScenes.chooser),
  )

  declare private choice: HeroChoice

  showScene(choice: HeroChoice): void {
    this.choice = choice
    this.scene.showScene()
  }

  override updateOnShow(): void {
    this.hear(...this.choice.until, this.hideScene)
  }

  protected override draw(): void {
    this.view.m_item_hero.fill(this.choice.heroes(), (card, hero) => {
      card.name = `hero_${hero.id}`
      showCard(card, hero)
      card.setClick(card, () =>
        card.c_is_have.page === 'locked' ? hint('refusal_locked') : this.choice.choose(hero.id),
      )
    })
  }
}
