import './install.mjs'

const { createServer, runnerImport } = await import('vite')
const { accounts, commonPassword } = (await runnerImport('./backend/facts/accounts.ts')).module
const { hires } = (await runnerImport('./backend/facts/hires.ts')).module

const server = await createServer({ server: { open: process.stdout.isTTY, port: Number(process.env.PORT ?? 5173) } })
await server.listen()

const told = accounts.filter(({ purpose }) => purpose)
const clients = [...new Set(hires.map(({ client }) => client))]
const statesOf = (client) => hires.filter((hire) => hire.client === client && !hire.isExempt).map(({ state }) => state)

console.info(`
Lumo4 runs at ${server.resolvedUrls?.local[0]} with a local stand-in backend. Stop it with Ctrl+C.
Sign in with the password ${commonPassword} as:
${told.map(({ user, purpose }) => `  ${user.email.padEnd(26)} ${purpose}`).join('\n')}
There is a new hire for every state with papers of its own, such as newhire.md@example.com:
${clients.map((client) => `  for ${client}: ${statesOf(client).sort().join(' ')}`).join('\n')}
Their bank has the routing number 123456789.
`)
