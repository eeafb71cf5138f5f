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
    // Older browsers ignore "modulepreload", or would fetch the script twice.
    const attrs = { rel: 'preload', as: 'script', crossorigin: true, fetchpriority: 'low' }
    return [{ tag: 'link', attrs: { ...attrs, href: `./${game.fileName}` }, injectTo: 'head' }]
  },
}

export default defineConfig({
  // Relative addresses: the site works from any folder of any server.
  base: './',
  plugins: [withoutDevelopersParts, gameAhead],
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
    license: { fileName: 'licences/libraries.md' },
  },
})
