/*
 * Shows the input controls as working samples. The search list runs in a loop: typing sets the
 * text, useSuggestions takes that text with a local lookup, and its suggestions and loading flag
 * go back into the list. The clock and the clickable box are driven by state held here, whereas
 * the switches and radio buttons look after their own.
 */
import FormControlLabel from '@mui/material/FormControlLabel'
import RadioGroup from '@mui/material/RadioGroup'
import { useState } from 'react'
import { ClickableBox } from '#/components/controls/ClickableBox.tsx'
import { RoundRadio } from '#/components/controls/RoundRadio.tsx'
import { ThemedSwitch } from '#/components/controls/ThemedSwitch.tsx'
import { TypeaheadList } from '#/components/controls/TypeaheadList.tsx'
import { useSuggestions } from '#/components/controls/useSuggestions.ts'
import { type TimeEntry, TimeField } from '#/features/work/TimeField.tsx'
import { Sample } from './Sample.tsx'

const cities = ['Antwerp', 'Bruges', 'Brussels', 'Ghent', 'Leuven', 'Mechelen', 'Namur']

/**
 * Matches any part of a name, whatever the case: 'br' finds Bruges and Brussels, 'EN' finds Ghent,
 * Leuven and Mechelen. The result is wrapped in a promise, as a server request would give it. The
 * name is also the key, so the cities must differ.
 */
const findCities = (text: string) =>
  Promise.resolve(
    cities
      .filter((city) => city.toLowerCase().includes(text.toLowerCase()))
      .map((city) => ({ key: city, value: city })),
  )

export function ControlSamples() {
  const [text, setText] = useState('')
  // Flipped by each click on the box and passed back as its fill.
  const [isFramed, setFramed] = useState(false)
  // Null stands for no time entered yet.
  const [start, setStart] = useState<TimeEntry>(null)
  // The minimum of 2 is repeated as minLengthToCallback on the list, so change both together. With
  // findCities defined outside the component, the hook gets the same function on every render.
  const { suggestions, isLoading } = useSuggestions(text, { minLength: 2, load: findCities })
  return (
    <>
      <Sample title="Search with suggestions">
        <TypeaheadList
          placeholder="City"
          isMultiSelect
          maxOptionsLength={3}
          buttonLabel="Done"
          items={suggestions}
          minLengthToCallback={2}
          onChange={(event) => setText(event.target.value)}
          progressText="Loading…"
          showProgress={isLoading}
        />
      </Sample>
      <Sample title="Clock">
        <TimeField label="Start" value={start} onChange={setStart} />
      </Sample>
      <Sample title="Switches">
        <ThemedSwitch slotProps={{ input: { 'aria-label': 'Plain' } }} />
        <ThemedSwitch switchOnLabel="Yes" switchOffLabel="No" slotProps={{ input: { 'aria-label': 'Labelled' } }} />
        <ThemedSwitch
          defaultChecked
          switchOnLabel="Yes"
          switchOffLabel="No"
          slotProps={{ input: { 'aria-label': 'On' } }}
        />
        <ThemedSwitch disabled slotProps={{ input: { 'aria-label': 'Disabled' } }} />
      </Sample>
      <Sample title="Radio buttons">
        <RadioGroup name="answer" defaultValue="yes">
          <FormControlLabel value="yes" label="Yes" control={<RoundRadio />} />
          <FormControlLabel value="no" label="No" control={<RoundRadio />} />
          <FormControlLabel value="never" label="Never" control={<RoundRadio />} disabled />
        </RadioGroup>
      </Sample>
      <Sample title="Clickable box">
        <ClickableBox
          radius="12px"
          border="1px solid #d9dce3"
          bgColor="#eef1f6"
          fillBackground={isFramed}
          onClick={() => setFramed(!isFramed)}
          sx={{ padding: '1rem' }}
        >
          Filled while chosen
        </ClickableBox>
      </Sample>
    </>
  )
}
