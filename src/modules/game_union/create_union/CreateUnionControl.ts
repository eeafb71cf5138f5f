import { PanelControl } from '@/common/scene/PanelControl'
import { secondsUntil } from '@/common/time/serverClock'
import { clock } from '@/engine/clock'
import { word } from '@/globals/word'
import { type UI_ItemUnionNumericInput, UI_ViewCreateUnion } from '@/guicode/viewuicode/game_union'
import { ask } from '@/modules/alert/ask'
import { perRole } from '@/modules/gamestate/perRole'
import { hint } from '@/modules/hint/hint'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { showCostButton } from '@/modules/items/showCostButton'
import { canPay } from '@/modules/mall/purchases'
import { askBeforeLoss } from '@/modules/panels/askBeforeLoss'
import { type PTCL_C_Sociaty_RoleCreateSociaty, SendSociaty } from '@/modules/protocol/sociaty'
import { SociatyFlagTableDataUtils } from '@/modules/utils/guild'
import { setting } from '@/modules/utils/setting'
import { EventUIExtension } from '@/uikit/uikit_extension_core/EventUIExtension'
import { UINumericInput } from '@/uikit/uikit_extension_core/UINumericInput'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { fitsWidth } from '@/utils/textWidth'
import { UnionChooseFlagControl } from '../choose_flag/UnionChooseFlagControl'
import { dropOfSetting } from '../dropOfSetting'
import { ENTER_SCORE, EnterType, MOST_WIDTH } from '../guildKinds'
import { limitWidth } from '../limitWidth'
import { guildScenes } from '../scenes'
import { enterTypeName, showFlag } from '../showGuild'
import type { VOSociatyData } from '../vo/VOSociatyData'
import { VOUnionControl } from '../vo/VOUnionControl'

type Charter = Readonly<PTCL_C_Sociaty_RoleCreateSociaty>

/** The steppers move by hundreds, so the enter type stands in its one as so many hundreds. */
const STEP = 100

const FIELDS = ['sociatyName', 'sociatyNotice', 'sociatyFlag', 'enterScore', 'enterType'] as const

const foundingCost = (): Drop => dropOfSetting('sociaty_create_cost')

function newCharter(): Charter {
  const flags = SociatyFlagTableDataUtils.getAllChooseFlag()
  const { id } = flags[Math.floor(clock.random() * flags.length)]
  const rule = { enterType: EnterType.free, enterScore: ENTER_SCORE.least }
  return { sociatyName: '', sociatyNotice: '', sociatyFlag: id, ...rule }
}

const charterOf = (guild: VOSociatyData): Charter => ({
  sociatyName: guild.sociatyName,
  sociatyNotice: guild.sociatyNotice,
  sociatyFlag: guild.sociatyFlag,
  enterType: guild.enterType,
  enterScore: guild.enterScore,
})

function stepper(view: UI_ItemUnionNumericInput, least: number, most: number): UINumericInput {
  const input = new UINumericInput()
  input.resetComponent(view)
  input.setMaxValue(most)
  input.setMinValue(least)
  input.setEnableRepeat = true
  return input
}

/** Founds a guild, or changes the own one. */
export class CreateUnionControl extends PanelControl<UI_ViewCreateUnion> {
  static readonly getInstance = single(() => new CreateUnionControl(UI_ViewCreateUnion, guildScenes.create))

  private readonly store = VOUnionControl.getInstance()
  private flag = 1
  /** What the player has not changed is still as it stands here. */
  declare private given: Charter
  declare private score: UINumericInput
  declare private rule: UINumericInput
  /** Of a guild that was not founded yet: closing the form loses nothing. */
  private readonly begun = perRole(() => ({ charter: undefined as Charter | undefined }))

  override initOnceWhenOnShow(): void {
    const { view } = this
    this.score = stepper(view.m_item_join_score, ENTER_SCORE.least, ENTER_SCORE.most)
    this.rule = stepper(view.m_item_join_conditions, EnterType.free * STEP, EnterType.forbid * STEP)
    view.m_item_join_conditions.on(EventUIExtension.NUMBER_CHANGE, this, this.redraw)
    view.m_input_name.on('input', this, () => limitWidth(view.m_input_name, MOST_WIDTH.typedName))
    view.m_input_notice.on('input', this, this.limitNotice)
    view.m_btn_other_flag.onClick(this, () =>
      UnionChooseFlagControl.getInstance().openScene(this.flag, flag => {
        this.flag = flag
        this.redraw()
      }),
    )
    view.m_btn_create_union.onClick(this, this.create)
    view.m_btn_save.onClick(this, this.save)
    // An officer may lose the right while the form is open.
    askBeforeLoss(this, () => this.store.may('modifySociaty') && this.changed.length > 0)
  }

  override updateOnShow(): void {
    const { store } = this
    const { isMember, ServiceVOSociatyData: guild } = store
    this.given = guild ? charterOf(guild) : (this.begun.charter ?? newCharter())
    this.fill(this.given)
    this.score.enableLongPress = this.rule.enableLongPress = true
    this.watch(store, 'CHANGE_UNION_BASICDATA')
    this.hear(store, 'CHANGE_UNION_DATA', this.follow)
    this.hear(store, 'UNION_SAVED', this.hideScene)
    // A player who is about to found a guild may be admitted to another.
    this.hear(store, 'CHANGE_UNION_BASICDATA', () =>
      store.isMember === isMember ? store.requestServiceUnion() : this.hideScene(),
    )
    store.requestServiceUnion()
  }

  override updateOnHide(): void {
    this.score.enableLongPress = this.rule.enableLongPress = false
    this.begun.charter = this.store.isMember ? undefined : this.charter
  }

  protected override draw(): void {
    const { view, store } = this
    view.c_state.page = !store.isMember ? 'found' : store.may('modifySociaty') ? 'change' : 'look'
    showFlag(view.m_item_loder_union, {
      sociatyFlag: this.flag,
      sociatyLevel: store.sociatySynData.sociatyLevel || 1,
    })
    showCostButton(view.m_btn_create_union, foundingCost())
    view.m_item_join_conditions.m_txt_plugs_title_1.text = enterTypeName(this.charter.enterType)
  }

  private fill({ sociatyName, sociatyNotice, sociatyFlag, enterScore, enterType }: Charter): void {
    this.flag = sociatyFlag
    this.view.m_input_name.text = sociatyName
    this.view.m_input_notice.text = sociatyNotice
    // Older guilds may ask for less than a new one.
    this.score.setMinValue(Math.min(this.given.enterScore, ENTER_SCORE.least))
    this.score.setValue(enterScore)
    this.rule.setValue(enterType * STEP)
    this.limitNotice()
  }

  /** Another officer may have saved since the guild was fetched: saving this form must not undo that. */
  private follow(): void {
    const { store, given, charter, changed } = this
    if (!store.ServiceVOSociatyData) return
    const now = charterOf(store.ServiceVOSociatyData)
    const news = FIELDS.filter(field => now[field] !== given[field] && !changed.includes(field))
    this.given = now
    if (!news.length) return
    this.fill({ ...charter, ...Object.fromEntries(news.map(field => [field, now[field]])) })
    this.redraw()
  }

  private limitNotice(): void {
    const { m_input_notice, m_txt_input_words } = this.view
    limitWidth(m_input_notice, setting('union_notice_max_width'), m_txt_input_words)
  }

  private get charter(): Charter {
    return {
      sociatyName: this.view.m_input_name.text.trim(),
      sociatyNotice: this.view.m_input_notice.text.trim(),
      sociatyFlag: this.flag,
      enterScore: this.score.getCurrentValue(),
      enterType: this.rule.getCurrentValue() / STEP,
    }
  }

  private get changed(): (keyof Charter)[] {
    const { charter, given } = this
    return FIELDS.filter(field => charter[field] !== given[field])
  }

  private isFilledIn(): boolean {
    const { sociatyName, sociatyNotice } = this.charter
    if (!sociatyName) hint('union_no_iput_name')
    else if (!sociatyNotice) hint('union_no_iput_notice')
    return !!sociatyName && !!sociatyNotice
  }

  private create(): void {
    const { charter } = this
    if (!this.isFilledIn()) return
    if (!fitsWidth(charter.sociatyName, MOST_WIDTH.name)) hint('union_create_name_len_max')
    else if (!fitsWidth(charter.sociatyNotice, MOST_WIDTH.notice)) hint('union_create_notice_len_max')
    else if (canPay([foundingCost()])) SendSociaty.__cs__p_sociaty_rolecreatesociaty(charter)
  }

  private save(): void {
    const { charter } = this
    const guild = this.store.ServiceVOSociatyData
    if (!guild || !this.isFilledIn()) return
    const renameAt = guild.modifyTime + setting('sociaty_modify_cd_time')
    const wait = secondsUntil(renameAt)
    const send = (): void => SendSociaty.__cs__p_sociaty_rolemodifysociaty(charter)
    if (charter.sociatyName === guild.sociatyName) send()
    else if (wait > 0) hint('txt_union_modify_time', TimeUtils.formater3(wait))
    else ask(word('union_rename_ask'), 'save', send)
  }
}
