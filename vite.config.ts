import { readFile } from 'node:fs/promises'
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

/** Of the panel that a script makes: "ui://1t3ap9q3ViewEmail". */
async function viewIn(script: string): Promise<string | undefined> {
  const source = await readFile(script, 'utf8')
  const [, view] = /(?:new \w+|super)\((UI_View\w+)/.exec(source) ?? []
  const from = new RegExp(`import (?:type )?\\{[^}]*\\b${view}\\b[^}]*\\} from '@/(guicode/viewuicode/\\w+)'`)
  const [, views] = (view && from.exec(source)) || []
  if (!views) return undefined
  return new RegExp(`const ${view} = .*?'(ui://\\w+)'`).exec(await readFile(`src/${views}.ts`, 'utf8'))?.[1]
}

/**
 * Tells `onDemand` which view a panel's script shows, so that both are fetched side by side: on a phone's line each question
 * takes half a second.
 */
export const viewsAhead: Plugin = {
  name: 'views-ahead',
  enforce: 'pre',
  async transform(code, id) {
    if (!id.includes('/src/modules/') || !code.includes('import(')) return
    const fetches = code.matchAll(
      /\(\) =>\s+import\('([^']+)'\)|async \(\) =>\s+\(await import\('([^']+)'\)\)\s*\.\w+/g,
    )
    let changed = code
    for (const [fetch, name, nameOfPage = name] of fetches) {
      const script = await this.resolve(nameOfPage, id)
      const view = script && (await viewIn(script.id.split('?')[0]))
      if (view) changed = changed.replace(fetch, `Object.assign(${fetch}, { view: '${view}' })`)
    }
    return { code: changed, map: null }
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
  plugins: [withoutDevelopersParts, gameAhead, findBeginnings, viewsAhead],
  resolve: { tsconfigPaths: true },
  build: {
    // The oldest that the README names. Chromium 90 takes what these two take.
    target: ['safari15', 'firefox100'],
    reportCompressedSize: false,
    // They stay with whoever builds: see tools/build.ts.
    sourcemap: 'hidden',
    // The game's script declares every message and table, which compress to less than a third. The tests measure that.
    chunkSizeWarningLimit: Infinity,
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
