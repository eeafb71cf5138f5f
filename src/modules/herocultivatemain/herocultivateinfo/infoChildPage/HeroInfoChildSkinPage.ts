import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import type { UI_ItemHeroInfoSkin, UI_ItemHeroSkinCell } from '@/guicode/viewuicode/game_hero_cultivate'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { countdownOf } from '@/modules/item_datas/countdowns'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { showCostButton } from '@/modules/items/showCostButton'
import { openMall } from '@/modules/mall/mallWays'
import { buyExchange, canPay } from '@/modules/mall/purchases'
import { PartControl } from '@/modules/panels/PartControl'
import { SendRole } from '@/modules/protocol/role'
import { HeroSkinGroupTableDataUtils } from '@/modules/utils/HeroSkinGroupTableDataUtils'
import { settingText } from '@/modules/utils/setting'
import { ExchangeTableData } from '@/staticdata/events'
import { ItemTableData } from '@/staticdata/items'
import type { ItemHeroSkinGroupTableData as Group } from '@/staticdata/looks'
import { amountOf, CRIT_DAMAGE, OWN_LOOK } from '../../growth'
import { showFigure } from '../../showFigure'
import { VOHeroCultivateControl } from '../../vos/VOHeroCultivateControl'
import { VOHeroSkinControl } from '../../vos/VOHeroSkinControl'

const STRIP = [0, 1, 2, 3, 4] as const
const MIDDLE = 2
/** By a cell's distance from the middle. */
const SCALES = ['max', 'middle', 'min'] as const
const TALK_MS = 1000
/** The shop's row with a chest of hero cards. */
const HERO_CHESTS = 13

const itemOf = (group: Group): ItemTableData | undefined => ItemTableData.getData(group.heroPermanentSkinID)
const nameOf = (group: Group): string => word(itemOf(group)?.name_word ?? 'hero_skin_own_look')
const priceOf = (group: Group) => ExchangeTableData.getData(group.exchangeID)?.commonCost[0]

function effectsOf({
  allAttr,
  extAttribute,
  extAttributeSelf,
  extAttributeSelfWord,
}: Group): [string, string][] {
  const owned = amountOf(allAttr, CRIT_DAMAGE) / 100
  const worn = [
    ...extAttribute.map(({ paramAbs }) => word('hero_skin_all_attack', paramAbs)),
    ...extAttributeSelf.map(({ paramAbs }, at) => word(extAttributeSelfWord[at], paramAbs)),
  ].map((text): [string, string] => [word('txt_wear_effect'), text])
  return owned ? [[word('txt_have_effect'), `${word('UI_describe_44')}+${owned}%`], ...worn] : worn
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
    for (const at of STRIP) view[`m_skin_${at}`].onClick(this, () => this.turn(at - MIDDLE))
    view.m_btn_equip.onClick(this, this.wear)
    view.m_btn_exchange.onClick(this, this.buy)
  }

  override updateOnShow(): void {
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
    const isTimed = !!held && held.serverData.expiryCDTime > 0
    const price = held && !isTimed ? undefined : priceOf(shown)
    showFigure(view.m_item_skin, hero.id, shown.heroSkinGroupID)
    view.m_txt_name.text = nameOf(shown)
    this.countdown(view.m_txt_time, isTimed ? countdownOf(held) : undefined, { word: 'hero_skin_time_left' })
    view.m_list_arrt.fill(effectsOf(shown), (row, [when, what]) => {
      row.m_txt_attr.text = when
      row.m_txt_attr_num.text = what
    })
    for (const at of STRIP)
      this.drawCell(view[`m_skin_${at}`], groups[index + at - MIDDLE], Math.abs(at - MIDDLE))
    view.m_btn_left.visible = index > 0
    view.m_btn_right.visible = index < groups.length - 1
    view.m_btn_exchange.visible = hero.isMe && !!price
    if (price) showCostButton(view.m_btn_exchange, price)
    const isWorn = hero.isMe && shown.heroSkinGroupID === worn
    view.m_btn_equip.visible = !hero.isMe || this.owns(shown)
    view.m_btn_equip.enabled = !isWorn
    view.m_btn_equip.title = word(
      !hero.isMe ? 'hero_skin_get_hero' : isWorn ? 'hero_skin_wearing' : 'hero_skin_wear',
    )
    if (worn !== this.lastWorn && isWorn && shown.equip_word) this.talk(word(shown.equip_word))
    this.lastWorn = worn
    for (const id of shown.heroSkinID) VOHeroCultivateControl.getInstance().removeItem(id)
  }

  private owns(group: Group): boolean {
    return group.heroSkinGroupID === OWN_LOOK ? this.hero().isMe : !!this.store.heldSkinOf(group)
  }

  private drawCell(cell: UI_ItemHeroSkinCell, group: Group | undefined, distance: number): void {
    const hero = this.hero()
    cell.visible = !!group
    if (!group) return
    const scale = settingText(`hero_skin_page_item_scale_${SCALES[distance]}_number`)
    cell.pivot(0.5).scale(Number(scale))
    cell.icon = hero.getIconInSkin(group.heroSkinGroupID)
    cell.c_quality.selectedIndex = (itemOf(group) ?? hero.baseData).quality
    cell.c_is_have.page = !this.owns(group)
      ? 'not owned'
      : group.heroSkinGroupID === this.worn
        ? 'worn'
        : 'owned'
  }

  private turn(by: number): void {
    const { groups, shown } = this
    this.m_skinIDGroupID = (groups[groups.indexOf(shown) + by] ?? shown).heroSkinGroupID
    this.redraw()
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
    if (!hero.isMe) {
      openMall(HERO_CHESTS)
      return
    }
    const heroSkinUUID = this.store.heldSkinOf(this.shown)?.serverData.uuid
    SendRole.__cs__p_role_itemheroskinup({ heroUUID: hero.serverData.uuid, heroSkinUUID })
  }

  private buy(): void {
    const { shown } = this
    const price = [priceOf(shown)!]
    if (!canPay(price)) return
    const question = word('hero_skin_buy_confirm', nameOf(shown))
    AlertControl.getInstance().alertTextAndItemCost(question, AlertButtons.bothBelowCost, price, () => {
      buyExchange(shown.exchangeID)
    })
  }
}
