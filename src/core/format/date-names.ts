// Written out: the first use of `Intl` loads the browser's language data, which holds up a slow phone's first screen.
const ro = {
  weekday: { short: "dum. lun. mar. mie. joi vin. sâm.", long: "duminică luni marți miercuri joi vineri sâmbătă" },
  month: {
    short: "ian. feb. mar. apr. mai iun. iul. aug. sept. oct. nov. dec.",
    long: "ianuarie februarie martie aprilie mai iunie iulie august septembrie octombrie noiembrie decembrie",
  },
};

const en = {
  weekday: { short: "Sun Mon Tue Wed Thu Fri Sat", long: "Sunday Monday Tuesday Wednesday Thursday Friday Saturday" },
  month: {
    short: "Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec",
    long: "January February March April May June July August September October November December",
  },
};

export function nameOf(date: Date, locale: string, part: "month" | "weekday", length: "short" | "long") {
  const names = (locale === "en" ? en : ro)[part][length].split(" ");
  return names[part === "month" ? date.getMonth() : date.getDay()] ?? "";
}
