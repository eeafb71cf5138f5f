import { mkdir, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { skeletons } from '../../content/skeletons/all'
import { filesOf } from './files'

/** Writes every skeleton of `content/skeletons/` as a file and its page of pictures. */
export async function buildSkeletons(folder: string): Promise<void> {
  await mkdir(folder, { recursive: true })
  await Promise.all(
    Object.entries(skeletons).map(async ([name, source]) => {
      const { json, png } = await filesOf(source())
      await writeFile(join(folder, `${name}.json`), json)
      await writeFile(join(folder, `${name}.png`), png)
    }),
  )
}
