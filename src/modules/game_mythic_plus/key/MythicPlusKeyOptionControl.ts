import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { UI_ViewMythicPlusKeyOption } from '@/guicode/viewuicode/game_mythic_plus'
import { iconOf } from '@/modules/activitys/kit/showCost'
import { ask } from '@/modules/alert/ask'
import { hint } from '@/modules/hint/hint'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { showCostButton } from '@/modules/items/showCostButton'
import { canPay } from '@/modules/mall/purchases'
import { Tabs } from '@/modules/panels/Tabs'
import { SendRole } from '@/modules/protocol/role'
import { single } from '@/utils/single'
import { MythicPanel } from '../MythicPanel'
import { countOfItem, showKey, showKeyTabs } from '../parts'
import { mythicScenes } from '../scenes'
import { MythicPlusChangeKeyTipControl } from './MythicPlusChangeKeyTipControl'
import { MythicPlusKeyChangeControl } from './MythicPlusKeyChangeControl'

const ANY_KEY = 0

/** Another key, drawn or chosen; or the same one at a lower level. */
export class MythicPlusKeyOptionControl extends MythicPanel<UI_ViewMythicPlusKeyOption> {
  static readonly getInstance = single(
    () => new MythicPlusKeyOptionControl(UI_ViewMythicPlusKeyOption, mythicScenes.keyOption),
  )

  declare private tabs: Tabs<'random' | 'wish' | 'lower'>
  private wished = 0
  private lowered = 0

  private get cost(): readonly Drop[] {
    return { random: this.season.randCost, wish: this.season.wishCost, lower: [] }[this.tabs.current]
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    this.tabs = new Tabs(
      this,
      {
        random: { title: 'mythic_key_random' },
        wish: { title: 'mythic_key_wish' },
        lower: { title: 'mythic_key_lower' },
      },
      { list: view.m_list_tab, pages: view.c_type, fillsWidth: true },
    )
    view.m_btn_left.onClick(this, () => this.lowerTo(this.lowered - 1))
    view.m_btn_right.onClick(this, () => this.lowerTo(this.lowered + 1))
    for (const button of [view.m_btn_ensure, view.m_btn_lower]) button.onClick(this, this.ask)
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.wished = this.data.currKey
    this.lowerTo(this.data.keyLevel - 1)
    this.hear(this.store, 'KEY_CHANGED', () => {
      const before = this.store.role.cacheKeyInfo
      this.hideScene()
      if (before) MythicPlusKeyChangeControl.getInstance().openScene(before.key, before.level)
    })
  }

  protected override draw(): void {
    const { view, data } = this
    const [cost] = this.cost
    const [shard] = this.season.randCost
    const isLowering = this.tabs.current === 'lower'
    const key = this.tabs.current === 'wish' ? this.wished : data.currKey
    showKey(view.m_item_key, key, isLowering ? this.lowered : data.keyLevel)
    showKeyTabs(view.m_list_key, this.wished, chosen => {
      this.wished = chosen
      this.redraw()
    })
    view.m_loader_icon.url = iconOf(shard)
    view.m_txt_num.text = countOfItem(shard.dropID)
    if (cost) showCostButton(view.m_btn_ensure, cost)
    for (const button of [view.m_btn_ensure, view.m_btn_lower]) button.grayed = !!this.refusal
  }

  private lowerTo(level: number): void {
    this.lowered = Math.max(this.season.keyInitLevel, Math.min(level, this.data.keyLevel - 1))
    this.redraw()
  }

  private get refusal(): WordKey | undefined {
    const { isResting, currKey, keyLevel } = this.data
    const way = this.tabs.current
    // The next season begins with a new key.
    if (isResting) return 'mythic_plus_resting'
    if (way === 'wish' && this.wished === currKey) return 'mythic_key_own'
    return way === 'lower' && this.lowered >= keyLevel ? 'mythic_key_lowest' : undefined
  }

  private ask(): void {
    const { currKey, keyLevel } = this.data
    const way = this.tabs.current
    const key = { random: ANY_KEY, wish: this.wished, lower: currKey }[way]
    if (this.refusal) hint(this.refusal)
    else if (way === 'lower') this.askToLower()
    else if (canPay(this.cost))
      MythicPlusChangeKeyTipControl.getInstance().openScene(() => this.change(key, keyLevel))
  }

  /** Whoever wants no question before another key is asked all the same: it takes runs to get a level back. */
  private askToLower(): void {
    const { lowered } = this
    ask(word('mythic_key_ask_lower', lowered), 'lower', () => this.change(this.data.currKey, lowered))
  }

  private change(key: number, level: number): void {
    this.store.setKeyInfo(this.data.currKey, this.data.keyLevel)
    SendRole.__cs__p_role_mysticrealmkeytrans({ key, level })
  }
}
