import { relative } from 'node:path'
import { ssrModuleExportsKey } from 'vite/module-runner'
import { configDefaults, defineConfig, type Plugin } from 'vitest/config'
import { gather } from './tools/building/gather.mjs'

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

/** That a test puts something in a module's place, or spies on all that it exports. */
const REPLACES = /vi\.mock\(|import \* as (\w+).*vi\.spyOn\(\1,/s

/** Scenarios import from the script that `tools/testing/oneScript.ts` builds of client and server. */
const fromOneScript: Plugin = {
  name: 'from-one-script',
  load(id) {
    const path = `/${relative('.', id)}`
    if (!/^\/(src|server|content)\/.*(?<!\.test)\.ts$/.test(path)) return
    return `import { ownModule } from '/tests/play/apart.ts'
      const found = await ownModule('${path}')
      Object.defineProperties(${ssrModuleExportsKey}, Object.getOwnPropertyDescriptors(found))`
  },
  transform(code, id) {
    // In that script it would replace nothing, and nobody would be told.
    if (id.endsWith('.test.ts') && REPLACES.test(code))
      this.error('A test that replaces modules needs a name like shop.replacing.test.ts')
  },
}

/** They put something else in a module's place, for which that has to be a module. */
const REPLACING = 'tests/**/*.replacing.test.ts'

export default defineConfig({
  test: {
    globalSetup: ['tools/testing/freshContent.ts', 'tools/testing/oneScript.ts'],
    // While tests watch for changes: what the script is built of, they don't know as modules.
    forceRerunTriggers: [
      ...configDefaults.forceRerunTriggers,
      '**/{src,server,content,tests/play}/**/*.{ts,tsx,json}',
    ],
    experimental: { fsModuleCache: true, fsModuleCachePath: '.cache/modules' },
    projects: [
      {
        extends: './vite.config.ts',
        plugins: [patternsAnew],
        test: {
          name: 'node',
          include: ['{src,content,server,tools}/**/*.test.ts', REPLACING],
          exclude: ['**/*.page.test.ts'],
          setupFiles: 'tests/errors.ts',
          ...limits,
        },
      },
      {
        extends: './vite.config.ts',
        plugins: [patternsAnew, fromOneScript],
        test: {
          name: 'scenarios',
          include: ['tests/**/*.test.ts'],
          exclude: ['**/*.page.test.ts', REPLACING],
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
