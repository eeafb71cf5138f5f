import { mkdir, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { skeletons } from '../../content/skeletons/all'
import { few } from '../few'
import { filesOf } from './files'

/** Writes one of several shares of the skeletons of `content/skeletons/`, each as a file and its page of pictures. */
export async function buildSkeletons(folder: string, share: number, shares: number): Promise<void> {
  await mkdir(folder, { recursive: true })
  const mine = Object.entries(skeletons).filter((_, i) => i % shares === share)
  await few(mine, async ([name, source]) => {
    const { json, png } = await filesOf(source())
    await writeFile(join(folder, `${name}.json`), json)
    await writeFile(join(folder, `${name}.png`), png)
  })
}
