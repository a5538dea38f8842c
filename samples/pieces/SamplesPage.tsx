/*
 * Draws a page of component samples under three selects for tenant, version and language. The
 * selects show what `chosen` holds, and a change goes into the address and reloads the page, so a
 * choice is not kept in React state. The only state here is a whole screen: the document and
 * screen samples get its setter, and as long as it holds one, that screen stands in place of the
 * page.
 */
import Box from '@mui/material/Box'
import { type ReactNode, useState } from 'react'
import { useLocation } from 'react-router'
import { NativeSelectField } from '#/components/controls/NativeSelectField.tsx'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { tenantTable } from '#/tenant/tenantTable.ts'
import { ControlSamples } from './ControlSamples.tsx'
import { DocumentSamples } from './DocumentSamples.tsx'
import { FormSamples, NewPasswordSample } from './FormSamples.tsx'
import { FrameSamples } from './FrameSamples.tsx'
import { HeaderSamples } from './HeaderSamples.tsx'
import { ScreenSamples } from './ScreenSamples.tsx'

/**
 * Each key is at once the parameter in the address, the key in `chosen` and the label of its
 * select, so renaming one changes all three. Select values are strings, which is why a numeric id
 * such as 100 becomes '100'.
 */
const choices = {
  tenant: tenantTable.map(({ id, key }) => ({ value: String(id), label: `${id} ${key}` })),
  version: ['1', '2'].map((value) => ({ value, label: `Version ${value}` })),
  language: ['en-US', 'fr-CA'].map((value) => ({ value, label: value })),
}

/** Each choice opens the page anew: a brand is fixed at the start, as in the app. */
const choose = (name: string, value: string) => {
  // Starting from the present address keeps the other choices: with `?tenant=100&version=2`,
  // picking fr-CA adds `language=fr-CA` and leaves those two alone.
  const address = new URL(location.href)
  address.searchParams.set(name, value)
  location.assign(address)
}

interface SamplesPageProps {
  chosen: Record<keyof typeof choices, string>
}

export function SamplesPage({ chosen }: SamplesPageProps) {
  const [screen, setScreen] = useState<ReactNode>()
  const { key } = useLocation()
  // Every way out of a sample leads back here.
  useOnce(() => setScreen(undefined), key)
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // at every render.
  if (screen) return screen
  return (
    <PageLayout footer header={{ headerId: 'samples', customScreenName: 'Samples', headerBackground: 'primary' }}>
      <Box sx={{ display: 'flex', gap: '1rem', paddingTop: '1rem' }}>
        {Object.entries(choices).map(([name, options]) => (
          <NativeSelectField
            key={name}
            value={chosen[name as keyof typeof choices]}
            onChange={(event) => choose(name, event.target.value)}
            inputProps={{ 'aria-label': name }}
          >
            {options.map(({ value, label }) => (
              <option key={value} value={value}>
                {label}
              </option>
            ))}
          </NativeSelectField>
        ))}
      </Box>
      <FormSamples />
      <NewPasswordSample />
      <ControlSamples />
      <HeaderSamples />
      <FrameSamples />
      <DocumentSamples show={setScreen} />
      <ScreenSamples show={setScreen} />
    </PageLayout>
  )
}
