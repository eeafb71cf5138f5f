import { MessageManager } from '@/common/net/MessageManager'
import { Aging } from '@/common/time/Aging'
import { eventNews } from '@/modules/activitys/events'
import { hint } from '@/modules/hint/hint'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { endGains } from '@/modules/item_datas/gains'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { confirmed } from '@/modules/panels/replies'
import { RecievecommonExchangeActivity } from '@/modules/protocol/commonexchangeactivity'
import { RecieveLogin } from '@/modules/protocol/login'
import { RecieveMall } from '@/modules/protocol/mall'
import { RecieveRole } from '@/modules/protocol/role'
import { game } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { askForCounts } from './askForCounts'
import { openDiamondTopUp, openMall, withMall } from './mallWays'
import { isShowShopRedPoint } from './redPoints'
import { ShelfId } from './ShelfId'
import { mallScenes } from './scenes'
import { recieveActivityExchange, recieveExchange, recieveRandShopBuy } from './vo/exchangeReplies'
import { VOExchangeControl } from './vo/VOExchangeControl'
import { VoFirstRechargeResetControl } from './vo/VoFirstRechargeResetControl'
import { VoLuckDrawControl } from './vo/VoLuckDrawControl'
import { VoMallScoreRechargeControl } from './vo/VoMallScoreRechargeControl'
import { VoRandShopControl } from './vo/VoRandShopControl'
import { VoTimeBoxControl } from './vo/VoTimeBoxControl'

export function plugIn(): void {
  plugInWays()
  handleExchanges()
  handleDailyGoods()
  handleDraws()
}

function plugInWays(): void {
  const scoreGifts = VoMallScoreRechargeControl.getInstance()
  go.diamondTopUp = openDiamondTopUp
  HomeControl.getInstance().addTab(HomeTab.shop, {
    scene: mallScenes.main,
    open: () => openMall(),
    fetchAhead: () => withMall.whenIdle(({ MallMainControl }) => MallMainControl.getInstance()),
    redPoint: isShowShopRedPoint,
    changes: [
      [VoRandShopControl.getInstance(), 'RAND_SHOP_CHANGE'],
      [VoTimeBoxControl.getInstance(), 'TIME_BOX_CHANGE'],
      [MeControl.getInstance(), 'RESORCE_CHANGE'],
      [VOItemControl.getInstance(), 'ITEM_CHANGE'],
      [eventNews, 'EVENT_NEWS'],
    ],
  })
  AreaButtonsControl.getInstance().add(EntranceId.timeLimitShop, {
    open: () => openMall(ShelfId.scoreGifts),
    wanted: () => !!scoreGifts.voMinRefreshTime && game.mayRecharge(),
    countdown: {
      key: () => String(scoreGifts.voMinRefreshTime?.m_groupID),
      // Another pack may last longer.
      over: () => scoreGifts.event('CHANGE_SCORE_RECHARGEDATA'),
    },
    changes: [[scoreGifts, 'CHANGE_SCORE_RECHARGEDATA']],
  })
  RecieveRole.handle({
    __sc__p_role_getscorerecharge() {},
    __sc__p_role_synscorerechargedata({ scoreRecharge }) {
      scoreGifts.scoreRechargeData = scoreRecharge
    },
  })
}

function handleExchanges(): void {
  const exchanges = VOExchangeControl.getInstance()
  RecieveLogin.handle({
    __sc__p_role_synroledata: ({ exchange }) => exchanges.updateExchangeData(exchange),
    __sc__p_role_synexchangedata: ({ exchange }) => exchanges.updateExchangeData(exchange),
  })
  RecieveMall.handle({ __sc__p_role_onexchange: recieveExchange })
  RecievecommonExchangeActivity.handle({
    __sc__p_activity_getexchangedata: reply => exchanges.updateActivityExchangeData(reply),
    __sc__p_activity_onexchange: recieveActivityExchange,
  })
  // No reply will come that lets the amounts on the screen go on.
  MessageManager.getInstance().settled.on(MessageManager.EVENT_GIVEN_UP, exchanges, endGains)
}

function handleDailyGoods(): void {
  const boxes = VoTimeBoxControl.getInstance()
  RecieveLogin.handle({
    __sc__p_role_synroledata({ timebox }) {
      boxes.serverSynchronousTimeBox = timebox.boxs
    },
    __sc__p_role_synrandshopdata: shop => VoRandShopControl.getInstance().updateRandShopData(shop),
  })
  RecieveMall.handle({
    __sc__p_role_getrandshop() {},
    __sc__p_role_randshopbuy: recieveRandShopBuy,
    __sc__p_role_randshoprefresh({ errorcode }) {
      if (errorcode) hint('common_prompt_refreshLimit')
    },
    __sc__p_role_randrechargerefresh: confirmed(undefined, { 4: 'common_prompt_refresh_max' }),
    __sc__p_role_syntimeboxdata({ timeboxData }) {
      boxes.serverSynchronousTimeBox = timeboxData.boxs
    },
    __sc__p_role_receivetimeboxprize: reply => boxes.recieveClaim(reply),
  })
}

function handleDraws(): void {
  const draws = VoLuckDrawControl.getInstance()
  const resets = VoFirstRechargeResetControl.getInstance()
  // Before the shop opens: a free draw that was used must not be offered for a moment.
  MeControl.getInstance().on('ROLE_SYNCED', draws, () => {
    askForCounts()
    // Not on the title page, which has no tables yet.
    Aging.getInstance().on('OLD', draws, askForCounts)
  })
  RecieveMall.handle({
    __sc__p_activity_luckdraw_luckdraw: reply => draws.responseLuckDraw(reply),
    __sc__p_activity_luckdraw_syncluckdrawdata: reply => draws.responseLuckDrawSync(reply),
    __sc__p_role_syncdrawprize({ detail }) {
      draws.roleSyncDrawPrize = detail
    },
    __sc__p_role_drawprize: reply => draws.responseRuneDraw(reply),
    __sc__p_activity_first_recharge_sync_data: reply => resets.responseFirstRechargeResetData(reply),
    __sc__p_activity_first_recharge_reset: reply => resets.responseReset(reply),
  })
}
