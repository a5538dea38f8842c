import { dirname, join, relative } from 'node:path'

/**
 * The floors of `src/`, lowest first. A file imports from its own folder and from the floors below; folders that share
 * a floor never import one another.
 */
const floors = [
  ['lib'],
  ['phone'],
  ['store'],
  ['tenant'],
  ['api'],
  ['i18n'],
  ['auth'],
  // Shared records are read by the hooks that screens use for their own.
  ['components/hooks'],
  ['data'],
  ['components'],
  ['onboarding/kit'],
  [
    'features/*',
    'onboarding/tax',
    'onboarding/disclosures',
    'onboarding/state-notices',
    'onboarding/client-forms',
    'onboarding/long-documents',
  ],
  ['onboarding'],
  ['app'],
]

const patterns = floors.flatMap((folders, floor) =>
  folders.map((folder) => ({ floor, pattern: new RegExp(`^${folder.replace('*', '[^/]+')}/`) })),
)

/** The folder of a path below `src/` and its floor. */
const placeOf = (path) => {
  const { floor, pattern } = patterns.find((one) => one.pattern.test(path)) ?? {}
  return pattern && { floor, folder: pattern.exec(path)[0] }
}

const imports = {
  create: (context) => {
    const file = relative(join(context.cwd, 'src'), context.filename)
    const here = placeOf(file)
    if (!here) return {}
    const check = ({ source }) => {
      if (!source || !/^(#|\.{1,2})\//.test(source.value)) return
      const path = source.value.startsWith('#/') ? source.value.slice(2) : join(dirname(file), source.value)
      const there = placeOf(path)
      if (there && there.folder !== here.folder && there.floor >= here.floor)
        context.report({ node: source, message: `${there.folder} is not on a floor below ${here.folder}` })
    }
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
    }
  },
}

export default { meta: { name: 'floors' }, rules: { imports } }
