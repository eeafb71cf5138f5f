import { extras } from '../../base/seams/extras'
import { parts } from '../../base/seams/parts'
import { VOPveUnionBossControl } from './VOPveUnionBossControl'

// The boss computes, so it must be there without a display too: `PveControl` imports this file.

const control = () => VOPveUnionBossControl.getInstance()

parts.unionBoss = {
  begin: () => control().resetData(),
  refresh: () => control().refresh(),
  destroy: () => control().destroy(),
}
extras.unionBoss = () => (control().initData ? control() : undefined)
