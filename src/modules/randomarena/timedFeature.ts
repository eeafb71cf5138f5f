import { onDemand } from '@/common/subloading/onDemand'
import { TypeMatching } from '@/consts/TypeMatching'
import { withCommas } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import { openRules } from '@/modules/activity_common_info/openInfo'
import { openEvent } from '@/modules/activitys/events'
import { iconOf } from '@/modules/activitys/kit/showCost'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { showRewards } from '@/modules/gameItems/showRewards'
import { matchHooks } from '@/modules/gameMatch/matchHooks'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { confirmed, rewarded } from '@/modules/panels/replies'
import { addMode } from '@/modules/playassemble/addMode'
import { EntryGroup } from '@/modules/playassemble/entryGroups'
import { fact, runFacts } from '@/modules/playassemble/factIcons'
import type { ModeCard } from '@/modules/playassemble/modes'
import { checkScore, scoreLock } from '@/modules/playassemble/scoreLock'
import { duePrizesOf } from '@/modules/playassemble/steps'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { setting } from '@/modules/utils/setting'
import { VORandomArenaControl } from './VORandomArenaControl'

const withOffer = onDemand(() => import('./offerRun'))
const store = VORandomArenaControl.getInstance

const dayLock = (id: number): string | undefined =>
  store().runsLeft(id) ? undefined : word('random_arena_day_max_word')

function card({ m_activityTableData: row }: VOActivityInfo): ModeCard {
  const { id, param4 } = row
  const record = store().getData(id)
  const fee = store().feeOf(row)
  const offer = [
    { icon: iconOf(fee), text: String(fee.dropNum) },
    fact('battles', word('arena_runs_left', store().runsLeft(id))),
  ]
  return {
    facts: record.isTicket ? runFacts(record) : offer,
    // A run that is paid for stays open to who loses trophies.
    lock: record.isTicket ? undefined : (scoreLock(param4) ?? dayLock(id)),
  }
}

/** Who pays for a run has not seen its page yet. */
function openRulesWithPrizes({ m_atyID: id }: VOActivityInfo): void {
  const prizes = store()
    .stepsOf(id)
    .map(({ prize }) => {
      const name = VODropItemControl.getInstance().getVoItemByDropItem(prize)?.getName()
      return prize.dropNum > 1 ? `${name} x${withCommas(prize.dropNum)}` : name
    })
  openRules(id, undefined, prizes.join(' · '))
}

function enter(activity: VOActivityInfo): void {
  const { id, param4 } = activity.m_activityTableData
  if (!store().has(id)) return
  if (store().getData(id).isTicket) openEvent(activity.clientType)
  else if (checkScore(param4)) withOffer(({ offerRun }) => offerRun(activity))
}

export function plugIn(): void {
  addMode(EntryGroup.randomArena, {
    store: store(),
    // The page shows none before all heroes are picked.
    prizes: ({ m_atyID: id }) =>
      store().getData(id).offerHeroID.length ? [] : duePrizesOf(store().stepsOf(id)),
    // The card is locked once the day's runs are used up.
    hasBattle: () => true,
    page: async () => (await import('./RandomArenaMainControl')).RandomArenaMainControl,
    sync: () => SendActivity.__cs__p_activity_getrandomarenadata({}),
    lacks: ({ m_activityTableData }) => scoreLock(m_activityTableData.param4),
    card,
    enter,
    help: openRulesWithPrizes,
  })
  matchHooks.params[TypeMatching.MATCH_TYPE_RANDOM_ARENA] = () => [store().currentID]
  matchHooks.heroes[TypeMatching.MATCH_TYPE_RANDOM_ARENA] = () =>
    store()
      .getData(store().currentID)
      .selectHeroID.map(heroID => ({ heroID, heroLevel: setting('mode_lent_hero_level') }))

  RecieveActivity.handle({
    __sc__p_activity_getrandomarenadata({ errorcode, activityID, _data }) {
      if (!errorcode) store().put(activityID, _data)
    },
    __sc__p_activity_takerandomarenaticket: confirmed(() => {
      const activity = store().curActivity
      if (activity) openEvent(activity.clientType)
    }),
    __sc__p_activity_uprandomarenahero: confirmed(),
    __sc__p_activity_receiverandomarenaprize: rewarded(),
    __sc__p_activity_randomarenagiveup: confirmed(),
    __sc__p_activity_randomarenaend: confirmed(({ rewards }) => rewards.length && showRewards(rewards)),
  })
}
