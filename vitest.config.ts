import { defineConfig, type Plugin } from 'vitest/config'
import { gather } from './tools/gather.mjs'

gather()

/**
 * These limits only end what hangs. On a busy machine a sound test takes many times as long as on a quiet one, and in a new
 * clone the first scenarios also wait until the whole game has been translated. No test has a limit of its own.
 */
const limits = { testTimeout: 900_000, hookTimeout: 900_000, expect: { poll: { timeout: 300_000 } } }

/** What finds files by a pattern changes with those files, so it is translated anew for every run. */
const patternsAnew: Plugin = {
  name: 'patterns-anew',
  configureVitest: ({ experimental_defineCacheKeyGenerator }) =>
    experimental_defineCacheKeyGenerator(({ sourceCode }) =>
      sourceCode.includes('import.meta.glob') ? false : '',
    ),
}

export default defineConfig({
  test: {
    globalSetup: 'tools/freshContent.ts',
    experimental: { fsModuleCache: true, fsModuleCachePath: '.cache/modules' },
    projects: [
      {
        extends: './vite.config.ts',
        plugins: [patternsAnew],
        test: {
          name: 'node',
          include: ['{src,content,server,tools,tests}/**/*.test.ts'],
          exclude: ['**/*.page.test.ts'],
          setupFiles: 'tests/errors.ts',
          ...limits,
        },
      },
      {
        // Tests that drive the built page in Chromium.
        extends: './vite.config.ts',
        plugins: [patternsAnew],
        test: {
          name: 'browser',
          include: ['{src,tests}/**/*.page.test.ts'],
          setupFiles: 'tests/errors.ts',
          ...limits,
        },
      },
    ],
  },
})
