// Types cannot find files by a pattern. So the files of `content/words/` and `content/settings/` are named in a
// module that is written here, before anything else runs. Plain JavaScript, as `tools/run.mjs` calls it.
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'

const OUT = 'content/gathered'

/** The common file of "words" or "settings", then those of the features. */
export function filesOfKind(kind) {
  const own = existsSync(`content/${kind}`) ? readdirSync(`content/${kind}`).sort() : []
  const files = own.filter(name => name.endsWith('.json')).map(name => `content/${kind}/${name}`)
  return [`content/${kind}.json`, ...files]
}

export function gather() {
  mkdirSync(OUT, { recursive: true })
  for (const kind of ['words', 'settings']) {
    const files = filesOfKind(kind)
    const text = [
      '// Written by tools/building/gather.mjs.',
      ...files.map((file, i) => `import file${i} from '../../${file}'`),
      `export const files = {\n${files.map((file, i) => `  '${file}': file${i},\n`).join('')}}`,
      `export type All = ${files.map((_, i) => `typeof file${i}`).join(' & ')}\n`,
    ].join('\n')
    const module = `${OUT}/${kind}.ts`
    if (existsSync(module) && readFileSync(module, 'utf8') === text) continue
    writeFileSync(`${module}.${process.pid}`, text)
    renameSync(`${module}.${process.pid}`, module)
  }
}
