import type { Codec, Given, Message } from '@/common/net/Message'
import { NetMod } from '@/modules/battle/base/kinds'
import { fight } from '@/modules/protocol/fight'
import { role as roleMessages } from '@/modules/protocol/role'
import { answering, DONE, REFUSED, SILENCE } from '../answering'
import type { Feature } from '../features'
import { leaveForGood, settleForsaken } from '../matches/comeBack'
import { type Fight, fightOf } from '../matches/Fight'
import { openMatchOf, seatOf } from '../matches/Match'
import { keepUnseenEnd, noteSeenEnd, tellMissedEnd } from '../matches/missedEnd'
import type { Post } from '../matches/Post'
import { endRobotMatch, robotMatchOf, robotRoundsOf, takeReport } from '../matches/robotBattles'
import { keepScene, keptScene } from '../matches/scenes'
import { holdNumbers } from '../matches/soundNumbers'
import type { Player } from '../player'
import { tell, worldOf } from '../roles'
import { int64Of } from '../wire'

// The fight's messages: on the fight connection, and of a battle against a robot on the game connection.

/** Who is on a fight connection. */
const fighting = new WeakMap<Player, { readonly running: Fight; readonly post: Post }>()

/** Does something in the sender's fight. What comes of it is told by the fight; a connection that was replaced says nothing. */
function inFight(told: object, player: Player, work: (running: Fight, post: Post) => void) {
  const { running, post } = fighting.get(player) ?? {}
  if (running && post?.line === player) {
    holdNumbers(told)
    work(running, post)
  }
  return SILENCE
}

/** Passes a message on under its sender's true id. */
const relayed =
  <R>(message: Message & { reply: Codec<R> }) =>
  (told: object, player: Player) =>
    inFight(told, player, (running, post) =>
      running.relay.pass(post, message, { ...told, roleID: post.roleID } as Given<R>),
    )

const messages = answering(fight, {
  __cs__p_fight_role_login({ fightToken, roleID }, player) {
    const isTheirs = (each: Player) => each.isPresent && int64Of(each.role.id).equal(roleID)
    const { role, account, zone } = [...player.game.players.values()].find(isTheirs) ?? {}
    const match = role && player.path === '/fight' && !player.account ? openMatchOf(role) : undefined
    const seat = role && match?.isTold && match.netMod === NetMod.online ? seatOf(match, role) : undefined
    if (!seat || seat.token !== fightToken) return REFUSED
    const running = fightOf(worldOf(role!), match!)
    const post = running.postOf(seat)
    player.enter(account!, zone)
    fighting.set(player, { running, post })
    running.attendance.connect(post, player)
    return { ...DONE, roleID }
  },

  __cs__p_fight_loading_ready(told, player) {
    player.afterReply(() => {
      if (player.isPresent) beginRobotRounds(player)
      else inFight(told, player, (running, post) => running.ready(post))
    })
    return DONE
  },

  __cs__p_fight_monster_blood_sync: (told, player) =>
    inFight(told, player, (running, post) => running.damage(post, told)),
  __cs__p_fight_player_blood_sync: (told, player) =>
    inFight(told, player, (running, post) => running.arrivals.take(post, told)),
  __cs__p_fight_report_phase_result_to_fight({ data }, player) {
    inFight(data, player, (running, post) => running.waves.takeEnd(post, data))
  },
  __cs__p_fight_scene_sync_finish(told, player) {
    inFight(told, player, (running, post) => running.attendance.restored(post))
  },
  __cs__p_fight_report_result_to_fight({ data }, player) {
    inFight(data, player, (running, post) => running.ending.report(post, data))
  },
  __cs__p_fight_roguelike_end(told, player) {
    inFight(told, player, (running, post) => running.endAlone(post))
  },
  __cs__p_fight_fightkilltowerdetail() {},

  /** Its echo tells the sender how long the way takes. */
  __cs__p_fight_sp_sync(told, player) {
    relayed(fight.Fight_SP_SYNC)(told, player)
    return told
  },
  __cs__p_fight_random_tower_sync: relayed(fight.Fight_Random_Tower_SYNC),
  __cs__p_fight_mix_tower_sync: relayed(fight.Fight_Mix_Tower_SYNC),
  __cs__p_fight_level_tower_sync: relayed(fight.Fight_Level_Tower_SYNC),
  __cs__p_fight_expression: (told, player) =>
    inFight(told, player, (running, post) => running.relay.express(post, told)),
  __cs__p_fight_tower_state_sync: relayed(fight.Fight_Tower_State_SYNC),
  __cs__p_fight_effect_sync: relayed(fight.Fight_Effect_SYNC),
  __cs__p_fight_monster_info_sync: relayed(fight.Fight_Monster_Info_SYNC),
  __cs__p_fight_meteor_position_sync: relayed(fight.Fight_Meteor_Position_SYNC),
  __cs__p_fight_chat_mute_config_sync: (told, player) =>
    inFight(told, player, (running, post) => running.relay.voice(post, told.muteConfig)),
  __cs__p_fight_notice_other_effect_sync: relayed(fight.Fight_Notice_Other_Effect_SYNC),
  __cs__p_fight_monster_position_sync: relayed(fight.Fight_Monster_Position_SYNC),

  __cs__p_fight_scene_sync: (told, player) =>
    inFight(told.roleID, player, (running, post) => running.attendance.takeScene(post, told)),

  __cs__p_fight_give_up(told, player) {
    const match = player.isPresent ? robotMatchOf(player.role) : undefined
    if (match) endRobotMatch(player.role, match, false)
    inFight(told, player, (running, post) => running.giveUp(post))
  },

  __cs__p_fight_fightselectcurrentgroup({ arrayID }, player) {
    const { running, post } = fighting.get(player) ?? {}
    const match = player.isPresent ? robotMatchOf(player.role) : undefined
    const rounds = match ? robotRoundsOf(player.role, match) : running?.rounds
    const seat = match ? seatOf(match, player.role) : post?.line === player ? post.seat : undefined
    if (!seat || !rounds?.mayChoose(seat, arrayID)) return REFUSED
    player.afterReply(() => rounds.choose(seat, arrayID))
    return { ...DONE, roleID: int64Of(seat.fighter.id), arrayID }
  },

  __cs__p_fight_report_result_to_logic: ({ data }, { role }) => (takeReport(role, data) ? DONE : REFUSED),
})

/** A match of several rounds against a robot is loaded, for the first time or again. */
function beginRobotRounds({ role }: Player): void {
  const match = robotMatchOf(role)
  const rounds = match && robotRoundsOf(role, match)
  if (!match || !rounds?.isFighting) {
    rounds?.openChoice()
    return
  }
  tell(role, fight.Fight_FightBattleArrayDataSync, rounds.state())
  tell(role, fight.Fight_Scene_SYNC, keptScene(worldOf(role), match))
  tell(role, fight.Fight_FightStart, {})
}

const robotScenes = answering(roleMessages, {
  /** The seeds tell which match it is of. */
  __cs__p_role_uploadrobotfightscene({ fightScene, seedId }, { role }) {
    const match = robotMatchOf(role)
    if (match && String(match.seeds) === String(seedId)) keepScene(worldOf(role), match, fightScene)
  },
})

export const feature: Feature = {
  messages: [...messages, ...robotScenes],
  welcome: role => settleForsaken(worldOf(role)),
  heartbeat: noteSeenEnd,
  returned: tellMissedEnd,
  farewell: keepUnseenEnd,
  deleted: leaveForGood,
}
