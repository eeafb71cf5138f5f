import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, expect } from 'vitest'
import { EnterType, Job } from '@/modules/game_union/guildKinds'
import { foundGuild, type Guild } from '../../server/guilds/guilds'
import type { Role } from '../../server/roles'
import { Stranger } from './Stranger'
import { testServer } from './testServer'

/** A server for the tests of one file. Its visitors have come into the game, and play without a client. */
export async function openToVisitors() {
  const home = mkdtempSync(join(tmpdir(), 'visitors-'))
  const server = await testServer(home)
  afterAll(async () => {
    await server.stop()
    rmSync(home, { recursive: true })
  })
  return {
    server,
    visitor(name: string, zone?: number): Stranger {
      const one = new Stranger(server.game, name, zone)
      expect(one.enter()).toBe(true)
      return one
    },
  }
}

/** Founds a guild that anybody may join. The first of its members leads it; `jobs` are theirs in the same order. */
export function guildWith(
  name: string,
  members: readonly Role[],
  jobs: readonly number[] = [Job.president],
): Guild {
  const guild = foundGuild(members[0], {
    ...{ name, notice: '', flag: 1 },
    ...{ enterType: EnterType.free, enterScore: 0 },
  })
  guild.members = members.map(({ id }, at) => ({
    ...{ id, joined: 0, contribution: 0 },
    job: jobs[at] ?? Job.member,
  }))
  return guild
}
