import type { ComponentChildren } from "preact";
import { useLoad } from "#/core";
import { UserModel, type UserProfile } from "#/session";
import { LumoraLocale } from "#/texts";
import { CenteredSpinner, ErrorState, IconButton, LumoraAppBar, ResponsiveColumn } from "#/ui";
import { showChangePhoneNumberDialog } from "../phone/phone-verification";
import css from "./personal-info-screen.module.css";

export default function PersonalInfoScreen() {
  const profile = UserModel.instance.profile.value;
  return (
    <LumoraAppBar screenName="personalInfoScreen" title={LumoraLocale.current.personalInfoScreenAppBarTitleText}>
      {profile.playerId ? <Details profile={profile} /> : <MissingProfile />}
    </LumoraAppBar>
  );
}

/** A link can lead here before the profile has come, or after its load has failed. */
function MissingProfile() {
  const [state, retry] = useLoad(async () => {
    if (!(await UserModel.instance.getPlayerData(false))) throw new Error("The profile did not come");
  });
  return state.status === "failed" ? <ErrorState onRetry={retry} /> : <CenteredSpinner />;
}

function Details({ profile }: { profile: UserProfile }) {
  const texts = LumoraLocale.current;
  const genders = {
    male: texts.personalInfoScreenGenderDetailMaleGenderText,
    female: texts.personalInfoScreenGenderDetailFemaleGenderText,
  };
  return (
    <ResponsiveColumn>
      <Line>
        <Detail label={texts.personalInfoScreenUsernameDetailLabelText} value={profile.userName} />
      </Line>
      <Line>
        <Detail
          label={`${texts.personalInfoScreenFirstNameDetailLabelText} ${texts.personalInfoScreenLastNameDetailLabelText}`}
          value={profile.fullName}
        />
      </Line>
      <Line>
        <Detail
          label={`${texts.personalInfoScreenCityDetailLabelText} / ${texts.personalInfoScreenAddressDetailLabelText}`}
          value={profile.fullAddress}
        />
      </Line>
      <Line>
        <Detail label={texts.personalInfoScreenCitizenshipDetailLabelText} value={profile.countryCode} />
        <Detail label={texts.personalInfoScreenGenderDetailLabelText} value={genders[profile.gender]} />
      </Line>
      <Line>
        <Detail label={texts.personalInfoScreenCNPDetailLabelText} value={profile.properties.cnp} />
      </Line>
      <Line>
        <Detail label={texts.personalInfoScreenEmailAddressDetailLabelText} value={profile.eMail} />
      </Line>
      <Line>
        <Detail
          label={texts.personalInfoScreenPhoneDetailLabelText}
          value={profile.mobilePhone}
          isVerified={profile.properties.mobilePhoneVerified}
        />
        <IconButton icon="ui/edit" label={texts.changePhoneNumberDialogTitle} onPressed={showChangePhoneNumberDialog} />
      </Line>
    </ResponsiveColumn>
  );
}

function Line({ children }: { children: ComponentChildren }) {
  return <div class={css.line}>{children}</div>;
}

function Detail({ label, value, isVerified }: { label: string; value: string; isVerified?: boolean }) {
  return (
    <dl class={css.detail}>
      <dt>
        {label.toUpperCase()}
        {isVerified && <b>{` - ${LumoraLocale.current.personalInfoScreenPhoneValidatedLabelText}`}</b>}
      </dt>
      <dd>{value}</dd>
    </dl>
  );
}
