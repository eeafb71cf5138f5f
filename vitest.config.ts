import { defineConfig } from 'vitest/config'
import { gather } from './tools/gather.mjs'

gather()

/** These limits only end what hangs. On a busy machine a sound test takes many times as long as on a quiet one. */
const limits = { testTimeout: 60_000, hookTimeout: 60_000 }

export default defineConfig({
  test: {
    projects: [
      {
        extends: './vite.config.ts',
        test: {
          name: 'node',
          include: ['{src,content,server,tools,tests}/**/*.test.ts'],
          exclude: ['**/*.page.test.ts'],
          ...limits,
        },
      },
      {
        // Tests that drive the built page in Chromium.
        extends: './vite.config.ts',
        test: {
          name: 'browser',
          include: ['{src,tests}/**/*.page.test.ts'],
          ...limits,
        },
      },
    ],
  },
})
