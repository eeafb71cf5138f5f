import type { SceneRow, Scenes } from '../../src/common/scene/sceneKinds'

/** The scene table, by scene id, of the scenes that the files of all features export. */
export function sceneTable(
  files: Readonly<Record<string, Readonly<Record<string, Scenes>>>>,
): Record<number, SceneRow> {
  const table: Record<number, SceneRow> = {}
  const owners = new Map<number, string>()
  for (const [file, exported] of Object.entries(files))
    for (const scenes of Object.values(exported))
      for (const [name, { id, ...row }] of Object.entries(scenes)) {
        const owner = owners.get(id)
        if (owner) throw new Error(`Two scenes have the id ${id}: ${owner} and ${name} in ${file}`)
        owners.set(id, `${name} in ${file}`)
        table[id] = row
      }
  return table
}
