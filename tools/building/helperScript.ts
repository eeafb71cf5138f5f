import { build, type Rolldown } from 'vite'
import { HELPER_MAP, HELPER_SCRIPT, writeWhole } from './cache'

// All that helpers do as one script. Each of them starts at once then, and needs half the memory.

const script = await build({
  configFile: false,
  logLevel: 'error',
  resolve: { tsconfigPaths: true },
  // Their named exports are only known to a bundler.
  ssr: { noExternal: ['maxrects-packer', 'opentype.js'] },
  build: {
    ssr: 'tools/building/helper.ts',
    write: false,
    minify: false,
    sourcemap: 'hidden',
    rolldownOptions: { output: { codeSplitting: false } },
  },
})
const [{ code, map }] = (script as Rolldown.RolldownOutput).output
await writeWhole(HELPER_MAP, JSON.stringify(map))
await writeWhole(HELPER_SCRIPT, code)
process.exit()
