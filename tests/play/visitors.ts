import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, expect } from 'vitest'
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
