// What every drawing may refer to: url(#form) gives it light and shade, url(#air), url(#water) and url(#silver) are paints.
module.exports = `<defs>
<filter id="form" x="-5%" y="-5%" width="110%" height="110%" color-interpolation-filters="sRGB">
  <feOffset in="SourceAlpha" dx="-6" dy="-8" result="lit"/>
  <feColorMatrix in="SourceGraphic" values=".84 0 0 0 0  0 .76 0 0 0  0 0 .9 0 .01  0 0 0 1 0"/>
  <feComposite in2="lit" operator="out" result="shade"/>
  <feOffset in="SourceAlpha" dx="4" dy="5" result="rest"/>
  <feColorMatrix in="SourceGraphic" values="1.06 0 0 0 .07  0 1.06 0 0 .08  0 0 1.06 0 .07  0 0 0 1 0"/>
  <feComposite in2="rest" operator="out" result="light"/>
  <feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="shade"/><feMergeNode in="light"/></feMerge>
</filter>
<linearGradient id="air" x2="0" y2="1"><stop offset="0" stop-color="#A6DFF7"/><stop offset="1" stop-color="#E8F7F0"/></linearGradient>
<linearGradient id="water" x2="0" y2="1"><stop offset="0" stop-color="#BDE9EC"/><stop offset="1" stop-color="#86CFDD"/></linearGradient>
<linearGradient id="silver" x2="1" y2="1"><stop offset="0" stop-color="#F7F9FD"/><stop offset=".35" stop-color="#C9D2E2"/>
  <stop offset=".5" stop-color="#EEF2F9"/><stop offset="1" stop-color="#94A2BD"/></linearGradient>
</defs>`;
