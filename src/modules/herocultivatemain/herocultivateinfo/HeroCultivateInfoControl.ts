import { PanelControl } from '@/common/scene/PanelControl'
import { stage } from '@/engine/Stage'
import { word } from '@/globals/word'
import { UI_ViewHeroCultivateNewInfo } from '@/guicode/viewuicode/game_hero_cultivate'
import { HeroQuality, ItemId } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { showGender } from '@/modules/panels/players'
import { Tabs } from '@/modules/panels/Tabs'
import { HeroSkinGroupTableDataUtils } from '@/modules/utils/HeroSkinGroupTableDataUtils'
import { OWN_LOOK } from '@/staticdata/heroes'
import { ItemTableData } from '@/staticdata/items'
import { ItemUtils } from '@/utils/ItemUtils'
import { single } from '@/utils/single'
import { AttrChangeTipsControl } from '../AttrChangeTipsControl'
import { amountOf } from '../growth'
import { plugged } from '../heroPlugs'
import { HeroEntry } from '../heroWays'
import { tabsOf, watchHeroes } from '../plugParts'
import { heroScenes } from '../scenes'
import { showFigure } from '../showFigure'
import { attributesOf } from '../vos/heroAttributes'
import { heldHero } from '../vos/heroLists'
import { evolveStone, VOHeroCultivateControl } from '../vos/VOHeroCultivateControl'
import { VOHeroFightValueControl } from '../vos/VOHeroFightValueControl'
import { VOHeroSkinControl } from '../vos/VOHeroSkinControl'
import { HeroProfessionTipControl } from './HeroProfessionTipControl'
import { HeroInfoChildGradePage } from './infoChildPage/HeroInfoChildGradePage'
import { HeroInfoChildSkinPage } from './infoChildPage/HeroInfoChildSkinPage'

// It shows what was paid for here. In a script of its own it would come late, and an impatient second tap would pay again.
export { HeroCultivateLvUpControl } from '../herolvup/HeroCultivateLvUpControl'

/** The page is the hero's own: they are larger than elsewhere, as far as the longest tail fits. */
const FIGURE = 1.06

const RATES = ['-', 'C', 'B', 'A', 'S', 'SS']

/** All about one hero: the player's own, one from the tables, or another player's. */
export class HeroCultivateInfoControl extends PanelControl<UI_ViewHeroCultivateNewInfo> {
  static readonly getInstance = single(
    () => new HeroCultivateInfoControl(UI_ViewHeroCultivateNewInfo, heroScenes.info),
  )

  m_show_type: number = HeroEntry.own

  declare private given: VOItemHero
  /** One hero's page may lead to another's. Closing leads back through them, past each of them once. */
  private before: (readonly [hero: VOItemHero, entry: number])[] = []
  declare private tabs: Tabs<string>

  /** In the player's own view it is the bag's record as soon as there is one. */
  get m_voitemHero(): VOItemHero {
    return (this.isOwnView && heldHero(this.given.id)) || this.given
  }

  get isOwnView(): boolean {
    return this.m_show_type < HeroEntry.preview
  }

  openScene(hero: VOItemHero, entry: number = HeroEntry.own): void {
    if (this.isOnStage && hero.id !== this.given.id) {
      this.before.push([this.given, this.m_show_type])
      const met = this.before.findIndex(([{ id }, kind]) => id === hero.id && kind === entry)
      if (met >= 0) this.before.length = met
    }
    this.show(hero, entry)
  }

  private show(hero: VOItemHero, entry: number): void {
    this.given = hero
    this.m_show_type = entry
    this.scene.showScene()
  }

  override hideScene(): void {
    const last = this.before.pop()
    if (last) this.show(...last)
    else super.hideScene()
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    const hero = (): VOItemHero => this.m_voitemHero
    view.m_btn_professional.onClick(this, () =>
      HeroProfessionTipControl.getInstance().openScene(hero().heroData, view.m_loader_professional),
    )
    const skins = {
      title: 'hero_tab_skins',
      part: new HeroInfoChildSkinPage(view.m_item_skin, hero),
      wanted: () => this.isOwnView && HeroSkinGroupTableDataUtils.hasItemHeroSkinTableData(hero().id),
      redPoint: () => VOHeroSkinControl.getInstance().getAddNewHeroSkin(hero()),
    } as const
    const growth = {
      title: 'hero_tab_growth',
      part: new HeroInfoChildGradePage(view.m_item_grade, this),
    } as const
    const further = tabsOf(
      plugged(plug => plug.infoTabs),
      view.m_room,
      hero,
      () => this.isOwnView && hero().isMe,
    )
    this.tabs = new Tabs<string>(
      this,
      { growth, ...further, skins },
      { list: view.m_btn_list, fillsWidth: true },
    )
  }

  override updateOnShow(): void {
    const store = VOHeroCultivateControl.getInstance()
    const { m_item_figure: figure } = this.view
    figure.pivot(0.5, 1).scale(FIGURE)
    AttrChangeTipsControl.getInstance().figure = figure
    if (this.isOwnView) store.removeItem(this.given.id)
    watchHeroes(this)
    this.watch(store, 'ADD_HERO', 'PITH_CHOICE')
    // A tap ends what still waits to float.
    this.hear(stage, 'click', () => AttrChangeTipsControl.getInstance().refreshFlyTipsStop())
    // Another hero may come while the page is open; its tabs begin anew.
    this.tabs.onClosed()
    this.tabs.open('growth')
  }

  override updateOnHide(): void {
    this.before = []
    AttrChangeTipsControl.getInstance().figure = undefined
  }

  protected override draw(): void {
    const { view, m_voitemHero: hero } = this
    const { heroData: row, baseData } = hero
    showFigure(
      view.m_item_figure,
      hero.id,
      this.m_show_type === HeroEntry.preview ? OWN_LOOK : hero.m_heroSkinGroupId,
    )
    view.c_quality.selectedIndex = baseData.quality
    view.c_show_money.pageIf('own', this.isOwnView)
    view.m_txt_name.text = hero.getName()
    showGender(view.m_item_gender, row && row.gender - 1)
    view.m_txt_quality.text = ItemUtils.getQualityName(baseData.quality)
    view.m_txt_level.text =
      this.isOwnView && !hero.isMe
        ? word('hero_page_missing')
        : word('common_level', Math.max(hero.serverData.level, baseData.level))
    view.m_loader_professional.url = row?.professional_icon_small ?? ''
    view.m_txt_professional.text = row ? word(row.txt_professional_info) : ''
    view.m_loader_elem.url = row?.professional_icon_element ?? ''
    view.m_txt_element_word.text = elementOf(hero)
    view.m_txt_rates.text = word('hero_rates', RATES[row?.ratePVE ?? 0], RATES[row?.ratePVP ?? 0])
    view.m_itemFightValue.m_txt_fighting.text =
      VOHeroFightValueControl.getInstance().getSingleHeroAllFightValue(hero)
    for (const [name, id] of [
      ['stone', evolveStone()],
      ['coin', ItemId.gold],
    ] as const) {
      view[`m_${name}_icon`].url = ItemTableData.getData(id)?.icon_small ?? ''
      view[`m_txt_${name}_count`].text = VOItemControl.getInstance().getCountByStaticId(id)
    }
  }
}

/** Of the player's legends and myths: their element's damage, raised by its bonus. */
function elementOf(hero: VOItemHero): string {
  const [damage, bonus] = hero.heroData?.heroElementArr ?? []
  if (!damage || !hero.isMe || hero.baseData.quality < HeroQuality.legend) return ''
  const attributes = attributesOf(hero)
  const percent = Math.ceil((amountOf(attributes, damage) / 100) * (1 + amountOf(attributes, bonus) / 10_000))
  return percent ? `${word(`common_attr_type${damage}`)} +${percent}%` : ''
}
