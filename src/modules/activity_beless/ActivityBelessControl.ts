import { clock } from '@/engine/clock'
import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import { type UI_itemGodOfWealth, UI_ViewActivityBeless } from '@/guicode/viewuicode/activity_beless'
import { refreshEvents } from '@/modules/activitys/events'
import { DrawCourse } from '@/modules/activitys/kit/DrawCourse'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showPurse } from '@/modules/activitys/kit/showCost'
import type { ItemBoneBase } from '@/modules/bone/ItemBoneBase'
import { hint } from '@/modules/hint/hint'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { tellLack } from '@/modules/item_datas/unclaimed'
import { openDiamondTopUp } from '@/modules/mall/mallWays'
import { activity } from '@/modules/protocol/activity'
import { game } from '@/modules/utils/game'
import {
  ActivityBenedictionRechargeTableDataUtils,
  ActivityBenedictionTableDataUtils,
} from '@/modules/utils/matches'
import { ownedOf } from '@/modules/utils/owned'
import { all } from '@/modules/utils/shapes'
import { ActivityBenedictionWorldTableData } from '@/staticdata/activityStages'
import { single } from '@/utils/single'
import { belessScenes } from './scenes'
import { VoActivityBelessControl } from './VoActivityBelessControl'

/** The player must own more than this of a blessing's second cost, though it takes no more. */
const LEAST_OWNED = 10
const PILE_SHOWN_MS = 250

interface God {
  readonly row: ActivityBenedictionWorldTableData
  readonly view: UI_itemGodOfWealth
  readonly bone: ItemBoneBase
}

const anyOf = <T>(list: readonly T[]): T | undefined => list[Math.floor(clock.random() * list.length)]

/** Three gods of wealth. The one who is asked leaves a pile of diamonds. */
export class ActivityBelessControl extends EventPage<UI_ViewActivityBeless> {
  static readonly getInstance = single(
    () => new ActivityBelessControl(UI_ViewActivityBeless, belessScenes.main),
  )

  private readonly store = VoActivityBelessControl.getInstance()
  private gods: God[] = []

  private get cost(): readonly Drop[] {
    return ActivityBenedictionTableDataUtils.getDataByActivityId(this.activityID)?.costItem ?? []
  }

  private get tokensLeftToday(): number {
    const most =
      ActivityBenedictionRechargeTableDataUtils.getDataByActivityId(this.activityID)?.dayMaxNum ?? 0
    return most - (this.store.belessdata?.dayGetNum ?? 0)
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    const rows = all(ActivityBenedictionWorldTableData)
    this.gods = [view.m_item_god_1, view.m_item_god_2, view.m_item_god_3].map((god, at) => ({
      row: rows[at],
      view: god,
      bone: god.m_bone_base as ItemBoneBase,
    }))
    for (const god of this.gods) god.view.onClick(this, () => this.bless(god))
    view.m_btn_recharge.onClick(this, openDiamondTopUp)
  }

  override updateOnShow(): void {
    this.keepSilent()
  }

  override updateOnHide(): void {
    timer.clear(this, this.showGodOfWealthTips)
    timer.clear(this, this.keepSilent)
  }

  protected override draw(): void {
    const { view } = this
    const record = this.store.belessdata
    // Who has earned the day's tokens would pay for one in vain.
    view.m_btn_recharge.visible = view.m_txt_source.visible = this.tokensLeftToday > 0
    view.m_txt_tips.visible = ownedOf(this.cost[0]) > 0
    showPurse(view.m_loader_prop_icon, view.m_txt_prop_num, this.cost[0])
    view.m_txt_award_num.text = record?.totalNum ?? 0
    view.m_txt_get_num.text = word('benediction_word_tips_1') + this.tokensLeftToday
    for (const god of this.gods) this.showGod(god, record?.benedictionInfo.getObj(god.row.id))
    this.showMultiplesLeft(record?.benedictionInfo.values ?? [])
  }

  /** With what he has left, if he has been asked. */
  private showGod({ row, view, bone }: God, reward: Drop | undefined): void {
    const count = reward?.dropNum ?? 0
    view.c_god_isshow.pageIf('gone', reward)
    view.c_dia_num.page = count < 100 ? 'small' : count < 300 ? 'middle' : 'large'
    view.m_txt_num.text = `+${count}`
    if (reward) bone.recover()
    else bone.update(row.staticID)
  }

  /** Each comes once in a round: what one god has given, the others no longer can. */
  private showMultiplesLeft(given: readonly Drop[]): void {
    const [, stake] = this.cost
    for (const times of this.activity.m_activityTableData.paramVec1)
      for (const { view } of this.gods)
        view.getChild(`strike_${times}`)!.visible = !given.some(
          ({ dropNum }) => dropNum === times * stake.dropNum,
        )
  }

  // --- sayings ---

  private showGodOfWealthTips(): void {
    const god = anyOf(this.gods.filter(({ view }) => view.c_god_isshow.page === 'stands'))
    if (god) {
      god.view.m_txt_beless_tips.text = word(anyOf(god.row.content) ?? '')
      god.view.c_show_tips.page = 'speaks'
    }
    timer.once(Number(word('benediction_word_continue')), this, this.keepSilent)
  }

  private keepSilent(): void {
    for (const { view } of this.gods) view.c_show_tips.page = 'silent'
    timer.clear(this, this.keepSilent)
    timer.once(Number(word('benediction_word_interval')), this, this.showGodOfWealthTips)
  }

  // --- a blessing ---

  private bless(god: God): void {
    const [token, second] = this.cost
    if (!ownedOf(token)) {
      const mayEarn = game.mayRecharge()
      const tomorrow = this.activity.isLastDay || !mayEarn ? 'refusal_limit' : 'benediction_upper_limit'
      return void hint(mayEarn && this.tokensLeftToday > 0 ? 'benediction_not_enough_num' : tomorrow)
    }
    if (ownedOf(second) <= LEAST_OWNED) return void tellLack({ ...second, dropNum: LEAST_OWNED + 1 })
    if (god.view.c_god_isshow.page === 'gone') return
    DrawCourse.getInstance().start(this, {
      message: activity.Activity_ReceiveBenediction,
      request: { activityID: this.activityID, pos: god.row.id },
      play: ({ rewards }, done) => {
        this.keepSilent()
        god.bone.update(god.row.hideID, true, () => {
          this.showGod(god, rewards[0])
          god.view.t_showDiaAwardAni.play(() => timer.once(PILE_SHOWN_MS, this, done))
        })
      },
      stop() {
        god.bone.recover()
        god.view.t_showDiaAwardAni.stop()
      },
      seen: refreshEvents,
    })
  }
}
