import { join } from 'node:path'
import { createMp3Encoder } from 'wasm-media-encoders'
import { writeWhole } from '../building/cache'
import { rememberedBy } from '../building/remembered'
import { load } from '../building/sources'
import { RATE, render } from './render'
import type { SoundFiles } from './sound'

/** 0 best, 9 smallest. */
const VBR_QUALITY = 6

const remembered = rememberedBy('tools/sounds/build.ts')

/** Renders every sound of a file in `content/sounds/` to the file that the game asks for. */
export async function buildSounds(source: string, outFolder: string): Promise<void> {
  const encoder = await createMp3Encoder()
  const { default: sounds } = await load<{ default: SoundFiles }>(source)
  for (const [name, sound] of Object.entries(sounds)) {
    const bytes = await remembered(sound, async () => {
      encoder.configure({ sampleRate: RATE, channels: 1, vbrQuality: VBR_QUALITY })
      // The encoder owns what it returns and overwrites it.
      const body = encoder.encode([render(sound)]).slice()
      return Buffer.concat([body, encoder.finalize()])
    })
    await writeWhole(join(outFolder, name), bytes)
  }
}
