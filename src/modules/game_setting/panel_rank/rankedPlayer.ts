import type { Outfit } from '@/modules/game_role_closet/dress'
import { MeControl } from '@/modules/me_data/MeControl'
import type { ShownPlayer } from '@/modules/panels/players'
import { Int64 } from '@/utils/Int64'
import type { RankRole } from './vos/rankList'

export const isMe = ({ roleid }: RankRole): boolean => String(roleid) === MeControl.getInstance().voRole.strId

/** A player of a rank list, for `showPlayer` and `showRank`. The own head leads nowhere. */
export const rankedPlayer = (role: RankRole): ShownPlayer => ({
  roleID: role.roleid && !isMe(role) ? Int64.of(role.id) : undefined,
  nickName: role.nickname,
  level: role.level,
  sex: role.sex ?? 0,
  headID: role.headid,
  headUrl: role.headurl,
  headFrameID: role.headframeid,
  sociatyName: role.sociatyname,
  hidesButtons: true,
})

/** What a player of a rank list wears, for `dress`. */
export const rankedOutfit = ({ fashionshow = {}, sex }: RankRole): Outfit => ({
  worn: new Map(
    Object.entries(fashionshow).map(([part, { fashionshowid }]) => [Number(part), fashionshowid]),
  ),
  sex,
})
