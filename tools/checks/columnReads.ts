import { spawn } from 'node:child_process'
import { mkdir, readdir, readFile, rm, symlink, writeFile } from 'node:fs/promises'
import { join, resolve } from 'node:path'
import { CACHE } from '../building/cache'

/** A place where the client or the server reads a column. */
export interface ColumnRead {
  readonly table: string
  readonly column: string
  readonly file: string
  /** Where the column's name stands, both from 1. */
  readonly line: number
  readonly place: number
}

const FOLDER = join(CACHE, 'columns')
const TABLES = 'src/staticdata'
const ROW = 'new (): RowValues<C>'

/**
 * Asks the compiler who reads which column: in a copy of the source whose rows have no column but their key, every read is
 * an error that names the table.
 */
export async function columnReads(): Promise<ColumnRead[]> {
  await copySource()
  const errors = await compile()
  return errors.split(/\n(?! )/).flatMap(readsOf)
}

/** How the compiler says that a row lacks columns, and whose row it is. Where it may be one of several, all are named. */
const LACKS = [
  // A column is chosen by a name that only the running code knows. First, as the other patterns would find only one of them.
  /type '(?<columns>"[^']+)' can't be used to index type '(?<tables>[^']+)/,
  /Property '(?<columns>\w+)' does not exist on type '(?<tables>[^']+)/,
  // A row is handed to somebody who asks for anything that has these.
  /Property '(?<columns>\w+)' is missing in type '(?<tables>[^']+)/,
  /Type '(?<tables>[^']+)' is missing the following properties from type '.*': (?<columns>[\w, ]+)/,
]

function readsOf(error: string): ColumnRead[] {
  const place = /^(.+?)\((\d+),(\d+)\): /.exec(error)
  if (!place) return []
  const at = { file: place[1].replace(`${FOLDER}/`, ''), line: Number(place[2]), place: Number(place[3]) }
  const found = LACKS.map(pattern => pattern.exec(error)?.groups).find(Boolean)
  const namesIn = (text = ''): string[] => text.match(/\w+/g) ?? []
  return namesIn(found?.tables).flatMap(table =>
    namesIn(found?.columns).map(column => ({ ...at, column, table })),
  )
}

/** By links, except for the file that says what a row is. */
async function copySource(): Promise<void> {
  await rm(FOLDER, { recursive: true, force: true })
  await mkdir(join(FOLDER, TABLES), { recursive: true })
  const link = (path: string) => symlink(resolve(path), join(FOLDER, path))
  const linkAll = async (folder: string, without: string) => {
    for (const name of await readdir(folder)) if (name !== without) await link(join(folder, name))
  }
  for (const path of ['server', 'content', 'tools', 'tests', 'node_modules', 'package.json']) await link(path)
  await linkAll('src', 'staticdata')
  await linkAll(TABLES, 'table.ts')
  const tables = await readFile(join(TABLES, 'table.ts'), 'utf8')
  if (!tables.includes(ROW)) throw new Error(`${TABLES}/table.ts doesn't say "${ROW}" any more`)
  await writeFile(join(FOLDER, TABLES, 'table.ts'), tables.replace(ROW, 'new (): { readonly id: any }'))
  const config = {
    extends: '../../tsconfig.json',
    compilerOptions: { preserveSymlinks: true, paths: { '@/*': ['./src/*'] } },
    include: ['src', 'server'],
    exclude: ['**/*.test.ts'],
  }
  await writeFile(join(FOLDER, 'tsconfig.json'), JSON.stringify(config))
}

function compile(): Promise<string> {
  return new Promise((done, fail) => {
    const compiler = spawn('node_modules/.bin/tsc', ['-p', FOLDER, '--pretty', 'false'])
    let output = ''
    compiler.stdout.on('data', text => (output += text))
    compiler.on('error', fail)
    compiler.on('close', () => done(output))
  })
}
