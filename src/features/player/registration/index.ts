export { activateUser } from "./activation/activate-user";

export const loadRegisterScreen = () => import("./wizard/register-screen");
