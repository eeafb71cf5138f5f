import { report } from '@/engine/report'
import { assets } from './assets'
import type { PackageFile } from './format'
import './kinds'
import { packageKnown, registerPackage } from './packages'

const added = new Set<string>()

/** Packages of views and pictures. Classes of the kit itself import `packages` and `objectFactory` instead. */
export const UIPackage = {
  /** Registers a package from its loaded file, once; the path, such as "resource/gui/x", has no extension. */
  addPackage(path: string): void {
    if (added.has(path)) return
    const bytes: ArrayBuffer | undefined = assets.provider.getRes(`${path}.fui`)
    if (!bytes) {
      report.error('packages', `${path}.fui is not loaded`)
      return
    }
    const file: PackageFile = JSON.parse(new TextDecoder().decode(bytes))
    if (!packageKnown(file.id)) registerPackage(file, path.slice(0, path.lastIndexOf('/') + 1))
    added.add(path)
  },

  /** Whether a package of that id, or name, is registered. */
  hasPackage: packageKnown,
}
