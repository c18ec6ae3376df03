import { useState } from 'react';

import {
  Checkbox, DateInput, NumberInput, Radio, RadiosProvider, TextArea, TextInput, Toggle, SelectInput, SelectInputType, SelectCard, CONTROL_CARD, ORIENTATION_CARD, SelectCardContentText, SelectCardController, SelectCardHighlight, SelectCardIllustration, FileUploader, FileUploaderAction, FileUploaderIcon, FileUploaderAnimatedSpinnerIcon
} from '@tivra-uikit';
import { Section } from '../Section';

const dot = '<svg viewBox="0 0 20 20"><circle cx="10" cy="10" r="8" fill="currentColor"/></svg>';
export default function Page() {
  const [text, setText] = useState('');
  const [on, setOn] = useState(false);
  const [sel, setSel] = useState<number[]>([]);
  const items = ['Carte Bancaire', 'Visa', 'Mastercard', 'Une carte au nom plutôt long pour tenir', 'e','f'].map((label) => ({ label }));
  const iconItems = items.map((item, i) => ({ ...item, icon: dot, iconColor: i ? 'blue500' : 'poppy500', caption: i ? undefined : 'With caption' }));
  return (
    <>
      <Section title="Select">
        <SelectInput label="Scheme" placeholder="Choose one" selectInputItems={items} selectedIndex={sel} setSelectedIndex={setSel} />
        <SelectInput label="Scheme" type={SelectInputType.MULTIPLE_SELECT} helperText="As many as you like" placeholder="Choose one" selectInputItems={items} selectedIndex={sel} setSelectedIndex={setSel} />
        <SelectInput label="Scheme" type={SelectInputType.MULTIPLE_SELECT} selectInputItems={iconItems} selectedIndex={sel} setSelectedIndex={setSel} isError helperText="Wrong" />
        <SelectInput label="Scheme" disabled selectInputItems={iconItems} selectedIndex={[0]}/>
        <SelectInput size="small" selectInputItems={iconItems} selectedIndex={sel} setSelectedIndex={setSel} />
      </Section>
      <Section title="Cards">
        {[false, true].flatMap((isDisabled) => [false, true].map((isSelected) => 
        <SelectCard key={`${isDisabled} ${isSelected}`} isDisabled={isDisabled} isSelected={isSelected !== on} onChange={() => setOn(!on)} orientation={ORIENTATION_CARD.LANDSCAPE} ControlComponent={<SelectCardController controllerType={CONTROL_CARD.CHECKBOX} />} IllustrationComponent={<SelectCardIllustration svg={dot} backgroundIconColor="blue200" />} HighlightComponent={<SelectCardHighlight highlight="12 €" />}>
          <SelectCardContentText title="Cinema" description="Two seats" caption="until June" />
        </SelectCard>))}
        <SelectCard isSelected={on} onChange={() => setOn(!on)} ControlComponent={<SelectCardController controllerType={CONTROL_CARD.TOGGLE} />} IllustrationComponent={<SelectCardIllustration svg={dot} backgroundIconColor="blue200" />} HighlightComponent={<SelectCardHighlight highlight="12 €" />}>
          <SelectCardContentText title="Cinema" description="Two seats" caption="until June" />
        </SelectCard>
      </Section>
      <Section title="Files">
        <FileUploader label="Receipt" uploadLabel="Add a file" uploadDescription="PDF, JPG or PNG, 5 MB at most" uploadIcon={<FileUploaderIcon icon={dot} backgroundColor="neutralBackgroundWeak" iconColor="neutralForegroundPowerful" />} />
        <FileUploader label="Receipt" uploadLabel="Add a file" errorMessage="Too big" />
        <FileUploader label="Receipt" uploadLabel="Add a file" isDisabled />
        <FileUploader isUploading uploadingLabel="Sending" uploadingIcon={<FileUploaderAnimatedSpinnerIcon />} />
        <FileUploader filename="receipt-2026-12.pdf" fileDescription="1.2 MB" primaryAction={<FileUploaderAction icon={dot} aria-label="Remove" />} secondaryAction={<FileUploaderAction icon={dot} aria-label="See" />} />
        <FileUploader isSuccess successUploadLabel="Sent" successUploadIcon={<FileUploaderIcon icon={dot} backgroundColor="successBackgroundWeak" iconColor="successForegroundPowerful" />} />
      </Section>
      <Section title="TextInput">
        <TextInput label="Email" value={text} onChangeText={setText} placeholder="you@company.com" />
        <TextInput label="Email" value={text} onChangeText={setText} isError helperText="Wrong" optionalLabel="(optional)" />
        <TextInput label="Email" value="Locked" editable={false} helperText="You cannot" />
        <NumberInput label="Number" value={text} onChangeText={setText} />
        <DateInput label="Date" value={text} onChangeText={setText} />
        <TextArea label="Area" value={text} onChangeText={setText} />
      </Section>
      <Section title="Controls">
        <Checkbox label="Save this card" checked={on} onChange={() => setOn(!on)} />
        <RadiosProvider controlValue="a">
          <Radio value="a" label="A" onPress={() => {}} />
        </RadiosProvider>
        <Toggle checked={on} onChange={() => setOn(!on)} />
      </Section>
    </>
  );
}
