import { type Browser, chromium } from 'playwright-core'
import { CHROMIUM } from './machine'

/** Draws by the processor, so that it needs no graphics card and comes out alike everywhere. */
const SOFTWARE_WEBGL = ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--ignore-gpu-blocklist']

export const openChromium = (): Promise<Browser> =>
  chromium.launch({ executablePath: CHROMIUM, args: SOFTWARE_WEBGL })
