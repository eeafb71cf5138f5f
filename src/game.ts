import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { XMLFirstControl } from '@/common/configs/XMLFirstControl'
import { DebuggerControl } from '@/common/debugger/DebuggerControl'
import { SoundControl } from '@/common/sound/SoundControl'
import { GameTimeControl } from '@/common/time/GameTimeControl'
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { Bytes } from '@/engine/Bytes'
import { inflateZlib } from '@/engine/inflate'
import { loader } from '@/engine/Loader'
import { report } from '@/engine/report'
import { stage } from '@/engine/Stage'
import { GRootComponent } from '@/GRootComponent'
import { GUICustomBinders } from '@/GUICustomBinders'
import { PageGlobals } from '@/globals/PageGlobals'
import { GUICodeBinders } from '@/guicode/GUICodeBinders'
import { UIPackage } from '@/uikit/UIPackage'
import { TweenControl } from '@/uikit/uikit_extension_core/tween/TweenControl'

/**
 * All of the game but its loading screen: a script of its own, which loads while the bar moves. Each feature
 * plugs itself in by a file `modules/<feature>/feature.ts` that exports `plugIn`.
 */
const features = import.meta.glob<() => void>('./modules/*/feature.ts', { eager: true, import: 'plugIn' })

/** Reads the first configuration file. False: it is damaged and has to be loaded again. */
export function readConfig(url: string): boolean {
  try {
    const config = new Bytes(inflateZlib(loader.getRes<ArrayBuffer>(url)!))
    config.endian = 'bigEndian'
    XMLFirstControl.getInstance().parse(config)
    return true
  } catch (error) {
    report.error(url, error)
    loader.forget(url)
    return false
  }
}

/** Sets the game up from its loaded base files. */
export function setUp(packages: readonly string[]): void {
  GUICodeBinders.bindAll()
  GUICustomBinders.bindAll()
  SoundControl.getInstance().isSound = PageGlobals.isSound()
  if (PageGlobals.getIsShowDebuggerLog()) DebuggerControl.getInstance().init()
  for (const clock of [GameCDControl, ServerTimeControl, GameTimeControl])
    TweenControl.getInstance().addTweenSpecal(clock.getInstance())
  for (const path of packages) UIPackage.addPackage(path)
  stage.addChildAt(new GRootComponent(), 0)
  for (const plugIn of Object.values(features)) plugIn()
}
