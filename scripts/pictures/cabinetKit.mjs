// Pictures shared by the smart cabinet's pages.
export const cabinetKit = [
  {
    file: 'src/appModules/wineCabinet/images/kong.png',
    width: 105,
    height: 280,
    svg: `<path d="M43 8h19v74c0 16 24 22 24 48v134q0 8-8 8H27q-8 0-8-8V130c0-26 24-32 24-48Z" fill="#2e2e2e" stroke="#505050" stroke-width="2"/>
      <path d="M43 8h19v44H43ZM27 152h51v72H27Z" fill="#464646"/>`,
  },
];
