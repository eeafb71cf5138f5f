import { defineConfig, type Plugin } from 'vite'

/**
 * Some hosts refuse scripts that could make code out of texts, even where they never do. The renderer's own
 * makers of code are such dead places: `pixi.js/unsafe-eval` stands in for them.
 */
const withoutCodeMakers: Plugin = {
  name: 'without-code-makers',
  apply: 'build',
  transform: {
    filter: { id: /\/pixi\.js\//, code: /new Function\(/ },
    handler: code => ({ code: code.replaceAll('new Function(', 'new Error('), map: null }),
  },
}

/** Our tools run under a development server, whose NODE_ENV would make a build keep what is for developers. */
const withoutDevelopersParts: Plugin = {
  name: 'without-developers-parts',
  apply: 'build',
  config: () => ({ define: { 'import.meta.env.DEV': 'false' } }),
}

export default defineConfig({
  // Relative addresses: the site works from any folder of any server.
  base: './',
  plugins: [withoutCodeMakers, withoutDevelopersParts],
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
