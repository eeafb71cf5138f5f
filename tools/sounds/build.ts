import { mkdir, readdir, writeFile } from 'node:fs/promises'
import { dirname, join, resolve } from 'node:path'
import { pathToFileURL } from 'node:url'
import { createMp3Encoder } from 'wasm-media-encoders'
import { RATE, render } from './render'
import type { SoundFiles } from './sound'

const SOURCES = 'content/sounds'
/** 0 best, 9 smallest. */
const VBR_QUALITY = 6

/** Renders every sound of `content/sounds/` to the file that the game asks for. */
export async function buildSounds(outFolder: string): Promise<void> {
  const encoder = await createMp3Encoder()
  for (const source of await readdir(SOURCES)) {
    const module = await import(/* @vite-ignore */ pathToFileURL(resolve(SOURCES, source)).href)
    for (const [name, sound] of Object.entries(module.default as SoundFiles)) {
      encoder.configure({ sampleRate: RATE, channels: 1, vbrQuality: VBR_QUALITY })
      // The encoder owns what it returns and overwrites it.
      const body = encoder.encode([render(sound)]).slice()
      const file = join(outFolder, name)
      await mkdir(dirname(file), { recursive: true })
      await writeFile(file, Buffer.concat([body, encoder.finalize()]))
    }
  }
}
