import type { Structure } from '../../src/modules/protocol/data/struct'
import {
  PTCL_C_Fight_Random_Tower_SYNC,
  PTCL_S_Fight_Monster_Blood_SYNC,
  PTCL_S_Fight_Monster_Info_SYNC,
  PTCL_S_Fight_SP_SYNC,
} from '../../src/modules/protocol/fight'
import { PTCL_S_Role_SynRoleData } from '../../src/modules/protocol/login'
import type { Figure } from '../bench'
import { Samples } from '../protocol/samples'

const ROUNDS = 20

/** The role's data, and a battle's usual messages. */
export async function bench(): Promise<Figure[]> {
  const battle = [
    PTCL_C_Fight_Random_Tower_SYNC,
    PTCL_S_Fight_SP_SYNC,
    PTCL_S_Fight_Monster_Info_SYNC,
    PTCL_S_Fight_Monster_Blood_SYNC,
  ]
  return [
    ...measure('role data', [PTCL_S_Role_SynRoleData], 30, 50),
    ...measure('battle messages', battle, 2, 5000),
  ]
}

/** Lists have so many rows. Times are those of one message. */
function measure(what: string, structures: readonly Structure[], rows: number, times: number): Figure[] {
  const samples = new Samples(rows)
  const messages = structures.map(structure => {
    const value = samples.of(structure)
    return { structure, value, bytes: structure.encode(value) }
  })
  const each = (run: (message: (typeof messages)[number]) => unknown): number =>
    (least(() => {
      for (let n = 0; n < times; n++) for (const message of messages) run(message)
    }) *
      1000) /
    times /
    messages.length
  return [
    {
      name: `${what}, size`,
      value: messages.reduce((sum, { bytes }) => sum + bytes.length, 0),
      unit: 'bytes',
    },
    { name: `${what}, encode`, value: each(({ structure, value }) => structure.encode(value)), unit: 'µs' },
    { name: `${what}, decode`, value: each(({ structure, bytes }) => structure.decode(bytes)), unit: 'µs' },
  ]
}

/** The shortest time in milliseconds, which a busy machine disturbs least. */
function least(run: () => void): number {
  const times = Array.from({ length: ROUNDS }, () => {
    const start = performance.now()
    run()
    return performance.now() - start
  })
  return Math.min(...times)
}
