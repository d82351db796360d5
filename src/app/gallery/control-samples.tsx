/*
 * Lays out the kit's buttons, input fields and choice controls on one gallery page, with real
 * callbacks so that their states can be tried. Fields and Choices hold their state in signals of
 * their own, which start afresh whenever the page is mounted. In Choices several controls share
 * one boolean and one picked label, so using one control moves the others. Callbacks without a
 * signal to write to report through a snack bar instead.
 */
import { useSignal } from "@preact/signals";
import * as ui from "#/ui";
import css from "./gallery.module.css";

const say = (text: string) => ui.buildSnackBar(text, "success");
/**
 * The labels serve as values and as keys too, so they must differ. Their positions count as well:
 * periods.entries() yields the keys 0 to 2, so selected={[1]} below stands for "Săptămânal".
 */
const periods = ["Zilnic", "Săptămânal", "Lunar"];

/**
 * The validator's verdict travels up through the message signal to the FieldMessage around the
 * field. The password signal is handed over whole as a controller, while the strength meter gets
 * its value, so a change of the password renders Fields again.
 */
function Fields() {
  const [message, password] = [useSignal(""), useSignal("")];
  return (
    <>
      <div>
        <ui.FieldMessage message={message.value}>
          <ui.InputField
            labelText="E-mail"
            hintText="nume@posta.example"
            validator={ui.emailOfflineValidator}
            onChanged={(verdict) => (message.value = verdict)}
          />
        </ui.FieldMessage>
      </div>
      <ui.InputField labelText="Oraș" initialValue="Brașov" enabled={false} />
      <ui.InputField labelText="Parolă" controller={password} isPassword />
      <ui.PasswordStrength password={password.value} />
      <div class={css.line}>
        <ui.PhoneNumberDropdownWidget onChanged={({ countryCode }) => say(countryCode)} />
        <ui.InputField labelText="Telefon" keyboardType="tel" inputFormatters={[ui.digitsOnly, ui.lengthLimit(9)]} />
      </div>
    </>
  );
}

function Choices() {
  const [isOn, picked] = [useSignal(true), useSignal("Lunar")];
  // Built anew on every render, because value is a snapshot of the signal. Four controls spread it
  // and so switch together; the single radio button just reads isOn.
  const flag = { value: isOn.value, onChanged: (value: boolean) => (isOn.value = value) };
  // The radio group and the chips both write and read the picked label. The dropdown only writes
  // it, so it starts with its hint although "Lunar" is picked.
  const pick = (label: string) => (picked.value = label);
  return (
    <>
      <ui.CustomDropdownWidget
        hintText="Alege perioada"
        items={periods.map((label) => ({ label, value: label }))}
        onChanged={({ label }) => pick(label)}
      />
      <ui.RadioButtonGroup labels={periods} picked={picked.value} onChanged={pick} />
      <ui.CheckableOptionsWidget
        options={new Map(periods.entries())}
        selected={[1]}
        onChanged={(keys) => say(keys.join())}
      />
      <ui.CheckFieldBuilder
        {...flag}
        label="Am citit termenii și condițiile."
        linkItems={[{ text: "termenii", onTap: () => say("Termeni") }]}
      />
      <div class={css.line}>
        <ui.CustomCheckbox {...flag} label="Bifă" />
        <ui.CustomizedRadioButton isSelected={isOn.value} />
        <ui.CustomSwitchButton {...flag} label="Comutator" />
      </div>
      <ui.SwitchItemWidget {...flag} title="Autentificare biometrică" />
      <ui.ChipRow>
        {periods.map((label) => (
          <ui.Chip key={label} isSelected={label === picked.value} onPressed={() => pick(label)}>
            {label}
          </ui.Chip>
        ))}
      </ui.ChipRow>
    </>
  );
}

export function ControlSamples() {
  return (
    <>
      <h2>Buttons</h2>
      <ui.CustomElevationButton>Autentificare</ui.CustomElevationButton>
      <div class={css.line}>
        <ui.CustomElevationButton isEnabled={false}>Autentificare</ui.CustomElevationButton>

        <ui.CustomElevationButton isBusy>Autentificare</ui.CustomElevationButton>
      </div>
      <ui.OutlinedButton>Renunță</ui.OutlinedButton>
      <ui.TextButton>Ai uitat parola?</ui.TextButton>
      <h2>Fields</h2>
      <Fields />
      <h2>Choices</h2>
      <Choices />
    </>
  );
}
