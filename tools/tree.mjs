// Makes a work tree on a new branch, ready to run: npm run tree -- <folder> [branch] [from].
// Its packages are links to this tree's, and what is built comes from the cache that all trees share.
import { execFileSync } from 'node:child_process'
import { existsSync, rmSync } from 'node:fs'
import { basename, join, resolve } from 'node:path'

const [place, branch, from = 'HEAD'] = process.argv.slice(2)
if (!place) {
  console.error('Say where: npm run tree -- <folder> [branch] [from]')
  process.exit(1)
}
const folder = resolve(place)
const run = (program, ...args) => execFileSync(program, args, { stdio: 'inherit' })

run('git', 'worktree', 'add', '-q', '-b', branch ?? basename(folder), folder, from)
const packages = join(folder, 'node_modules')
try {
  if (existsSync('node_modules')) run('cp', '-al', 'node_modules', packages)
  // Tools write into these, and through a link they would write into this tree's too.
  for (const cache of ['.vite', '.vite-temp']) rmSync(join(packages, cache), { recursive: true, force: true })
} catch {
  // No links between disks: the build installs them.
  rmSync(packages, { recursive: true, force: true })
}
run(process.execPath, join(folder, 'tools/run.mjs'), 'tools/content.ts')
console.log(`ready: ${folder}`)
