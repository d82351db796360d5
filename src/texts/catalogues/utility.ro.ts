const ro = {
  emptyPlaceholderWidgetMessage: "Nu există elemente de afișat.",
  menu: "Meniu",
  search: "Caută",
  language: "Limba",
  close: "Închide",
  back: "Înapoi",
  clear: "Șterge textul",
  reveal: "Arată",
  conceal: "Ascunde",
  favorite: "Favorit",
  loading: "Se încarcă",
  loadFailed: "Nu am putut încărca datele.\nVerifică conexiunea la internet.",
  tryAgain: "Încearcă din nou",
  copyFailed: "Textul nu a putut fi copiat.",
  zoomIn: "Apropie",
  zoomOut: "Depărtează",
  myLocation: "Locația mea",
  cameraShutter: "Fotografiază",
  cameraFlash: "Bliț",
  cameraSwitch: "Schimbă camera",
  cameraUnavailable: "Camera nu a putut fi pornită.",
  allowCameraInSettings: "Permite accesul la cameră din setările browserului pentru acest site.",
  allowNotificationsInSettings:
    "Notificările sunt blocate. Le poți permite din setările browserului pentru acest site.",
  allowLocationInSettings: "Permite accesul la locație din setările browserului pentru acest site.",
};

export default ro;
