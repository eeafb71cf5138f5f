/*
 * Lists the chapter packs and sells those whose chapter is cleared. A pack's `condition` is the id
 * of its chapter, and the chapter's state comes from the trial store, so offers follow the
 * server's syncs. How many packs were on offer at the last showing is kept in client data, against
 * which `hasNewGift` compares.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewRoguelikePassGift } from '@/guicode/viewuicode/game_breaktrough'
import { hint } from '@/modules/hint/hint'
import { showDrops } from '@/modules/panels/drops'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { rowsOf } from '@/modules/utils/shapes'
import { RoguelikePassGiftTableData } from '@/staticdata/pve'
import { RechargeTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { trialsScenes } from '../scenes'
import { ChapterState } from '../trialRules'
import { VORoguelikeControl } from '../vos/VORoguelikeControl'

const gifts = rowsOf(RoguelikePassGiftTableData)
const chapterOf = ({ condition }: RoguelikePassGiftTableData) =>
  VORoguelikeControl.getInstance().serverdata.roguelikeObj.get(condition)
const isOffered = (gift: RoguelikePassGiftTableData): boolean =>
  chapterOf(gift)?.state === ChapterState.cleared

/** Packs that are for sale once a chapter is cleared. */
export class ChapterPassGiftControl extends PanelControl<UI_ViewRoguelikePassGift> {
  static readonly getInstance = single(
    () => new ChapterPassGiftControl(UI_ViewRoguelikePassGift, trialsScenes.passGift),
  )

  /**
   * Compares counts, not ids: with 2 seen and 3 on offer there is a new one, until showing the
   * panel stores the 3.
   */
  get hasNewGift(): boolean {
    return gifts().filter(isOffered).length > game.clientData(ClientSlot.trialGiftsSeen)
  }

  override updateOnShow(): void {
    this.watch(RechargeControl.getInstance(), 'EVENT_RECHARGE_CHANGE')
    // Written only when the count has grown, which spares a write at each further showing.
    if (this.hasNewGift) game.setClientData(ClientSlot.trialGiftsSeen, gifts().filter(isOffered).length)
    // Comes after the write, so that a listener that reads `hasNewGift` again finds it false.
    this.event('GIFTS_SEEN')
  }

  protected override draw(): void {
    const till = RechargeControl.getInstance()
    this.view.m_list_gift.fill(gifts(), (row, gift) => {
      const product = RechargeTableData.getData(gift.rechargeID)!
      const chapter = chapterOf(gift)
      row.c_state.pageIf('claimed', till.isSoldOut(product))
      row.m_txt_title.text = chapter ? word('roguelike_word_complete', word(chapter.tabledata.title)) : ''
      row.m_btn_buy.title = priceText(product.money)
      row.m_btn_buy.c_state.pageIf('open', isOffered(gift))
      // The offer is checked again at the tap, since a sync may have come after the row was drawn.
      row.m_btn_buy.setClick(row, () => (isOffered(gift) ? till.buy(product.id) : hint('refusal_notReached')))
      showDrops(row.m_list_reward, product.prize)
    })
  }
}
