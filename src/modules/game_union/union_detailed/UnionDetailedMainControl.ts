import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import type { VOCDTime } from '@/common/cdmgr/VOCDTime'
import { UI_ViewUnionDetailedMain } from '@/guicode/viewuicode/game_union'
import { MeControl } from '@/modules/me_data/MeControl'
import { Tabs } from '@/modules/panels/Tabs'
import { single } from '@/utils/single'
import { GuildPanel } from '../GuildPanel'
import { signInPrizes } from '../guildChests'
import { guildScenes } from '../scenes'
import { UnionDanBoxControl } from '../union_box/UnionDanBoxControl'
import { UnionShopControl } from '../union_shop/UnionShopControl'
import { VOUnionBoxControl } from '../vo/VOUnionBoxControl'
import { SEASON_CD } from '../vo/VOUnionControl'
import { isLuckFull } from '../vo/VOUnionShopControl'
import { SortType } from './memberOrder'
import { UnionMembersControl } from './UnionMembersControl'
import { UnionSignInControl } from './UnionSignInControl'

/** All about the own guild. */
export class UnionDetailedMainControl extends GuildPanel<UI_ViewUnionDetailedMain> {
  static readonly getInstance = single(
    () => new UnionDetailedMainControl(UI_ViewUnionDetailedMain, guildScenes.details),
  )

  private readonly boxes = VOUnionBoxControl.getInstance()
  declare private members: UnionMembersControl
  declare private tabs: Tabs<'members' | 'signIn' | 'boxes' | 'shop'>

  override initOnceWhenOnShow(): void {
    const { view } = this
    const signIn = new UnionSignInControl(view.m_item_sign_in)
    this.members = new UnionMembersControl(view.m_item_members)
    this.tabs = new Tabs(this, {
      members: {
        button: view.m_tab_members,
        part: this.members,
        redPoint: () => this.guilds.unionApplyRedPoint,
      },
      signIn: {
        button: view.m_tab_sign_in,
        part: signIn,
        redPoint: () => this.guilds.canSignIn,
        prizes: signInPrizes,
      },
      boxes: {
        button: view.m_tab_boxes,
        part: new UnionDanBoxControl(view.m_item_union_box),
        prizes: () => this.boxes.duePrizes,
      },
      shop: {
        button: view.m_tab_shop,
        part: new UnionShopControl(view.m_item_union_shop),
        redPoint: isLuckFull,
      },
    })
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.members.m_sort_type = SortType.first
    this.watch(this.guilds, 'CHANGE_UNION_DATA', 'CHANGE_UNION_BASICDATA', 'CHANGE_UNION_APPLY_LIST')
    this.watch(this.boxes, 'BOX_CHANGE')
    this.watch(MeControl.getInstance(), 'RESORCE_CHANGE')
    this.hear(GameCDControl.getInstance(), SEASON_CD, this.followSeason)
    this.keepFresh(() => this.guilds.refresh())
    this.tabs.openLit(this.tabs.current)
  }

  /** Whichever tab is open, all that it shows belongs to the season. */
  private followSeason({ leftSecond }: VOCDTime): void {
    if (leftSecond) return
    this.guilds.requestServiceUnion()
    this.hideScene()
  }
}
