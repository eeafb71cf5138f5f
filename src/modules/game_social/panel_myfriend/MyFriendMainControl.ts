import { word } from '@/globals/word'
import type { UI_ViewMyFriend } from '@/guicode/viewuicode/game_social'
import { mayInvite, openBondedFriends } from '@/modules/deedfriend/deedFriendWays'
import { VODeedFriendControl } from '@/modules/deedfriend/vos/VODeedFriendControl'
import { fetchProfile, lookUp } from '@/modules/gameRole/profileWays'
import { PartControl } from '@/modules/panels/PartControl'
import { isComing } from '@/modules/panels/replies'
import { standBelow } from '@/modules/panels/standBelow'
import { Tabs } from '@/modules/panels/Tabs'
import { SendFightLog } from '@/modules/protocol/fightlog'
import { myfriend, PTCL_T_Friend_Base, SendMyFriend } from '@/modules/protocol/myfriend'
import { settingText } from '@/modules/utils/setting'
import { searchFrom } from '../people'
import { FriendApplyControl } from './FriendApplyControl'
import { type Standing, showFriend } from './showFriend'
import { type VOFriendBaseInfo, VOFriendControl } from './vos/VOFriendControl'

const LISTS = [myfriend.Friend_GetGoodFriend, myfriend.Friend_GetApplyData, myfriend.Friend_GetBlackList]

/** What each tab shows only the server knows. */
const QUESTIONS = {
  list: () => SendMyFriend.__cs__p_friend_getgoodfriend({}),
  add: askForRecommended,
  black: () => SendMyFriend.__cs__p_friend_getblacklist({}),
}

/** Friends, the search for new ones, and the black list. */
export class MyFriendMainControl extends PartControl<UI_ViewMyFriend> {
  private readonly store = VOFriendControl.getInstance()
  declare private tabs: Tabs<keyof typeof QUESTIONS>

  override initOnceWhenOnShow(): void {
    const { view, store } = this
    const opened = (): void => this.begin()
    this.tabs = new Tabs(
      this,
      {
        list: { title: 'friend_tab_list', opened },
        add: { title: 'friend_tab_add', opened },
        black: { title: 'friend_tab_black', opened },
      },
      { list: view.m_list_tab, fillsWidth: true, pages: view.c_btn_state },
    )
    view.m_btn_search.onClick(this, this.search)
    view.m_txt_input.on('enter', this, this.search)
    view.m_btn_friend_request.onClick(this, () => FriendApplyControl.getInstance().scene.showScene())
    view.m_btn_invite.onClick(this, openBondedFriends)
    this.redPoint(view.m_btn_friend_request, () => store.applyFriendNum)
    this.redPoint(view.m_btn_invite, () => VODeedFriendControl.getInstance().hasPrizes)
  }

  override updateOnShow(): void {
    this.watch(
      this.store,
      'FRIEND_CHANGE',
      'FRIEND_BLACK_LIST_CHANGE',
      'FRIEND_SREACH_CHANGE',
      'FRIEND_APPLY_LIST_CHANGE',
      'FRIEND_RECOMMENDED_LIST',
    )
    this.hear(this.store, 'FRIEND_CHANGE', this.refill)
    this.watch(VODeedFriendControl.getInstance(), 'DEED_FRIEND_CHANGE')
    this.view.m_btn_invite.visible = mayInvite() || VODeedFriendControl.getInstance().hasPrizes
    this.tabs.open('list')
    fetchProfile()
  }

  protected override draw(): void {
    const { view, store, people } = this
    const standingOf = ({ showID }: VOFriendBaseInfo): Standing => {
      if (store.isBlocked(showID)) return 'blocked'
      // A second tap on "Add" must not open a chat.
      const isJustAsked = this.tabs.current === 'add' && store.SendFriendApply.has(showID)
      return store.getGoodFriendByID(showID) && !isJustAsked ? 'friend' : 'stranger'
    }
    view.m_txt_friend_num.text = `${store.getGoodFriendLength()}/${settingText('friend_max_friend_list_num')}`
    view.m_list_people.fill(people, (row, one) => showFriend(row, one, standingOf(one)))
    standBelow(view.m_host, view.m_list_people)
    view.c_empty.pageIf('people', people.length || LISTS.some(isComing))
    view.m_txt_null.text = word(`friend_empty_${this.tabs.current}`)
  }

  private get people(): VOFriendBaseInfo[] {
    const { store, tabs } = this
    if (tabs.current === 'list') return store.getMyFriendList()
    if (tabs.current === 'black') return store.friendBlackList
    const { found } = store
    // Only a friend's own record tells when they were last there.
    return found ? [store.getGoodFriendByID(found.showID) ?? found] : store.MyFriendRecommended
  }

  /** A tab begins afresh. */
  private begin(): void {
    this.store.forgetApplied()
    this.store.found = undefined
    this.view.m_txt_input.text = ''
    this.view.m_list_people.scrollPane?.scrollToTop()
    this.keepFresh(this.ask)
  }

  private ask(): void {
    QUESTIONS[this.tabs.current]()
  }

  /** Whoever has added all who were suggested would think that there is nobody else. */
  private refill(): void {
    const { tabs, people, store } = this
    const isAsked = ({ showID }: VOFriendBaseInfo): boolean => store.SendFriendApply.has(showID)
    if (tabs.current === 'add' && people.every(isAsked)) SendMyFriend.__cs__p_friend_getapplydata({})
  }

  private search(): void {
    searchFrom(this.view.m_txt_input, showID =>
      lookUp(showID, found => {
        this.store.found = Object.assign(new PTCL_T_Friend_Base(), found)
      }),
    )
  }
}

function askForRecommended(): void {
  SendFightLog.__cs__p_role_get_fight_record_cooperation({})
  SendFightLog.__cs__p_role_get_fight_record_battle({})
  SendMyFriend.__cs__p_friend_getapplydata({})
}
