import { defineConfig } from 'vite'

export default defineConfig({
  // Relative addresses: the site works from any folder of any server.
  base: './',
  resolve: { tsconfigPaths: true },
  build: { target: 'es2022', reportCompressedSize: false },
})
