import { AnimationSprite } from '@/common/render/AnimationSprite'
import { PanelControl } from '@/common/scene/PanelControl'
import { SoundControl } from '@/common/sound/SoundControl'
import { timer } from '@/engine/Timer'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { UI_ViewPvePlayChat } from '@/guicode/viewuicode/game_pve'
import { VOFriendControl } from '@/modules/game_social/panel_myfriend/vos/VOFriendControl'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { MeControl } from '@/modules/me_data/MeControl'
import type { PTCL_S_Fight_Expression } from '@/modules/protocol/fight'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { ItemExpressionTableData } from '@/staticdata/fashion'
import { ItemTableData } from '@/staticdata/items'
import { FightChatWordTableData } from '@/staticdata/monsters'
import { TweenControl } from '@/uikit/uikit_extension_core/tween/TweenControl'
import { single } from '@/utils/single'
import { CAMPS, Camp } from '../../base/kinds'
import { extras } from '../../base/seams/extras'
import { VOPveControl } from '../../base/vos/VOPveControl'
import { FightBattleMainControl } from '../../battle_mod/ui/panel_battle_main/FightBattleMainControl'
import { ServiceBattleControl } from '../../service/ServiceBattleControl'
import { emotesOf, quickWords, robotsEmote } from './quickTalk'
import { RobotMoment } from './robotMoments'
import { hudScenes } from './scenes'

const Said = { emote: 0, word: 1 } as const
const FEW_EMOTES = 4

const roleOf = (camp: number) => VOGameMatchControl.getInstance().getRoleAbstract(camp)
const battleId = (): number | undefined => VOGameMatchControl.getInstance().getMatchData()?.seedId[0]
const textOf = (row: FightChatWordTableData): string => word(row.text_word)

/** Emotes and quick words: bubbles beside both players' bars, and the list to pick from. */
export class PvePlayChatControl extends PanelControl<UI_ViewPvePlayChat> {
  static readonly getInstance = single(() => new PvePlayChatControl(UI_ViewPvePlayChat, hudScenes.bubbles))

  /** By camp: the emote that plays. */
  private readonly playing = new Map<number, AnimationSprite>()

  /** While it is not 0, nothing that the other player says is shown. */
  get muteType(): number {
    return Number(this.isOnStage && this.view.m_panel_expressionList.m_btn_mute.selected)
  }

  /** Whether the player is picking something to say. */
  get isListOpen(): boolean {
    return this.isOnStage && this.view.c_show_expressionList.page === 'list open'
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_expression.onClick(this, () => this.showList(true))
    this.view.m_panel_expression.onClick(this, () => this.showList(false))
    this.view.m_panel_expressionList.m_btn_mute.onClick(this, () =>
      game.setClientData(ClientSlot.mutedBattle, (this.muteType && battleId()) || 0),
    )
  }

  override updateOnShow(): void {
    const { view } = this
    const list = view.m_panel_expressionList
    const emotes = emotesOf(Camp.own)
    view.m_btn_expression.visible = !PageGlobals.getIOSShieldingRecharge()
    view.c_chat.pageIf('at the edge', VOPveControl.getInstance().isMythicPlus())
    list.c_num.pageIf('more than 4 emotes', emotes.length > FEW_EMOTES)
    list.m_list_expression.fill(emotes, (cell, id) => {
      cell.m_loader_icon.url = ItemTableData.getData(id)?.icon ?? ''
      cell.setClick(cell, () => this.say(Said.emote, id))
    })
    list.m_list_word.fill(quickWords(), (cell, row) => {
      cell.m_txt_word.text = textOf(row)
      cell.setClick(cell, () => this.say(Said.word, row.id))
    })
    this.showList(false)
    this.showMute()
    this.hear(VOFriendControl.getInstance(), 'FRIEND_BLACK_LIST_CHANGE', this.showMute)
    this.awaitRobot(RobotMoment.begun)
    this.hear(FightBattleMainControl.getInstance(), 'EVENT_LIVES', this.livesChanged)
  }

  override updateOnHide(): void {
    timer.clear(this, this.speakAsRobot)
    for (const camp of CAMPS) {
      const { emote, word, showEmote, showWord } = this.partsOf(camp)
      this.stopEmote(camp)
      showEmote.stop()
      showWord.stop()
      emote.visible = word.visible = false
    }
  }

  recieve_showExpression({ roleID, type, contentId }: PTCL_S_Fight_Expression): void {
    if (!MeControl.getInstance().isMe(roleID)) this.show(type, contentId, Camp.other)
  }

  showExpressionById(id: number, camp: number): void {
    const row = ItemExpressionTableData.getData(id)
    if (!row) return
    const { emote, showEmote, hideEmote } = this.partsOf(camp)
    const sprite = AnimationSprite.pool.getObj().reset(row.animationId).loop(1)
    this.stopEmote(camp)
    this.playing.set(camp, sprite)
    emote.displayObject.addChild(sprite).pos(emote.m_itemExpression.x, emote.m_itemExpression.y)
    sprite.addOnAnimationComplete({ onAnimationComplete: () => hideEmote.play(() => this.stopEmote(camp)) })
    TweenControl.getInstance().addNoStopTween(sprite)
    hideEmote.stop()
    showEmote.play()
    SoundControl.getInstance().playSoundById(row.soundId)
  }

  showChatWordById(id: number, camp: number): void {
    const row = FightChatWordTableData.getData(id)
    if (!row) return
    this.showChatWord(textOf(row), camp)
    SoundControl.getInstance().playSoundById(row.soundId)
  }

  showChatWord(text: string, camp: number): void {
    const { word, showWord, hideWord } = this.partsOf(camp)
    word.m_txt_word_down.text = word.m_txt_word_up.text = text
    hideWord.stop()
    showWord.play(() => hideWord.play())
  }

  /** Whom the player has blocked is muted too, also from the middle of a battle on. */
  private showMute(): void {
    this.view.m_panel_expressionList.m_btn_mute.selected =
      game.clientData(ClientSlot.mutedBattle) === battleId() ||
      VOFriendControl.getInstance().isBlocked(roleOf(Camp.other).showID)
  }

  private say(type: number, id: number): void {
    this.showList(false)
    this.show(type, id, Camp.own)
    extras.resetHelper()
    ServiceBattleControl.getInstance().request_fight_expression(type, id)
    if (type === Said.emote) this.awaitRobot(RobotMoment.spokenTo)
  }

  private livesChanged(camp: number, lives: number): void {
    if (camp === Camp.other && lives === 1) this.awaitRobot(RobotMoment.lastLife)
  }

  /** A later moment takes the place of one that still waits. */
  private awaitRobot(moment: number): void {
    if (!roleOf(Camp.other).bRobot) return
    const { emote, ms } = robotsEmote(moment)
    timer.once(ms, this, this.speakAsRobot, [emote])
  }

  private speakAsRobot(emote: number): void {
    this.show(Said.emote, emote, Camp.other)
  }

  private show(type: number, id: number, camp: number): void {
    if (!this.isOnStage || (camp === Camp.other && this.muteType)) return
    if (type === Said.emote) this.showExpressionById(id, camp)
    else if (type === Said.word) this.showChatWordById(id, camp)
  }

  private showList(isOpen: boolean): void {
    this.view.c_show_expressionList.pageIf('list open', isOpen)
  }

  private stopEmote(camp: number): void {
    const sprite = this.playing.get(camp)
    if (!sprite) return
    this.playing.delete(camp)
    TweenControl.getInstance().removeNoStopTween(sprite)
    AnimationSprite.pool.putObj(sprite)
  }

  private partsOf(camp: number) {
    const { view } = this
    const who = camp === Camp.own ? 'me' : 'other'
    return {
      emote: view[`m_panel_expressShow_${who}`],
      word: view[`m_panel_chatWord_${who}`],
      showEmote: view[`t_show_expression_${who}`],
      hideEmote: view[`t_hide_expression_${who}`],
      showWord: view[`t_show_chatWord_${who}`],
      hideWord: view[`t_hide_chatWord_${who}`],
    }
  }
}
