import { word } from '@/globals/word'
import { UI_ViewSignInSendGifts } from '@/guicode/viewuicode/activity_signIn_send_gifts'
import { ActivityCommonInfoControl } from '@/modules/activity_common_info/ActivityCommonInfoControl'
import { shownEvent } from '@/modules/activitys/events'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showCost } from '@/modules/activitys/kit/showCost'
import { showSignDay } from '@/modules/activitys/kit/signDay'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { ask } from '@/modules/alert/ask'
import { hint } from '@/modules/hint/hint'
import { tellLack } from '@/modules/item_datas/unclaimed'
import { showItem } from '@/modules/panels/drops'
import { Tabs } from '@/modules/panels/Tabs'
import { SendActivity } from '@/modules/protocol/activity'
import { game } from '@/modules/utils/game'
import { ownedOf } from '@/modules/utils/owned'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { SignInUnlockControl } from './SignInUnlockControl'
import { signInGiftScenes } from './scenes'
import { daysOf, getTimeLine, Track, termsOf, VoSignInSendGiftsControl } from './vos/VoSignInSendGiftsControl'

type TrackName = keyof typeof Track

/** A tab for each track. Whatever is done on a locked one leads to its unlocking. */
export class SignInSendGiftsControl extends EventPage<UI_ViewSignInSendGifts> {
  static readonly getInstance = single(
    () => new SignInSendGiftsControl(UI_ViewSignInSendGifts, signInGiftScenes.main),
  )

  private readonly store = VoSignInSendGiftsControl.getInstance()
  declare private tabs: Tabs<TrackName>

  private get track(): VOActivityInfo {
    return shownEvent(Track[this.tabs.current]) ?? this.activity
  }

  private get lockedTrack(): VOActivityInfo | undefined {
    const premium = shownEvent(Track.premium)
    return premium && this.store.isLocked(premium) ? premium : undefined
  }

  /** The premium track is not bought, and this host sells nothing. */
  private get isOutOfReach(): boolean {
    return !!this.lockedTrack && !game.mayRecharge()
  }

  override initOnceWhenOnShow(): void {
    const { view, store } = this
    const tab = (name: TrackName) => ({
      title: `sign_in_gifts_${name}` as const,
      wanted: () => shownEvent(Track[name]) && (name === 'free' || !this.isOutOfReach),
      prizes: () => store.duePrizes(Track[name]),
    })
    this.tabs = new Tabs(
      this,
      { free: tab('free'), premium: tab('premium') },
      { list: view.m_list_tab, fillsWidth: true },
    )
    view.m_btn_sign.onClick(this, this.sign)
    view.m_btn_help.onClick(this, this.tellRules)
    view.m_btn_unlock.onClick(this, () => {
      // Whoever buys it finds its gifts behind the offer.
      this.tabs.open('premium')
      SignInUnlockControl.getInstance().showScene(this.lockedTrack!)
    })
    view.m_btn_retroactive.onClick(this, () =>
      this.retroactive(store.retroactiveDay(this.track), 'common_prompt_diamond_insufficient'),
    )
  }

  override updateOnShow(): void {
    this.tabs.openLit('free')
  }

  protected override draw(): void {
    const { view, store, track } = this
    const least = setting('SigInSendGift_showRetroactive')
    view.c_signInState.pageIf('signed', store.stateOf(track, track.day) === 'signed')
    view.m_btn_sign.title = word(store.isLocked(track) ? 'UI_describe_57' : 'sign_in_today')
    view.m_btn_unlock.visible = !!this.lockedTrack && !this.isOutOfReach && !store.isLocked(track)
    view.m_txt_line.visible = daysOf(track).some(({ day }) => store.stateOf(track, day) !== 'signed')
    const missed = store.retroactiveDay(track)
    const { cost: prices, freeByRecharge: isFree } = termsOf(track)
    const [price] = prices
    view.m_btn_retroactive.visible = missed.length >= least
    view.m_btn_retroactive.m_txt_name.text = word('sign_in_make_up_all')
    showCost(
      view.m_btn_retroactive,
      isFree ? undefined : { ...price, dropNum: price.dropNum * missed.length },
    )
    if (isFree) view.m_btn_retroactive.title = ''
    view.m_txt_period.text = getTimeLine(track)
    const days = daysOf(track)
    const signer = (day: number) => () =>
      store.stateOf(track, day) === 'today' ? this.sign() : this.retroactive([day], 'SigInSendGift_4')
    view.m_list_day.fill(days.slice(0, -1), (cell, { day, prize, advancedRewards }) =>
      showSignDay(cell, {
        day,
        state: store.stateOf(track, day),
        prize,
        isGrand: advancedRewards,
        price: isFree ? undefined : price,
        sign: signer(day),
      }),
    )
    const { day, prize } = days[days.length - 1]
    const state = store.stateOf(track, day)
    const isOpen = state === 'today' || state === 'missed'
    view.m_item_last.name = `day_${day}`
    view.m_item_last.c_state.page = isOpen ? 'can be claimed' : state === 'ahead' ? 'not reached' : 'claimed'
    view.m_item_last.m_txt_day.text = word('SigInSendGift_8', day)
    view.m_item_last.setClick(this, isOpen ? signer(day) : () => {})
    showItem(view.m_item_last, prize[0], !isOpen)
  }

  private tellRules(): void {
    const rules = ActivityCommonInfoControl.getInstance()
    if (this.isOutOfReach) rules.openWithWords(this.activityID, ['SigInSendGift_5', 'SigInSendGift_6'])
    else rules.openScene(this.activityID)
  }

  private sign(): void {
    const { store, track } = this
    if (store.stateOf(track, track.day) === 'signed') hint('SigInSendGift_1')
    else if (store.isLocked(track)) SignInUnlockControl.getInstance().showScene(track)
    else SendActivity.__cs__p_activity_receivesigninprize({ activityID: track.m_atyID })
  }

  /** A player who has bought the premium track is not asked first, and reads the price on what they tap. */
  private retroactive(
    days: number[],
    lacking: 'common_prompt_diamond_insufficient' | 'SigInSendGift_4',
  ): void {
    const { store, track } = this
    const isBought = shownEvent(Track.premium) && !this.lockedTrack
    const { cost: prices, freeByRecharge: isFree } = termsOf(track)
    const [cost] = prices
    const total = isFree ? 0 : cost.dropNum * days.length
    const send = (): void => {
      if (ownedOf(cost) < total) tellLack({ ...cost, dropNum: total }, lacking)
      else SendActivity.__cs__p_activity_replenishreceivesigninprize({ activityID: track.m_atyID, days })
    }
    if (!days.length) hint('SigInSendGift_1')
    else if (store.isLocked(track)) SignInUnlockControl.getInstance().showScene(track)
    else if (isBought) send()
    else ask(word('SigInSendGift_3', total), 'pay', send)
  }
}
