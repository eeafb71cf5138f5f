import { Dispatcher } from '@/engine/Dispatcher'
import { hint } from '@/modules/hint/hint'
import { type PTCL_S_Role_OldFriendGetBindPlayerInfo, SendRole } from '@/modules/protocol/role'
import { single } from '@/utils/single'

/**
 * Looks up whose invite code the player has typed. "FRIEND_FOUND" comes with that player. Only the server says that a
 * code is unknown: a slow line doesn't mean so.
 */
export class VoReturnPlayerControl extends Dispatcher<'FRIEND_FOUND'> {
  static readonly getInstance = single(() => new VoReturnPlayerControl())

  requestOldFriendGetBindPlayerInfo(code: string): void {
    if (code) SendRole.__cs__p_role_oldfriendgetbindplayerinfo({ code })
    else hint('old_friends_code_blank')
  }

  responesOldFriendGetBindPlayerInfo(reply: PTCL_S_Role_OldFriendGetBindPlayerInfo): void {
    if (reply.errCode) hint('player_id_imput_tips')
    else this.event('FRIEND_FOUND', reply)
  }
}
