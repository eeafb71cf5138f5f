/*
 * Gives a bullet one object for each state it can be in. `PveBulletControl` takes bullets from the
 * pool, starts them in `boom` or `fly`, and puts them back at the end of a tick.
 */
import type { ForEach } from '@/utils/ForEach'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { AbsBORole, type State } from '../AbsBORole'
import { BulletState } from '../kinds'
import type { VORoleBullet } from '../vos/VORoleBullet'
import { StateBulletBoom } from './state/StateBulletBoom'
import { StateBulletEnd } from './state/StateBulletEnd'
import { StateBulletFlyAssignTarget } from './state/StateBulletFlyAssignTarget'
import { StateBulletFlyEnd } from './state/StateBulletFlyEnd'

/** A skill on its way: it flies and hits once, or bursts at its target and hits several times. */
export class BOBullet extends AbsBORole<VORoleBullet> {
  static readonly pool = new ObjectPoolItemUtils(BOBullet)

  /**
   * Built once for each bullet and kept through the pool, so what a state remembers outlasts the
   * flight unless it is reset.
   */
  protected readonly states: ForEach<typeof BulletState, State> = {
    [BulletState.fly]: new StateBulletFlyAssignTarget(this),
    [BulletState.impact]: new StateBulletFlyEnd(this),
    [BulletState.boom]: new StateBulletBoom(this),
    [BulletState.lost]: new StateBulletEnd(this),
    [BulletState.end]: new StateBulletEnd(this),
  }
}
