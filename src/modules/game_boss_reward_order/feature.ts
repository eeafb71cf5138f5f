/*
 * Plugs the bounty boss mode into the mode list, the rooms, the chat and the end of a cooperative
 * battle. The score needed to enter is read from one setting, which serves both the yes-or-no
 * checks and the text of the lock. The mode's sync asks the server for the progress. The reply is
 * stored under the running activity, and the card reads it from there.
 */
import { word } from '@/globals/word'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { ask } from '@/modules/alert/ask'
import { FightType } from '@/modules/battle/base/fightTypes'
import { coopEndHooks } from '@/modules/battle/public_ui/panel_pvp_end_cooperation/coopEndHooks'
import { chatHooks } from '@/modules/chat/chatHooks'
import { roomHooks } from '@/modules/gameMatch/panel_room/roomHooks'
import { addMode, comeBackToMode } from '@/modules/playassemble/addMode'
import { EntryGroup } from '@/modules/playassemble/entryGroups'
import { fact } from '@/modules/playassemble/factIcons'
import type { ModeCard } from '@/modules/playassemble/modes'
import { checkScore, scoreLock } from '@/modules/playassemble/scoreLock'
import { dateText } from '@/modules/playassemble/times'
import { RecieveRole, SendRole } from '@/modules/protocol/role'
import { bountySetting, VOBossRewardOrderControl } from './vos/VOBossRewardOrderControl'

const store = VOBossRewardOrderControl.getInstance
const hasScore = (): boolean => checkScore(bountySetting('score'))

function lock(): string | undefined {
  const needed = bountySetting('score')
  // With enough score the falsy result of scoreLock passes through, and callers take that as open.
  return scoreLock(needed) && word('txt_boss_reward_order_need_score', needed)
}

function card({ m_atyID, m_beginTime, endTime }: VOActivityInfo): ModeCard {
  const { killBossNum, helpKillBossNum } = store().getData(m_atyID)
  // The end is exclusive: taking 1 off lets an activity that ends at midnight show its last day.
  // The facts read as reached/goal, such as 3/10.
  return {
    dates: word('txt_boss_reward_order_enter_text', dateText(m_beginTime), dateText(endTime - 1)),
    facts: [
      fact('wins', `${killBossNum}/${bountySetting('kill_num')}`),
      fact('help', `${helpKillBossNum}/${bountySetting('help_kill_num')}`),
    ],
    lock: lock(),
  }
}

export function plugIn(): void {
  addMode(EntryGroup.bounty, {
    store: store(),
    // The page's code is loaded only when the page is asked for.
    page: async () => (await import('./panel_main/BossRewardOrderMainControl')).BossRewardOrderMainControl,
    sync: () => SendRole.__cs__p_role_syncbossrewardorder({}),
    mayEnter: hasScore,
    lacks: lock,
    card,
  })
  roomHooks.modes[FightType.bountyBoss] = {
    // A function, so the parameters are read when a room is made and not when the mode is plugged
    // in.
    createParams: () => store().createRoomParam,
    isPlayable: () => !lock(),
    mayJoin: hasScore,
    warnGuest(_, join) {
      // A guest whose helping goal is already met has to confirm first, and join runs from the
      // dialog. Others join at once.
      if (store().hasAllForHelping) ask(word('bounty_all_helped'), 'help', join)
      else join()
    },
  }
  chatHooks.roomFields[FightType.bountyBoss] = () => ({ chatParam2: store().createRoomParam[0] })
  coopEndHooks.endings[FightType.bountyBoss] = { opened: () => comeBackToMode(EntryGroup.bounty) }

  RecieveRole.handle({
    __sc__p_role_syncbossrewardorder({ bossRewardOrder }) {
      const activity = VOActivityControl.getInstance().running(EntryGroup.bounty)
      // With no bounty activity running there is no id to store the progress under, so the reply
      // is dropped.
      if (activity) store().put(activity.m_atyID, bossRewardOrder)
    },
  })
}
