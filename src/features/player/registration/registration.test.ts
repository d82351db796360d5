import { expect, test, vi } from "vitest";
import { NavigatorService } from "#/navigation";
import { UserModel } from "#/session";
import { phoneValidator } from "#/ui";
import { withSandbox } from "#test";
import { activateUser } from "./activation/activate-user";
import { Registration } from "./register";
import { RegistrationForm } from "./wizard/registration-form";

const sandbox = withSandbox();
const layers = () => NavigatorService.instance.open.value.map(({ name, kind }) => name ?? kind);

const ioana = {
  username: "ioana95",
  email: "ioana@mail.example",
  phone: "+40722333444",
  password: "Parola12",
  firstName: "Ioana",
  lastName: "Dumitrescu",
  cnp: "2950307400019",
  dateOfBirth: "1995-03-07",
  address: "Strada Lungă 3",
  city: "Brașov",
  acceptPromos: false,
};

test.each([
  ["refused", { status: 400, body: { errorMessage: "InvalidEmail" } }, {}, [false, 1]],
  ["not carried out", { status: 503 }, {}, [false, 1]],
  ["carried out, but its answer is lost", { cut: true }, {}, [true, 0]],
  [
    "carried out, and nobody can tell",
    { cut: true },
    { match: "validate-data", times: 2, status: 503 },
    [undefined, 0],
  ],
])("a registration that is %s", async (_, fault, silence, expected) => {
  await sandbox.rule({ match: "POST pgapi/api/portal/v1/player", times: 1, ...fault });
  if ("match" in silence) await sandbox.rule(silence);
  const registration = new Registration();
  expect([await registration.open(ioana), layers().length]).toEqual(expected);
  expect(await registration.open(ioana), "a second press finds the account, and not a taken name").toBe(true);
});

test("a personal code is checked again by itself when the registry gave no answer", async () => {
  await sandbox.rule({ match: "autoexclusion", times: 1, status: 503 });
  const { cnp } = new RegistrationForm();
  cnp.text.subscribe(async (text) => cnp.report(await cnp.validator(text), text));
  cnp.text.value = ioana.cnp;
  await expect.poll(() => cnp.isSatisfied.value).toBe(true);
});

test("a phone number is judged anew under another dial code", () => {
  const form = new RegistrationForm();
  const { phone } = form;
  phone.text.subscribe((text) => phone.report(phoneValidator(text, form.phonePrefix.peek()), text));
  phone.text.value = "69123456";
  const verdicts = ["+40", "+373", "+40"].map((dialCode) => {
    form.choosePhonePrefix(dialCode);
    return phone.isSatisfied.peek();
  });
  expect(verdicts).toEqual([false, true, false]);
  phone.text.value = "0722333444";
  form.choosePhonePrefix("+40");
  expect(form.registrationData.phone).toBe("+40722333444");
});

test.each([
  ["used", {}, "", "guest"],
  ["whose first answer is lost", { cut: true }, "loginRoute", "guest"],
  ["that reaches the platform at the second try", { status: 503 }, "", "player"],
])("an activation link %s", async (name, fault, leadsTo, visitor) => {
  const { key } = await sandbox.run<{ key: string }>("mail-link");
  await sandbox.rule({ match: "with-activate", times: Object.keys(fault).length, ...fault });
  const tries = vi.spyOn(UserModel.instance, "activateUser");
  const isOver = activateUser(name === "used" ? name : key);
  const answered = () => tries.mock.settledResults.filter(({ type }) => type !== "incomplete");
  await expect.poll(answered).toHaveLength(name === "used" ? 1 : 2);
  expect(UserModel.instance.visitor.value).toBe(visitor);
  for (const layer of NavigatorService.instance.open.value.toReversed()) layer.close(true as never);
  await isOver;
  expect(layers().join()).toBe(leadsTo);
});
