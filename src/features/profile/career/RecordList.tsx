/*
 * Lays out the list page shared by the kinds of career records: an add button on top, then one row
 * for each loaded record. The caller supplies the ordered records, the wording of a row and the
 * way out, while addresses and the class name follow from `name`. The path to return to is read
 * once here and travels on in the link state to the add and edit pages.
 */
import Add from '@mui/icons-material/AddOutlined'
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { Link, useLocation } from 'react-router'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import { BrandArrow } from '#/components/icons/BrandArrow.tsx'
import { NavigationListRow, type NavigationListRowProps } from '#/components/lists/NavigationListRow.tsx'
import { Column } from '#/components/page/Column.tsx'
import { plainHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { ShadedBox } from '#/components/page/ShadedBox.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { pathsOf, type RecordName, type RecordState } from '#/features/profile/career/paths.ts'

interface RecordListProps<Data> {
  name: RecordName
  /** In the order in which they are shown. */
  records: Read<Data[]>
  addText: string
  /** No more can be added. */
  isFull?: boolean
  /**
   * Its result is spread last onto the row, after the link, the key and the arrow, so a property
   * given here wins over one set by the list.
   */
  describe: (record: Data) => Pick<NavigationListRowProps, 'id' | 'subtitle' | 'text' | 'textColor' | 'textIcon'>
  /** Returns to where the list was opened. */
  leave: (backPath: string) => unknown
  ids?: { add?: string; done?: string }
}

/** A list of the profile's records, each to be opened and changed, with the way to another one. */
export function RecordList<Data extends { id?: string }>(props: RecordListProps<Data>) {
  const { name, records, addText, isFull, describe, leave, ids } = props
  const { t } = useTranslation('common')
  const backPath = useBackPath('/profile')
  // The location state is null when the page was opened without one, and the empty object keeps
  // the destructuring from throwing.
  const { showDoneButton } = (useLocation().state ?? {}) as RecordState
  // For 'education' and a record with id 7, the row links to /profile/edit-education/7 and the
  // button to /profile/add-education.
  const { add, edit } = pathsOf(name)
  // Carries no `showDoneButton`: that flag is set by the form page when it comes back here.
  const state: RecordState = { backPath }
  return (
    <PageLayout
      className={`feature feature-${name}`}
      header={plainHeader(name, { backClickHandler: () => leave(backPath) })}
      buttons={
        showDoneButton && (
          <Button id={ids?.done} variant="contained" size="large" onClick={() => leave(backPath)}>
            {t('done')}
          </Button>
        )
      }
    >
      <Column>
        <ShadedBox>
          <Button
            id={ids?.add}
            component={Link}
            to={add}
            state={state}
            variant="outlined"
            size="large"
            disabled={isFull}
            startIcon={<Add />}
            sx={{ backgroundColor: '#fff' }}
          >
            {addText}
          </Button>
        </ShadedBox>
        <Loaded isPart from={records}>
          {(list) => (
            <div>
              {list.map((record) => (
                <NavigationListRow
                  key={record.id}
                  to={`${edit}/${record.id}`}
                  state={state}
                  rightIcon={<BrandArrow />}
                  padding="1rem 0"
                  {...describe(record)}
                />
              ))}
            </div>
          )}
        </Loaded>
      </Column>
    </PageLayout>
  )
}
