import { existsSync, readFileSync, statSync } from 'node:fs'
import { dirname, join, relative, resolve } from 'node:path'
import { hash } from './ids'

/** What a file says, as a short text that changes with it. Read once a run. */
const states = new Map<string, { state: string; imports: string[] }>()

const IMPORT = /^(?:import|export)\s(?!type\s)(?:[^'"\n;]|\n(?!\s*(?:import|export)\s))*?['"]([^'"]+)['"]/gm

function look(file: string): { state: string; imports: string[] } {
  let known = states.get(file)
  if (!known) {
    const text = readFileSync(file, 'utf8')
    const imports = file.endsWith('.json') ? [] : [...text.matchAll(IMPORT)].map(match => match[1])
    known = { state: hash(text, 12), imports: imports.flatMap(path => fileOf(path, file)) }
    states.set(file, known)
  }
  return known
}

const isFile = (path: string): boolean => existsSync(path) && statSync(path).isFile()

/** The project's file that an import means; none for packages from the registry. */
function fileOf(path: string, from: string): string[] {
  const base = path.startsWith('.')
    ? join(dirname(from), path)
    : path.startsWith('@/')
      ? join('src', path.slice(2))
      : undefined
  const found = base && ['', '.ts', '.tsx', '.json'].map(end => base + end).find(isFile)
  return found ? [relative('.', resolve(found))] : []
}

/** The files and all that they import, with their states; of a file with a face only that matters. */
export function inputsOf(
  files: readonly string[],
  faces: Readonly<Record<string, string>> = {},
): Record<string, string> {
  const inputs: Record<string, string> = {}
  const open = [...files]
  for (let file = open.pop(); file; file = open.pop()) {
    if (inputs[file]) continue
    if (faces[file]) {
      inputs[file] = faces[file]
      continue
    }
    const { state, imports } = look(file)
    inputs[file] = state
    open.push(...imports)
  }
  return inputs
}
