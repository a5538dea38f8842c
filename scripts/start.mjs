import './install.mjs'

const { createServer, runnerImport } = await import('vite')
const { accounts, commonPassword } = (await runnerImport('./backend/facts/accounts.ts')).module

const server = await createServer({ server: { open: process.stdout.isTTY, port: Number(process.env.PORT ?? 5173) } })
await server.listen()

console.info(`
Lumo4 runs at ${server.resolvedUrls?.local[0]} with a local stand-in backend. Stop it with Ctrl+C.
Sign in with the password ${commonPassword} as:
${accounts.map(({ user, purpose }) => `  ${user.email.padEnd(26)} ${purpose}`).join('\n')}
`)
