import { TypeMatching } from '@/consts/TypeMatching'
import { FightType } from '@/modules/battle/base/fightTypes'
import { Donation } from '@/modules/game_union/guildKinds'
import { openDonation } from '@/modules/game_union/guildWays'
import { VOUnionControl } from '@/modules/game_union/vo/VOUnionControl'
import { enterCooperation } from '@/modules/gameMatch/cooperation/cooperationButton'
import { openSelectMatch } from '@/modules/gameMatch/panel_matching/selectWays'
import { HomeTab } from '@/modules/home/homeTabs'
import { VOTimeLockBoxControl } from '@/modules/homepage/vos/VOTimeLockBoxControl'
import { VideoGift } from '@/modules/mall/mallTabs'
import { openMall } from '@/modules/mall/mallWays'
import { isShelfOpen } from '@/modules/mall/redPoints'
import { ShelfId } from '@/modules/mall/ShelfId'
import { offerRenewals } from '@/modules/mall/shelves/giftShelves'
import { dailyRenewals } from '@/modules/mall/shelves/randomShelves'
import { VOExchangeControl } from '@/modules/mall/vo/VOExchangeControl'
import { VoLuckDrawControl } from '@/modules/mall/vo/VoLuckDrawControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { openTasks } from '@/modules/task/openTasks'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { game } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { setting } from '@/modules/utils/setting'
import { all } from '@/modules/utils/shapes'
import { DrawPrizeTableData } from '@/staticdata/events'
import { SociatyDonateTableData } from '@/staticdata/guild'
import { FightAdditionalPrizeTableData } from '@/staticdata/shop'

interface Place {
  go(): void
  /** Says no where the player can see no video there now. */
  isOpen?(): boolean
  /** Today's videos there, and how many there are. Absent where nobody counts them. */
  today?(): { readonly watched: number; readonly most: number | undefined }
}

const tasks = VOTaskControl.getInstance

/** Chests that battles bring are opened sooner. With the lifetime card none has to wait. */
const chests = (go: () => void): Place => ({
  go,
  isOpen: () => !MeControl.getInstance().voRole.lifeTimeCard,
  today: () => ({
    watched: VOTimeLockBoxControl.getInstance().role.dayFreeFastReceiveNum,
    most: setting('time_lock_box_free_fast_day_num'),
  }),
})

const runeVideo = () => all(DrawPrizeTableData)[0]

const shelf = (rowID: number) => ({ go: () => openMall(rowID), isOpen: () => isShelfOpen(rowID) })

/** Where videos are to be seen, by source. */
export const places: Readonly<Record<number, Place | undefined>> = {
  1: {
    go: () => openTasks(0, 'videos'),
    today: () => ({
      watched: tasks().everyDayADTaskCount,
      most: tasks().getEveryDayADTaskList().at(-1)?.fenmu,
    }),
  },
  2: { ...shelf(ShelfId.dailyPicks), today: () => dailyRenewals(ShelfId.dailyPicks) },
  3: { ...shelf(ShelfId.specialOffers), today: offerRenewals },
  4: {
    go: () => openTasks(0, 'swaps'),
    today: () => ({
      watched: tasks().replacedToday,
      most: setting('task_random_replace_num'),
    }),
  },
  5: {
    go: () => openSelectMatch(),
    today: () => ({
      watched: MeControl.getInstance().getFightData(FightType.ladder)?.additionalDayNum ?? 0,
      most: FightAdditionalPrizeTableData.getData(FightType.ladder)?.dayNum,
    }),
  },
  6: chests(() => openSelectMatch()),
  7: chests(() => enterCooperation(() => openSelectMatch(TypeMatching.MATCH_TYPE_COOPER))),
  10: {
    ...shelf(ShelfId.runeExtracting),
    isOpen: () => isShelfOpen(ShelfId.runeExtracting) && runeVideo().limitLevel <= game.level(),
    today: () => ({
      watched: VoLuckDrawControl.getInstance().runeDrawsOf(runeVideo().type).daynum,
      most: runeVideo().drawNum,
    }),
  },
  12: {
    ...shelf(ShelfId.skinDraw),
    today() {
      const mask = VOExchangeControl.getInstance().getExchange(VideoGift.mask)
      return { watched: mask?.dayNum ?? 0, most: mask?.exchangeData.conditionDayNum }
    },
  },
  11: {
    go: () => go.homeTab(HomeTab.guild, openDonation),
    isOpen: () => VOUnionControl.getInstance().isMember,
    today: () => ({
      watched: VOUnionControl.getInstance().getUnionDonateNum(Donation.video),
      most: SociatyDonateTableData.getData(Donation.video)?.maxDayNum,
    }),
  },
}
