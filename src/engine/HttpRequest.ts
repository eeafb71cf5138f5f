import { Dispatcher } from './Dispatcher'

/**
 * Asks a web service. Fires "complete" with the reply or "error" with a reason, which never names the
 * address: it may hold a login's key. The same object can send again and again, also while it reports:
 * only the latest sending is answered.
 */
export class HttpRequest extends Dispatcher {
  /** The last reply. */
  data: any
  private latest: AbortController | undefined

  send(
    url: string,
    body?: string | ArrayBuffer | Uint8Array<ArrayBuffer> | null,
    method: 'get' | 'post' = 'get',
    replyType: 'text' | 'json' = 'text',
  ): void {
    this.latest?.abort()
    const sending = new AbortController()
    this.latest = sending
    const answer = (type: string, value: unknown): void => {
      if (this.latest !== sending) return
      this.latest = undefined
      if (type === 'complete') this.data = value
      this.event(type, value)
    }
    ask(url, { method: method.toUpperCase(), body: body ?? null, signal: sending.signal }, replyType).then(
      reply => answer('complete', reply),
      error => answer('error', error instanceof Refusal ? error.message : 'no usable reply'),
    )
  }
}

class Refusal extends Error {}

/** Requests that were sent ahead, by their address. */
const early = new Map<string, Promise<Response | undefined>>()

/** Sends a request before the script is there that will send it. It then gets this reply, unless that is a failure. */
export function askAhead(url: string): void {
  early.set(
    url,
    fetch(url).catch(() => undefined),
  )
}

async function ask(url: string, init: RequestInit, replyType: 'text' | 'json'): Promise<unknown> {
  const sent = await early.get(url)
  early.delete(url)
  const reply = sent?.ok ? sent : await fetch(url, init)
  if (!reply.ok) throw new Refusal(`status ${reply.status}`)
  return replyType === 'json' ? reply.json() : reply.text()
}
