import { defineConfig, type Plugin } from 'vite'

/** Our tools run under a development server, whose NODE_ENV would make a build keep what is for developers. */
const withoutDevelopersParts: Plugin = {
  name: 'without-developers-parts',
  apply: 'build',
  config: () => ({ define: { 'import.meta.env.DEV': 'false' } }),
}

/**
 * The first script imports the game's, the largest file before the title. The page asks for both at once: on a phone's line a
 * question takes half a second.
 */
const gameAhead: Plugin = {
  name: 'game-ahead',
  transformIndexHtml(_page, { bundle = {} }) {
    const game = Object.values(bundle).find(({ name }) => name === 'game')
    if (!game) return []
    // The browser reads it beside the page's own work. Older ones ask for it a moment later.
    const attrs = { rel: 'modulepreload', crossorigin: true, fetchpriority: 'low' }
    return [{ tag: 'link', attrs: { ...attrs, href: `./${game.fileName}` }, injectTo: 'head' }]
  },
}

/** Each of these is one script with all that it imports, but for what an earlier one has. */
const BEGINNINGS = {
  index: /\/index\.html$/,
  game: /\/src\/game\.ts$/,
  eventsScript: /\/eventsScript\.ts$/,
}
/** Of a module, by its id. */
const beginningOf = new Map<string, string>()

const findBeginnings: Plugin = {
  name: 'find-beginnings',
  buildEnd() {
    const ids = [...this.getModuleIds()]
    const add = (id: string, beginning: string): void => {
      if (beginningOf.has(id)) return
      beginningOf.set(id, beginning)
      for (const imported of this.getModuleInfo(id)?.importedIds ?? []) add(imported, beginning)
    }
    for (const [beginning, first] of Object.entries(BEGINNINGS))
      for (const id of ids.filter(id => first.test(id))) add(id, beginning)
  },
}

/**
 * What panels share would be hundreds of small scripts, up to 25 for one panel. On a phone's line each six of them take half a
 * second. So all that is one script, which comes with the first panel.
 */
const scripts = [
  { name: (id: string) => beginningOf.get(id) ?? null, debugName: 'beginnings', priority: 1 },
  { name: 'panels', minShareCount: 2 },
]

export default defineConfig({
  // Relative addresses: the site works from any folder of any server.
  base: './',
  plugins: [withoutDevelopersParts, gameAhead, findBeginnings],
  resolve: { tsconfigPaths: true },
  build: {
    // The oldest that the README names. Chromium 90 takes what these two take.
    target: ['safari15', 'firefox100'],
    reportCompressedSize: false,
    // They stay with whoever builds: see tools/build.ts.
    sourcemap: 'hidden',
    // The game's script declares every message and table, which compress to less than a third. Panels and the
    // battle are scripts of their own: one of them that slips in should still be warned of.
    chunkSizeWarningLimit: 950,
    rolldownOptions: {
      // Imports point from later scripts to earlier ones, so nothing need come along.
      output: { codeSplitting: { groups: scripts, includeDependenciesRecursively: false } },
      // That is what "panels" is for.
      checks: { ineffectiveDynamicImport: false },
      // It would take some of it out again.
      experimental: { chunkOptimization: { avoidRedundantChunkLoads: false } },
    },
    license: { fileName: 'licences/libraries.md' },
  },
})
