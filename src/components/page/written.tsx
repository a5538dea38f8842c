/*
 * Holds a screen back until its texts are read. The wrapper reads them and mounts the screen once
 * there is data; until then a plain page hands the same read to `Loaded`, which has the failure
 * text to show.
 */
import type { ComponentType } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation } from 'react-router'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import { useTextsRead } from '#/components/hooks/useTextsRead.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'

/** Makes a screen that is drawn once its texts are there. Where they can't be had, the page says so in built-in words. */
export const written = <Props extends object>(Screen: ComponentType<Props>, texts: string[]) => {
  // Made once per wrapped screen, outside the component, so that each render hands the hook the
  // same array.
  const namespaces = ['common', ...texts]
  return function WrittenScreen(props: Props) {
    const read = useTextsRead(namespaces)
    return read.data ? <Screen {...props} /> : <PageWithoutTexts from={read} />
  }
}

function PageWithoutTexts({ from }: { from: Read<true> }) {
  const { t } = useTranslation('common')
  // The start page gets no arrow.
  const backBtn = useLocation().pathname !== '/'
  return (
    <PageLayout
      header={{
        headerId: 'empty',
        headerBackground: 'secondary',
        customScreenName: t('error.title'),
        backBtn,
        back: 'history.goBack',
      }}
    >
      <Loaded from={from} failure={t('noTexts')}>
        {() => null}
      </Loaded>
    </PageLayout>
  )
}
