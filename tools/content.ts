import { rm } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import { pathToFileURL } from 'node:url'
import { version } from '../package.json'
import { filesIn } from './cache'
import { made } from './crew'
import { CONTENT, forgetOld, isMade, take } from './jobs'
import { resourceMap } from './publish'
import { writeFirst } from './tables/first'
import { CLASSES } from './views/ids'
import { buildViews } from './views/packages'
import { type Job, jobs, keyFor } from './work'

export { CONTENT }

async function bring(job: Job): Promise<string[]> {
  const key = keyFor(job)
  return take(job.name, isMade(key) ? key : (await made(job.name)).key)
}

/** Builds what no work tree has built yet. What is wrong in one place keeps nothing else from being built. */
export async function buildContent(): Promise<void> {
  const errors: string[] = []
  const writers = new Map<string, string>()
  const outcome = async (name: string, files: Promise<string[]>): Promise<void> => {
    for (const file of (await files.catch(error => void errors.push(`${name}: ${error?.stack ?? error}`))) ??
      []) {
      if (writers.has(file)) errors.push(`${file} is made both by ${writers.get(file)} and by ${name}`)
      writers.set(file, name)
    }
  }
  const views = buildViews().then(built => {
    errors.push(...built.errors)
    return built.files
  })
  await Promise.all([outcome('views', views), ...jobs().map(job => outcome(job.name, bring(job)))])
  if (errors.length) throw new Error(errors.join('\n'))
  const names = await resourceMap(writers.keys())
  await outcome('first configuration', writeFirst(join(CONTENT, 'resource'), version, names))
  // Files whose sources are gone. A draft belongs to a build that runs beside this one.
  for (const file of [...(await filesIn(CONTENT)), ...(await filesIn(dirname(CLASSES)))])
    if (!writers.has(file) && !file.endsWith('.draft')) await rm(file, { force: true })
  await forgetOld()
}

if (process.argv[1] && import.meta.url === pathToFileURL(process.argv[1]).href) await buildContent()
