type Load<View> = () => Promise<{ default: View }>;

const loaded = new WeakMap<Load<unknown>, unknown>();

/** An import answers a task later even when its code is there. A view loaded by this is drawn with no spinner before it. */
export async function loadView<View>(load: Load<View>) {
  loaded.set(load, (await load()).default);
}

export const loadedView = <View>(load: Load<View>) => loaded.get(load) as View | undefined;
