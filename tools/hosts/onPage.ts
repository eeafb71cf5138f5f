import { HOST_NAMES, simulateHost } from './simulateHost'

// Runs before the game's first script, in `npm run dev` and on the tour: "?host=android" chooses a host.

const name = HOST_NAMES.find(each => each === new URLSearchParams(location.search).get('host'))
if (name) {
  simulateHost(name, location.href, (answer, ms) => void setTimeout(answer, ms))
  // Hosts connect securely, and the local server has no certificate.
  window.WebSocket = class extends WebSocket {
    constructor(url: string | URL, protocols?: string | string[]) {
      super(String(url).replace(/^wss:/, 'ws:'), protocols)
    }
  }
}
