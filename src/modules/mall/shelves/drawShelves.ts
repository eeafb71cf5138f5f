import { showRedPoint } from '@/common/scene/showRedPoint'
import { untilMidnight } from '@/common/time/serverClock'
import { TypeItemInfoButton } from '@/consts/TypeItemInfoButton'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { UI_ItemMallDraw } from '@/guicode/viewuicode/game_mall'
import { VideoAdControl, watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { openOdds } from '@/modules/activity_common_info/openInfo'
import { VoOpenBoxRebateControl } from '@/modules/activity_openbox_rebate/VoOpenBoxRebateControl'
import { keepSkip } from '@/modules/activitys/kit/keepSkip'
import { showCost } from '@/modules/activitys/kit/showCost'
import { ask } from '@/modules/alert/ask'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { areRunesOpen } from '@/modules/game_rune_stone/runeStoneWays'
import { withChestInfo } from '@/modules/gameItems/chests'
import { sharesOf } from '@/modules/gameItems/chestViews'
import { hint } from '@/modules/hint/hint'
import { type Drop, ItemType } from '@/modules/item_datas/itemKinds'
import { type Drops, itemsOf, showDrops } from '@/modules/panels/drops'
import { passesClickGuard } from '@/modules/recharge/clickGuard'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import {
  ActivityLuckDrawGroupTableDataUtils,
  ActivityLuckDrawPoolTableDataUtils,
} from '@/modules/utils/draws'
import { DropTableDataUtils } from '@/modules/utils/drops'
import { game } from '@/modules/utils/game'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { holds, ownedOf } from '@/modules/utils/owned'
import { setting } from '@/modules/utils/setting'
import { all } from '@/modules/utils/shapes'
import type { ActivityLuckDrawTypeTableData } from '@/staticdata/activityDraws'
import { DrawPrizeTableData } from '@/staticdata/events'
import type { DropTableData } from '@/staticdata/items'
import { type DrawName, drawPicture } from '../drawings'
import { mallOnStage } from '../mallTabs'
import { buyExchange, canPay } from '../purchases'
import { VOExchangeControl } from '../vo/VOExchangeControl'
import { VoLuckDrawControl, waysOf } from '../vo/VoLuckDrawControl'
import { giftLine, type Line, line, type Shelf } from './lines'
import { itemOfDrop } from './wares'

const SHOWN_PRIZES = 3

interface Way {
  readonly caption: string
  readonly cost: Drop
  /** A tap then tells why. */
  readonly isLocked?: boolean
  /** The tab's red point stands for this one: the player has the tickets. */
  readonly isDue?: boolean
  tap(): void
}

interface Draw {
  readonly key: string
  readonly icon: string
  readonly title: string
  readonly info: string
  readonly prizes: Drops
  readonly one?: Way
  readonly many: Way
  readonly free?: Omit<Way, 'caption' | 'cost'> & { readonly left: number; readonly most: number }
  readonly skip?: ClientSlot
  help(): void
}

const drawLine = ({ key, icon, title, info, prizes, one, many, free, skip, help }: Draw): Line =>
  line(UI_ItemMallDraw, (view, page) => {
    view.name = `draw_${key}`
    view.m_loader_icon.url = icon
    view.m_txt_title.text = title
    view.m_txt_info.text = info
    showDrops(view.m_list_reward, itemsOf(prizes).slice(0, SHOWN_PRIZES))
    view.m_loader_held.url = itemOfDrop(many.cost)?.getIcon(true) ?? ''
    view.m_txt_held.text = ownedOf(many.cost)
    view.m_btn_info.setClick(view, help)
    view.c_one.pageIf('single draw', one)
    for (const [way, text, button] of [
      [one, view.m_txt_one, view.m_btn_extract],
      [many, view.m_txt_many, view.m_btn_extract_ten],
    ] as const) {
      if (!way) continue
      text.text = way.caption
      showCost(button, way.cost)
      button.grayed = !!way.isLocked
      showRedPoint(button, way.isDue)
      button.setClick(view, way.tap)
    }
    view.c_free.pageIf('by video', free && VideoAdControl.getInstance().isOffered)
    page.countdown(view.m_txt_free, free && !free.left ? untilMidnight : undefined)
    if (free?.left) view.m_txt_free.text = word('mall_limit_day', free.left, free.most)
    view.m_btn_free.grayed = !free?.left || !!free.isLocked
    view.m_btn_free.setClick(view, () => (free?.left ? free.tap() : hint('rune_today_extracting_max')))
    view.c_skip.pageIf('can be skipped', skip)
    if (skip) keepSkip(view.m_check_skip, skip)
  })

/** A draw that an activity's tables describe. `sure` says what comes within so many draws. */
export const luckDraw =
  (
    picture: DrawName,
    title: WordKey,
    skip?: Draw['skip'],
    tellOdds = openOdds,
    sure: WordKey = 'mall_draw_sure',
  ): Shelf =>
  ({ activityID }) => {
    const store = VoLuckDrawControl.getInstance()
    const [single, several] = waysOf(activityID)
    const best = ActivityLuckDrawGroupTableDataUtils.getGroupVec(activityID)?.find(
      group => group.isGrandPrize,
    )
    if (!several || !best) return []
    const due = [several, single].find(({ cost }) => holds(cost[0]))
    const wayOf = (row: ActivityLuckDrawTypeTableData): Way => ({
      caption: word('mall_draw_times', row.drawNum),
      cost: row.cost[0],
      isDue: row === due,
      tap: () => store.requestLuckDraw(row),
    })
    const free = {
      left: store.freeDrawsLeft(single),
      most: single.dailyFreeNum,
      tap: () => watchAd(VideoPlace.elsewhere, () => store.requestLuckDraw(single, 1)),
    }
    return [
      drawLine({
        key: picture,
        icon: drawPicture(picture),
        title: word(title),
        info: word(sure, best.protectNum - (store.dataOf(activityID)?.drawData.getObj(best.group) ?? 0)),
        prizes: ActivityLuckDrawPoolTableDataUtils.getPoolPrize(best.pool) ?? [],
        one: wayOf(single),
        many: wayOf(several),
        free: free.most ? free : undefined,
        skip,
        help: () => tellOdds(activityID),
      }),
    ]
  }

/** The diamond tab's chest, by itself or five at once. */
export const bigChest: Shelf = ({ exchangeIDs }) => {
  const [record] = VOExchangeControl.getInstance().getExchangeGroupDataArray(exchangeIDs)
  const [chest] = record?.getExchangeItem() ?? []
  if (!chest) return []
  const [price] = record.getCostDropItem()
  const best = bestShareOf(chest.id)
  const rebates = VoOpenBoxRebateControl.getInstance()
  const rebate = rebates.rebateOf(chest.id)
  const missing = rebate && Math.max(0, rebate.needed - rebate.opened)
  const wayOf = (count: number): Way => {
    const cost = { ...price, dropNum: price.dropNum * count }
    return {
      caption: word('mall_open_times', count),
      cost,
      tap() {
        // The first chest's show may take a while to load, and the button is still there.
        if (holds(cost) && !passesClickGuard()) return
        mallOnStage.boughtFive = count > 1
        buyExchange(record.exchangeData.id, count)
      },
    }
  }
  const five = setting('open_box_rebate_five_num')
  const [once, several] = [wayOf(1), wayOf(five)]
  return [
    drawLine({
      key: 'chest',
      icon: chest.getIcon(),
      title: chest.getName(),
      info: [
        word('mall_chest_info', DropTableDataUtils.getDropNumByID(best?.id ?? 0)),
        ...(missing ? [word('mall_rebate', missing)] : []),
      ].join('\n'),
      prizes: best?.previewIDList.map(({ heroID }) => heroID) ?? [],
      one: once,
      many: several,
      skip: ClientSlot.diamondChestSkips,
      help: () =>
        withChestInfo(panel =>
          panel.showInfoScene(
            chest.id,
            TypeItemInfoButton.TYPE_BUY,
            once.tap,
            undefined,
            itemOfDrop(price),
            true,
            { count: five, handler: several.tap },
          ),
        ),
    }),
    ...(missing === 0 ? [rebateLine(rebates.duePrize)] : []),
  ]
}

/** A chest's rarest card: the heroes among whom it is drawn, and how often it comes. */
const bestShareOf = (boxID: number): DropTableData | undefined =>
  sharesOf(boxID).findLast(({ previewIDList }) => previewIDList.length)

const rebateLine = (prize: readonly Drop[]): Line =>
  giftLine({
    key: 'rebate',
    icon: (prize[0] && itemOfDrop(prize[0])?.getIcon()) ?? '',
    title: word('mall_rebate_due'),
    info: word('openbox_rebate_text2'),
    prize,
    button: word('mall_claim'),
    isDue: true,
    tap: () => passesClickGuard() && VoOpenBoxRebateControl.getInstance().requestReceiveTotalGivePrize(),
  })

/** One draw for a video, or ten for diamonds. */
export const runeExtracting: Shelf = () => {
  const store = VoLuckDrawControl.getInstance()
  const [byVideo, paid] = all(DrawPrizeTableData)
  if (!store.isOpenRuneExtracting || !paid) return []
  const info = word(
    'mall_draw_sure_rune',
    store.getOneRuneExtractingNum(store.runeDrawsOf(byVideo.type).totalNum),
  )
  const isLocked = ({ limitLevel }: DrawPrizeTableData): boolean => limitLevel > game.level()
  const isOpen = (row: DrawPrizeTableData): boolean => {
    if (isLocked(row)) hint('mall_level_needed', row.limitLevel)
    return !isLocked(row)
  }
  const send = (row: DrawPrizeTableData) => () => store.requestRuneDraw(row)
  // Else a beginner would pay for what waits for weeks.
  const warned = (text: string): string => (areRunesOpen() ? text : `${text}<br>${word('rune_draw_early')}`)
  const askFirst = (): void =>
    ask(warned(word('rune_extracting_prompt', paid.cost[0].dropNum)), 'draw', send(paid))
  return [
    drawLine({
      key: 'runes',
      icon: drawPicture('runeDraw'),
      title: word('mall_row_7'),
      info: areRunesOpen() ? info : word('rune_draw_early'),
      prizes: ItemTableDataUtils.getItemByTypeQulity(ItemType.rune).map(({ id }) => id),
      many: {
        caption: word('mall_draw_times', paid.totalNum),
        cost: paid.cost[0],
        isLocked: isLocked(paid),
        tap: () => isOpen(paid) && canPay(paid.cost) && askFirst(),
      },
      free: {
        left: store.freeRuneDrawsLeft(byVideo),
        most: byVideo.drawNum,
        isLocked: isLocked(byVideo),
        tap: () => isOpen(byVideo) && watchAd(VideoPlace.runeDraw, send(byVideo)),
      },
      help: () => AlertControl.getInstance().alertOnlyText(warned(info), AlertButtons.confirm),
    }),
  ]
}
