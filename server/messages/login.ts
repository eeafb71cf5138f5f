import { randomInt } from 'node:crypto'
import { clock } from '@/engine/clock'
import { login } from '@/modules/protocol/login'
import { answering } from '../answering'

const now = (): number => Math.floor(clock.date() / 1000)

export const messages = answering(login, {
  __cs__p_login_validate({ accountname, time, sign }, player) {
    const account = player.game.accounts.known(accountname, time, sign)
    if (account) player.enter(account)
    player.key = randomInt(1, 2 ** 32)
    return { key: player.key, serverUTCTime: now(), isSucceed: account ? 1 : 0 }
  },
  __cs__p_login_ping() {},
})
