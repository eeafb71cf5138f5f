import { mkdir, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { skeletons } from '../../content/skeletons/all'
import { few } from '../building/few'
import { bundleOf } from './bundleOf'
import { filesOf } from './files'

/**
 * Writes one of several shares of the skeletons of `content/skeletons/`: each as a file and its page of pictures, and all files
 * in a bundle, too. They are so much alike that together they are as small as a few of them alone.
 */
export async function buildSkeletons(folder: string, share: number, shares: number): Promise<void> {
  await mkdir(folder, { recursive: true })
  const mine = Object.entries(skeletons).filter((_, i) => i % shares === share)
  const files = await few(mine, async ([name, source]) => {
    const { json, png } = await filesOf(source())
    await writeFile(join(folder, `${name}.json`), json)
    await writeFile(join(folder, `${name}.png`), png)
    return [`resource/bone/${name}.json`, json.toString()] as const
  })
  await writeFile(join(folder, `bundle_${share}.json`), bundleOf(files))
}
