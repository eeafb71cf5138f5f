import type { SceneRow, Scenes } from '../../src/common/scene/sceneKinds'
import { secondUses, type Use } from './secondUses'

/** The scene table, by scene id, of the scenes that the files of all features export. */
export function sceneTable(
  files: Readonly<Record<string, Readonly<Record<string, Scenes>>>>,
): Record<number, SceneRow> {
  const table: Record<number, SceneRow> = {}
  const uses: Use[] = []
  for (const [file, exported] of Object.entries(files))
    for (const scenes of Object.values(exported))
      for (const [name, { id, ...row }] of Object.entries(scenes)) {
        uses.push([id, () => `${name} in ${file}`])
        table[id] = row
      }
  const faults = secondUses('scenes have the id', uses)
  if (faults.length) throw new Error(faults.join('\n'))
  return table
}
