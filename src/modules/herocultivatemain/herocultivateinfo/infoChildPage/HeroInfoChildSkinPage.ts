import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import type { UI_ItemHeroInfoSkin, UI_ItemHeroSkinCell } from '@/guicode/viewuicode/game_hero_cultivate'
import { ask } from '@/modules/alert/ask'
import { countdownOf } from '@/modules/item_datas/countdowns'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { showCostButton } from '@/modules/items/showCostButton'
import { canPayFor } from '@/modules/mall/otherPrice'
import { buyExchange } from '@/modules/mall/purchases'
import { PartControl } from '@/modules/panels/PartControl'
import { SendRole } from '@/modules/protocol/role'
import { go } from '@/modules/utils/go'
import { HeroSkinGroupTableDataUtils } from '@/modules/utils/HeroSkinGroupTableDataUtils'
import { setting } from '@/modules/utils/setting'
import { ExchangeTableData } from '@/staticdata/events'
import { OWN_LOOK } from '@/staticdata/heroes'
import { ItemTableData } from '@/staticdata/items'
import type { ItemHeroSkinGroupTableData as Group } from '@/staticdata/looks'
import { EventUI } from '@/uikit/EventUI'
import { showFigure } from '../../showFigure'
import { skinEffects } from '../../skinEffects'
import { VOHeroCultivateControl } from '../../vos/VOHeroCultivateControl'
import { VOHeroSkinControl } from '../../vos/VOHeroSkinControl'

/** Free places at each end of the strip, so that any skin can stand in its middle. */
const FREE = [undefined, undefined]
/** By a cell's distance from the middle. */
const SCALES = ['max', 'middle', 'min'] as const
const TALK_MS = 1000

const itemOf = (group: Group): ItemTableData | undefined => ItemTableData.getData(group.heroPermanentSkinID)
const nameOf = (group: Group): string => word(itemOf(group)?.name_word ?? 'hero_skin_own_look')
const priceOf = (group: Group) => ExchangeTableData.getData(group.exchangeID)?.commonCost[0]

function scaleAt(distance: number): number {
  const [near, far] = [Math.floor(distance), Math.ceil(distance)].map(at =>
    setting(`hero_skin_page_item_scale_${SCALES[at] ?? 'min'}_number`),
  )
  return near + (far - near) * (distance % 1)
}

/** A hero's skins: to look at, to buy and to wear. */
export class HeroInfoChildSkinPage extends PartControl<UI_ItemHeroInfoSkin> {
  /** The group in the middle of the strip; 0 for the one that is worn. */
  m_skinIDGroupID = 0

  private readonly store = VOHeroSkinControl.getInstance()
  private lastWorn = 0

  constructor(
    view: UI_ItemHeroInfoSkin,
    private readonly hero: () => VOItemHero,
  ) {
    super(view)
  }

  private get groups(): readonly Group[] {
    return HeroSkinGroupTableDataUtils.getItemHeroSkinGroupByHeroID(this.hero().id) ?? []
  }

  private get worn(): number {
    return this.hero().m_heroSkinGroupId || OWN_LOOK
  }

  private get shown(): Group {
    return HeroSkinGroupTableDataUtils.getHeroSkinGroupTableData(
      this.hero().id,
      this.m_skinIDGroupID || this.worn,
    )!
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_left.onClick(this, () => this.turn(-1))
    view.m_btn_right.onClick(this, () => this.turn(1))
    view.m_hero_list.scrollPane!.paged = true
    view.m_hero_list.on(EventUI.SCROLL, this, this.followSwipe)
    // The strip only follows: it has room for all skins that a hero has.
    view.m_item_list.scrollPane!.touchScroll = false
    view.m_btn_equip.onClick(this, this.wear)
    view.m_btn_exchange.onClick(this, this.buy)
  }

  override updateOnShow(): void {
    const store = VOHeroCultivateControl.getInstance()
    // The red point that led here stands for a new skin.
    this.m_skinIDGroupID ||=
      this.groups.find(({ heroSkinID }) => heroSkinID.some(id => store.isNew(id)))?.heroSkinGroupID ?? 0
    this.lastWorn = this.worn
    this.fallSilent()
  }

  override updateOnHide(): void {
    this.m_skinIDGroupID = 0
  }

  protected override draw(): void {
    const { view, shown, groups, worn } = this
    const hero = this.hero()
    const index = groups.indexOf(shown)
    const held = this.store.heldSkinOf(shown)
    const isTimed = this.isTimed(shown)
    const price = held && !isTimed ? undefined : priceOf(shown)
    view.m_hero_list.fill(groups, (figure, group) => {
      figure.c_light.page = 'off'
      showFigure(figure, hero.id, group.heroSkinGroupID)
    })
    view.m_item_list.fill([...FREE, ...groups, ...FREE], (cell, group) => this.drawCell(cell, group))
    if (!view.m_hero_list.scrollPane!.underWay) view.m_hero_list.scrollPane!.currentPage = index
    this.moveStrip()
    view.m_txt_name.text = nameOf(shown)
    view.m_loader_stage.url = shown.bg_stage
    this.countdown(view.m_txt_time, held && isTimed ? countdownOf(held) : undefined, {
      word: 'hero_skin_time_left',
    })
    const effects = skinEffects(shown)
    view.m_list_arrt.fill(
      effects.length ? effects : [['', word('hero_skin_no_bonus')]],
      (row, [when, what]) => {
        row.m_txt_attr.text = when
        row.m_txt_attr_num.text = what
      },
    )
    view.m_btn_left.visible = index > 0
    view.m_btn_right.visible = index < groups.length - 1
    view.m_btn_exchange.visible = hero.isMe && !!price
    if (price) showCostButton(view.m_btn_exchange, price)
    const isWorn = hero.isMe && shown.heroSkinGroupID === worn
    view.m_btn_equip.visible = !hero.isMe || this.owns(shown)
    view.m_btn_equip.enabled = !isWorn
    view.m_btn_equip.title = word(
      !hero.isMe ? 'notice_hero_where' : isWorn ? 'hero_skin_wearing' : 'hero_skin_wear',
    )
    if (worn !== this.lastWorn && isWorn && shown.equip_word) this.talk(word(shown.equip_word))
    this.lastWorn = worn
    for (const id of shown.heroSkinID) VOHeroCultivateControl.getInstance().removeItem(id)
  }

  private owns(group: Group): boolean {
    return group.heroSkinGroupID === OWN_LOOK ? this.hero().isMe : !!this.store.heldSkinOf(group)
  }

  private drawCell(cell: UI_ItemHeroSkinCell, group: Group | undefined): void {
    const hero = this.hero()
    cell.alpha = group ? 1 : 0
    cell.touchable = !!group
    if (!group) return
    cell.setClick(this, () => this.turnTo(group))
    cell.icon = hero.getIconInSkin(group.heroSkinGroupID)
    cell.c_quality.selectedIndex = (itemOf(group) ?? hero.baseData).quality
    cell.c_is_have.page = !this.owns(group)
      ? 'not owned'
      : group.heroSkinGroupID === this.worn
        ? 'worn'
        : 'owned'
    cell.c_lasts.pageIf('for a time', this.isTimed(group))
  }

  private isTimed(group: Group): boolean {
    return (this.store.heldSkinOf(group)?.serverData.expiryCDTime ?? 0) > 0
  }

  private turn(by: number): void {
    this.turnTo(this.groups[this.groups.indexOf(this.shown) + by])
  }

  private turnTo(group: Group | undefined): void {
    if (!group || group === this.shown) return
    const { scrollPane: pane } = this.view.m_hero_list
    this.m_skinIDGroupID = group.heroSkinGroupID
    pane!.scrollPages(this.groups.indexOf(group) - pane!.currentPage)
    this.redraw()
  }

  /** What is shown below the figures, bought and worn, is always the skin that a swipe ends on. */
  private followSwipe(): void {
    const group = this.groups[this.view.m_hero_list.scrollPane!.pageAhead]
    if (group && group !== this.shown) {
      this.m_skinIDGroupID = group.heroSkinGroupID
      this.redraw()
    } else this.moveStrip()
  }

  /** The strip goes along with the figures; its cells grow towards the middle. */
  private moveStrip(): void {
    const { m_hero_list: figures, m_item_list: strip } = this.view
    const place = figures.scrollPane!.scrollX / figures.width
    const step = strip.getChildAt(1)!.x - strip.getChildAt(0)!.x
    strip.scrollPane!.scrollX = place * step
    for (let at = 0; at < strip.numChildren; at++)
      strip
        .getChildAt(at)!
        .pivot(0.5)
        .scale(scaleAt(Math.abs(at - FREE.length - place)))
  }

  private talk(text: string): void {
    this.view.m_txt_talk.text = text
    this.view.c_talk.page = 'speaking'
    timer.once(TALK_MS, this, this.fallSilent)
  }

  private fallSilent(): void {
    this.view.c_talk.page = 'silent'
  }

  private wear(): void {
    const hero = this.hero()
    if (!hero.isMe) return void go.itemInfo(hero.id)
    const heroSkinUUID = this.store.heldSkinOf(this.shown)?.serverData.uuid
    SendRole.__cs__p_role_itemheroskinup({ heroUUID: hero.serverData.uuid, heroSkinUUID })
  }

  private buy(): void {
    const { shown } = this
    const price = priceOf(shown)!
    if (!canPayFor(shown.heroPermanentSkinID, price)) return
    const question = word('hero_skin_buy_confirm', nameOf(shown))
    ask(question, 'buy', () => buyExchange(shown.exchangeID), { costs: [price] })
  }
}
