/*
 * Offers a streamer three ways to play with a viewer and starts the one they tap. Each time the
 * panel draws, it builds a choice for versus, cooperation and the current event, carrying what the
 * row shows and what a tap does. A tap passes the shared guard, then the choice's own checks, and
 * ends either in a hint or in `invite`, which asks for a room through `startInvitationMatch`. The
 * panel doesn't close itself here; `studio` pops its scene once the room can be joined, or when
 * the stream ends.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { clock } from '@/engine/clock'
import { word } from '@/globals/word'
import { UI_ViewLiveShareInvitate } from '@/guicode/viewuicode/game_live'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import { FightType } from '@/modules/battle/base/fightTypes'
import { VOCoopActivityControl } from '@/modules/cooperationActivity/vos/VOCoopActivityControl'
import { cooperateWarned, hasBattles } from '@/modules/gameMatch/cooperation/mayCooperate'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { isComing } from '@/modules/panels/replies'
import { Enum_ACTIVITY_TYPE } from '@/modules/protocol/data/enum/activity'
import { match } from '@/modules/protocol/match'
import { single } from '@/utils/single'
import { liveScenes } from './scenes'
import { type LiveFight, startInvitationMatch } from './studio'

const GUARD_MS = 1000

interface Choice {
  readonly kind: 'versus' | 'cooperation' | 'event'
  /** The trophies that it needs, while the player lacks them. */
  readonly needs?: number
  readonly isClosed?: boolean
  /**
   * Checks again on its own whether play is possible, since a row that looks locked still takes
   * taps.
   */
  start(): void
}

type Invite = (fightType: LiveFight, params?: number[]) => void

function ofFunction(kind: Choice['kind'], id: number, start: () => void): Choice {
  const functions = NewOpenFunctionControl.getInstance()
  // A closed function without a config entry leaves `needs` undefined, so its row looks open; the
  // check in `start` still holds the tap back.
  return {
    kind,
    needs: functions.checkIsOpenBuildingOpenState(id) ? undefined : functions.getConfigTable(id)?.maxScore,
    start: () => functions.checkIsOpenAndShowMsg(id) && start(),
  }
}

function ofEvent(invite: Invite): Choice {
  const store = VOCoopActivityControl.getInstance()
  const activity = VOActivityControl.getInstance()
    .getVOActivitysByType(Enum_ACTIVITY_TYPE.ACTIVITY_TYPE_COOPERATION)
    .find(entry => entry.m_bBegin)
    ?.getRealVOActivityInfo()
  // With no event under way the row stays in the list, and a tap on it only gives the hint.
  if (!activity)
    return { kind: 'event', isClosed: true, start: () => hint('live_share_invitate_activity_close') }
  const needed = store.trophiesFor(activity.m_atyID)
  // Reaching the number is enough: with 500 needed, a score of 499 gives `needs` 500, and a score
  // of 500 gives undefined.
  return {
    kind: 'event',
    needs: MeControl.getInstance().voRole.score < needed ? needed : undefined,
    start() {
      if (!store.checkIsOpen(activity)) return
      store.curActivity = activity
      if (store.countsOf(activity.m_atyID).cooperationLeftNum > 0)
        invite(FightType.cooperationActivity, store.createRoomParam)
      else hint('share_room_fight_cooperation_number_not_enough')
    },
  }
}

/** The streamer chooses what to play with a viewer. */
export class LiveShareInvitateControl extends PanelControl<UI_ViewLiveShareInvitate> {
  static readonly getInstance = single(
    () => new LiveShareInvitateControl(UI_ViewLiveShareInvitate, liveScenes.invite),
  )

  /**
   * Shared by all rows, so a tap on one also holds back the others.
   */
  private guardedUntil = 0

  protected override draw(): void {
    const choices = [
      ofFunction('versus', FunctionId.friendBattles, () => this.invite(FightType.roomDuel)),
      ofFunction('cooperation', FunctionId.cooperation, () => {
        if (hasBattles()) cooperateWarned(() => this.invite(FightType.cooperation))
        else hint('share_room_fight_cooperation_number_not_enough')
      }),
      ofEvent(this.invite),
    ]
    this.view.m_listLiveShareInvitate.fill(choices, (row, { kind, needs, isClosed, start }) => {
      row.name = `invite_${kind}`
      row.c_state.page = kind
      // Closed wins over missing trophies. The test is for undefined, so a need of 0 would still
      // show the trophies page.
      row.c_lock.page = isClosed ? 'closed' : needs === undefined ? 'open' : 'trophies'
      row.m_text_cup.text = needs ?? ''
      row.m_txt_open.text = word('live_share_invitate_activity_close')
      row.setClick(row, () => {
        // A tap at 5000 sets the guard to 6000: one at 5999 is dropped without prolonging it, one
        // at 6000 counts.
        if (clock.date() < this.guardedUntil) return
        this.guardedUntil = clock.date() + GUARD_MS
        start()
      })
    })
  }

  /**
   * An arrow function in a field, because `ofEvent` receives it detached and it still needs this
   * panel as `this`.
   */
  private readonly invite: Invite = (fightType, params) => {
    startInvitationMatch(fightType, params)
    // A second room would close the first, to which viewers are then invited in vain.
    if (isComing(match.Match_Duel_Fight)) this.lockUntil(match.Match_Duel_Fight)
  }
}
