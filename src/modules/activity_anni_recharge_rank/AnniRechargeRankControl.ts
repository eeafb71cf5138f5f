import { word } from '@/globals/word'
import {
  type UI_ItemPodiumFan,
  UI_ViewAnniRechargeRank,
} from '@/guicode/viewuicode/activity_anniversary_recharge_rank'
import { dress } from '@/modules/game_role_closet/dress'
import { rankedOutfit } from '@/modules/game_setting/panel_rank/rankedPlayer'
import type { RankEntry, RankPage } from '@/modules/game_setting/panel_rank/vos/rankList'
import { inBrackets } from '@/modules/panels/players'
import { single } from '@/utils/single'
import { leastForFirstPlaces } from './amounts'
import {
  AnniRechargeRankHelpControl,
  hasFigure,
  openFigureExchange,
} from './help/AnniRechargeRankHelpControl'
import { RechargeRankPage } from './RechargeRankPage'
import { rechargeRankScenes } from './scenes'

const PODIUM = 3

/** The ranking with a podium, whose first places ask for a least amount. */
export class AnniRechargeRankControl extends RechargeRankPage<UI_ViewAnniRechargeRank> {
  static readonly getInstance = single(
    () => new AnniRechargeRankControl(UI_ViewAnniRechargeRank, rechargeRankScenes.fans),
  )

  /** The first page as it was last seen: its podium stays while the list is paged through. */
  private firstPage: RankPage | undefined

  override initOnceWhenOnShow(): void {
    this.view.m_btn_go.onClick(this, openFigureExchange)
    this.view.m_btn_help.onClick(this, () => AnniRechargeRankHelpControl.getInstance().scene.showScene())
  }

  protected listed(page: RankPage | undefined): RankEntry[] {
    return page?.ranklist.filter(({ rankID }) => rankID > PODIUM) ?? []
  }

  protected isUnmasked(place: number, ownPlace: number): boolean {
    return ownPlace > 0 && place >= ownPlace
  }

  protected get least(): number {
    return leastForFirstPlaces()
  }

  protected override draw(): void {
    super.draw()
    const { view, page } = this
    view.m_btn_go.visible = hasFigure()
    if (!page || page.page === 1) this.firstPage = page
    for (const [at, item] of [view.m_item_rank_1, view.m_item_rank_2, view.m_item_rank_3].entries())
      this.setRoleImage(item, at)
  }

  private setRoleImage(item: UI_ItemPodiumFan, at: number): void {
    const { role, score = 0, realrank: place = at + 1 } = this.firstPage?.ranklist[at]?.rankData ?? {}
    item.c_rank.selectedIndex = place - 1
    item.c_is_rank.pageIf('taken', role)
    item.c_condition.pageIf('too little', role && !this.qualifies(score))
    item.m_txt_name.text = role?.nickname ?? (this.firstPage ? word('anni_recharge_rank_text') : '')
    item.m_txt_sociaty.text = inBrackets(role?.sociatyname)
    item.m_txt_sociaty.visible = !!role?.sociatyname
    item.m_txt_score.text = role ? this.amountOf(role, place, score) : ''
    this.showPrize(item.m_btn_box, place, role ? score : Number.POSITIVE_INFINITY)
    dress(item.m_figure, role && rankedOutfit(role))
  }
}
