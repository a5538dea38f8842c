/*
 * Starts the development server and prints its addresses and the accounts to sign in with. The
 * accounts and hires are read from the backend's own facts, so the printed list follows them.
 */
import './install.mjs'

/**
 * Static imports are resolved before any module runs, so Vite is imported dynamically, after the
 * install.
 */
const { createServer, runnerImport } = await import('vite')
const { accounts, commonPassword } = (await runnerImport('./backend/facts/accounts.ts')).module
const { hires } = (await runnerImport('./backend/facts/hires.ts')).module

// With --host also phones in the local network reach it.
const host = process.argv.includes('--host')
const server = await createServer({
  server: { host, open: process.stdout.isTTY, port: Number(process.env.PORT ?? 5173) },
})
// Vite knows `resolvedUrls` only once the server listens.
await server.listen()
const { local, network } = server.resolvedUrls

const told = accounts.filter(({ purpose }) => purpose)
const clients = [...new Set(hires.map(({ client }) => client))]
/**
 * Exempt hires are left out, so a client's line names only the states of its other hires.
 */
const statesOf = (client) => hires.filter((hire) => hire.client === client && !hire.isExempt).map(({ state }) => state)

console.info(`
Lumo4 runs at ${[local[0], ...network].join(' and ')} with a local stand-in backend. Stop it with Ctrl+C.
Sign in with the password ${commonPassword} as:
${told.map(({ user, purpose }) => `  ${user.email.padEnd(26)} ${purpose}`).join('\n')}
There is a new hire for every state with papers of its own, such as newhire.md@example.com:
${clients.map((client) => `  for ${client}: ${statesOf(client).sort().join(' ')}`).join('\n')}
Their bank has the routing number 123456789.
`)
