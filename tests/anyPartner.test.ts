import { format } from 'node:util'
import { afterAll, expect, test } from 'vitest'
import type { Message } from '@/common/net/Message'
import { report } from '@/engine/report'
import { FightType } from '@/modules/battle/base/fightTypes'
import type { Structure } from '@/modules/protocol/data/struct'
import { fight } from '@/modules/protocol/fight'
import { match } from '@/modules/protocol/match'
import { Dice } from '../server/dice'
import { openMatchOf, seatOf } from '../server/matches/Match'
import { int64Of } from '../server/wire'
import { Duelist } from './play/Duelist'
import { Forger } from './play/Forger'
import { Stranger } from './play/Stranger'
import { veteran } from './play/startGame'

// To look further: SEED=7 npm test -- anyPartner

const { SEED = '1' } = process.env
const chance = new Dice(`partner ${SEED}`)
const game = await veteran()
afterAll(() => game.stop())

/** What doesn't end the battle. */
const sayings = Object.entries<Message>(fight).filter(
  ([name, { id, request }]) =>
    request && id > fight.Fight_Role_Login.id && !/Give_Up|End|Report|Player_Blood/.test(name),
)

test(`whatever a partner's client says, the battle goes on (seed ${SEED})`, async () => {
  const { role, game: server } = game.onServer
  const partner = new Stranger(server, 'Partner')
  partner.enter()
  partner.ask(match.Match_Fight, { fightType: FightType.cooperation })
  await game.tap('ButtonHomeCooperate')
  await new Duelist(game).confirm('ViewSelectCooperation', 'btn_quick')
  const found = await game.until('a match', () => openMatchOf(role)).then(() => openMatchOf(role)!)
  const ids = [role, partner.player.role].map(({ id }) => int64Of(id))

  const forger = new Forger(chance)
  forger.present = ids
  const end = new Stranger(server, 'Partner in battle', 3, '/fight')
  let isAsked = false
  end.listen = id => {
    isAsked ||= id === fight.Fight_Help_Scene_SYNC.id
  }
  const { token } = seatOf(found, partner.player.role)
  end.ask(fight.Fight_Role_Login, { fightToken: token, roleID: ids[1] })
  end.ask(fight.Fight_Loading_Ready, {})
  await game.see('random_dice_me')
  await game.seeNo('ViewGameSubloading')

  const faults = new Set<string>()
  report.error = (where, error) => void faults.add(format(where, error))
  for (let count = 1; count <= 400; count++) {
    const [, { id, request }] = chance.anyOf(sayings)
    end.askBytes(id, request!.encode(forger.request(request as Structure)))
    if (isAsked)
      end.ask(fight.Fight_Scene_SYNC, {
        ...forger.request(fight.Fight_Scene_SYNC.request as never),
        roleID: ids[0],
      })
    isAsked = false
    // A page that was hidden asks its partner for the battle.
    game.isFrozen = count % 40 === 0
    for (let beat = 0; beat < (game.isFrozen ? 30 : 1); beat++) {
      end.ask(fight.Fight_Monster_Blood_SYNC, {})
      await game.wait(game.isFrozen ? 200 : 50)
    }
  }
  game.isFrozen = false
  expect([...faults]).toEqual([])
})
