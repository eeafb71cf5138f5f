import { expect, test } from 'vitest'
import { FightType } from '@/modules/battle/base/fightTypes'
import { Job } from '@/modules/game_union/guildKinds'
import { PTCL_T_SceneInfo } from '@/modules/protocol/fight'
import type { Account } from '../server/accounts'
import { bind, hasGraduated, pairOf } from '../server/apprentices'
import { guildOf, jobOf, presidentOf } from '../server/guilds/guilds'
import { matches, openMatchOf } from '../server/matches/Match'
import { keepScene } from '../server/matches/scenes'
import { startMatch } from '../server/matches/start'
import { circle } from '../server/people'
import { worldOf } from '../server/roles'
import { now } from '../server/time'
import { guildWith, openToVisitors } from './play/visitors'

const { server, visitor } = await openToVisitors()

function end(account: Account): void {
  server.game.accounts.deleteAt(account, 1)
  // Whoever logs in next sets it off.
  server.game.accounts.login('next', 'one')
}

test('a role that is deleted leaves its friends and its guild, which the player next in rank leads', () => {
  const [ann, ben, cid] = ['Annabel', 'Benjamin', 'Cidney'].map(name => visitor(name).player.role)
  const [resident] = worldOf(ann).residents
  const guild = guildWith('Heirs', [ann, resident, ben, cid], [Job.president, Job.vice, Job.member, Job.vice])
  for (const one of [ben, cid]) circle(one).friends.push(ann.id)
  circle(ann).friends.push(ben.id, cid.id)

  const { account } = [...server.game.players.values()].find(({ chosen }) => chosen === ann)!
  end(account!)
  expect(worldOf(ben).find(ann.id)).toBeUndefined()
  expect([jobOf(ben), jobOf(cid), guildOf(ann), presidentOf(guild)]).toEqual([
    Job.member,
    Job.president,
    undefined,
    cid,
  ])
  expect([circle(ben).friends, circle(cid).friends]).toEqual([[], []])
  expect([...server.game.players.values()].some(({ chosen }) => chosen === ann)).toBe(false)
})

test('masters and apprentices are remembered as long as one of the two still plays', () => {
  const [master, pupil] = ['Magister', 'Scholar'].map(name => visitor(name))
  const { role } = master.player
  const world = worldOf(role)
  const [resident] = world.residents
  const memory = JSON.stringify(world.kept['shared apprenticeships'])
  for (const apprentice of [pupil.player.role, resident]) {
    bind(role, apprentice)
    Object.assign(pairOf(role)!, { until: now(), isGraduated: true })
  }
  end(master.player.account!)
  expect([hasGraduated(pupil.player.role), hasGraduated(resident, role)]).toEqual([true, false])
  end(pupil.player.account!)
  expect(JSON.stringify(world.kept['shared apprenticeships'])).toBe(memory)
})

test('a deleted role leaves no battle behind, and whoever was in it is free for the next', () => {
  const wish = { fightType: FightType.ladder, params: [], banPick: 0, arrayGroup: 0 }
  const [alone, rival, left] = ['Solitaria', 'Adversaria', 'Relicta'].map(name => visitor(name).player)
  const world = worldOf(left.role)
  const match = startMatch([{ role: alone.role, wish }])
  keepScene(world, match, new PTCL_T_SceneInfo())
  startMatch([
    { role: rival.role, wish },
    { role: left.role, wish },
  ])
  for (const { account } of [alone, rival]) end(account!)
  expect([matches(world), world.scenes, openMatchOf(left.role)]).toEqual([[], {}, undefined])
})

test('whatever they have joined, newcomers who go at once leave nothing in the data of their zone', () => {
  const world = worldOf(visitor('Permanentia').player.role)
  const before = JSON.stringify(world.kept)
  for (const name of ['Fugacia', 'Volatilia']) end(visitor(name).player.account!)
  expect(JSON.stringify(world.kept)).toBe(before)
})
