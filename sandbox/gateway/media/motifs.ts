/**
 * One object from daily life for each kind of shop, on a field of 100 by 100. The classes are the two
 * tones of a colour family and white: `a` the bright one, `d` the dark one, `w` white; with an `s` in
 * front they colour strokes.
 */
export const motifs: Record<number, string> = {
  81: '<path class="a" d="M30 20L42 14Q50 26 58 14L70 20L90 40L77 52L70 46V86H30V46L23 52L10 40Z"/><circle class="w" cx="50" cy="42" r="2.6"/><circle class="w" cx="50" cy="56" r="2.6"/><circle class="w" cx="50" cy="70" r="2.6"/>',
  82: '<path class="a" d="M12 66Q12 44 20 34L40 38Q52 56 74 58Q92 60 90 76H12Z"/><rect class="d" x="9" y="74" width="84" height="11" rx="5.5"/><path class="sw" stroke-width="4" d="M42 50L50 44M50 57L58 51"/>',
  83: '<rect class="a" x="32" y="36" width="36" height="52" rx="9"/><rect class="d" x="42" y="14" width="16" height="18" rx="4"/><circle class="w" cx="50" cy="61" r="10"/>',
  84: '<circle class="sa" stroke-width="10" cx="50" cy="63" r="23"/><path class="d" d="M37 12H63L73 24L50 44L27 24Z"/><path class="w" d="M44 18H56L60 23H40Z"/>',
  441: '<path class="sd" stroke-width="7" d="M30 44A20 26 0 0 1 70 44"/><path class="a" d="M12 42H88L78 86H22Z"/><path class="sw" stroke-width="5" d="M36 54L39 74M50 54V74M64 54L61 74"/>',
  442: '<path class="sa" stroke-width="8" d="M68 42H75A10 10 0 0 1 75 62H66"/><path class="a" d="M18 32H70V58A20 20 0 0 1 50 78H38A20 20 0 0 1 18 58Z"/><rect class="d" x="12" y="82" width="66" height="8" rx="4"/><path class="sd" stroke-width="5" d="M36 22Q32 16 36 10M52 22Q48 16 52 10"/>',
  443: '<circle class="w" cx="50" cy="50" r="38"/><circle class="a" cx="50" cy="50" r="25"/><path class="sd" stroke-width="6" d="M8 18V40M8 40V86M2 18V30Q2 38 8 40Q14 38 14 30V18M94 86V16Q82 24 86 52H94"/>',
  241: '<path class="a" d="M34 12H66L84 52H16Z"/><rect class="d" x="46" y="52" width="8" height="28"/><rect class="d" x="30" y="78" width="40" height="10" rx="5"/><circle class="w" cx="50" cy="56" r="7"/>',
  242: '<g transform="rotate(35 50 50)"><rect class="d" x="44" y="30" width="12" height="64" rx="6"/><path class="a" d="M22 12H66Q80 14 82 34H22Z"/></g>',
  243: '<path class="a" d="M50 58Q10 56 14 20Q50 22 50 58ZM50 58Q50 10 86 10Q92 50 50 58Z"/><path class="d" d="M28 58H72L65 90H35Z"/><rect class="d" x="24" y="54" width="52" height="10" rx="4"/>',
  244: '<rect class="a" x="18" y="42" width="64" height="44" rx="11"/><path class="d" d="M16 42A34 18 0 0 1 84 42Z"/><circle class="d" cx="50" cy="20" r="6"/><rect class="d" x="4" y="52" width="18" height="9" rx="4.5"/><rect class="d" x="78" y="52" width="18" height="9" rx="4.5"/>',
  391: '<path class="a" d="M50 28Q32 14 10 22V80Q32 72 50 86Z"/><path class="d" d="M50 28Q68 14 90 22V80Q68 72 50 86Z"/><path class="sw" stroke-width="4" d="M20 38Q32 35 41 40M20 52Q32 49 41 54M59 40Q68 35 80 38M59 54Q68 49 80 52"/>',
  392: '<circle class="d" cx="50" cy="50" r="40"/><circle class="sa" stroke-width="2" cx="50" cy="50" r="31"/><circle class="sa" stroke-width="2" cx="50" cy="50" r="24"/><circle class="a" cx="50" cy="50" r="15"/><circle class="w" cx="50" cy="50" r="4"/>',
  393: '<path class="sd" stroke-width="9" d="M20 58V50A30 32 0 0 1 80 50V58"/><rect class="a" x="8" y="52" width="22" height="36" rx="10"/><rect class="a" x="70" y="52" width="22" height="36" rx="10"/>',
  351: '<circle class="a" cx="24" cy="24" r="14"/><circle class="a" cx="76" cy="24" r="14"/><circle class="a" cx="50" cy="52" r="36"/><ellipse class="w" cx="50" cy="64" rx="17" ry="14"/><ellipse class="d" cx="50" cy="57" rx="6" ry="4.5"/><circle class="d" cx="36" cy="43" r="4"/><circle class="d" cx="64" cy="43" r="4"/>',
  352: '<path class="a" d="M34 18H62V48Q62 56 70 60L84 67Q94 76 86 86Q78 92 66 87L42 76Q34 72 34 62Z"/><rect class="d" x="31" y="10" width="34" height="14" rx="5"/><path class="sw" stroke-width="5" d="M36 36H60M36 48H60"/>',
  353: '<path class="d" d="M16 46A34 34 0 0 1 50 12V46Z"/><path class="a" d="M10 46H90A30 30 0 0 1 60 74H40A30 30 0 0 1 10 46Z"/><circle class="d" cx="34" cy="84" r="9"/><circle class="d" cx="66" cy="84" r="9"/><circle class="w" cx="34" cy="84" r="3"/><circle class="w" cx="66" cy="84" r="3"/>',
  211: '<circle class="a" cx="50" cy="50" r="38"/><path class="sw" stroke-width="4.5" d="M50 12V88M12 50H88M22 22Q42 50 22 78M78 22Q58 50 78 78"/>',
  212: '<circle class="sd" stroke-width="6" cx="24" cy="66" r="18"/><circle class="sd" stroke-width="6" cx="76" cy="66" r="18"/><path class="sa" stroke-width="6" d="M24 66L40 36H66L76 66M40 36L50 66L66 36M34 28H44M62 24H72"/>',
  213: '<rect class="d" x="22" y="44" width="56" height="12"/><rect class="a" x="16" y="22" width="16" height="56" rx="7"/><rect class="a" x="68" y="22" width="16" height="56" rx="7"/><rect class="d" x="6" y="36" width="10" height="28" rx="5"/><rect class="d" x="84" y="36" width="10" height="28" rx="5"/>',
  91: '<rect class="a" x="26" y="10" width="48" height="52" rx="16"/><rect class="d" x="18" y="54" width="64" height="20" rx="10"/><rect class="d" x="10" y="38" width="12" height="40" rx="6"/><rect class="d" x="78" y="38" width="12" height="40" rx="6"/><rect class="d" x="28" y="74" width="8" height="14"/><rect class="d" x="64" y="74" width="8" height="14"/>',
  92: '<path class="sd" stroke-width="6" d="M50 46L30 92M50 46L70 92"/><circle class="sa" stroke-width="5" cx="50" cy="46" r="32"/><path class="sa" stroke-width="3.5" d="M50 14V78M18 46H82M27 23L73 69M73 23L27 69"/><circle class="d" cx="50" cy="14" r="7"/><circle class="d" cx="82" cy="46" r="7"/><circle class="d" cx="18" cy="46" r="7"/><circle class="d" cx="50" cy="78" r="7"/><circle class="w" cx="50" cy="46" r="6"/>',
  93: '<path class="a" d="M12 22H50Q44 60 22 88H12ZM88 22H50Q56 60 78 88H88Z"/><rect class="d" x="8" y="10" width="84" height="16" rx="6"/><circle class="w" cx="50" cy="78" r="10"/>',
  301: '<path class="a" d="M50 14L92 84H8Z"/><path class="d" d="M50 42L68 84H32Z"/><path class="sd" stroke-width="5" d="M50 14L44 6M50 14L56 6"/>',
  302: '<rect class="a" x="22" y="10" width="56" height="64" rx="18"/><rect class="w" x="31" y="24" width="38" height="22" rx="7"/><circle class="d" cx="36" cy="60" r="5"/><circle class="d" cx="64" cy="60" r="5"/><path class="sd" stroke-width="6" d="M34 78L24 92M66 78L76 92M30 86H70"/>',
  303: '<path class="d" d="M78 8A20 20 0 1 0 94 34A16 16 0 0 1 78 8Z"/><rect class="d" x="6" y="34" width="9" height="52" rx="4.5"/><rect class="a" x="8" y="56" width="84" height="20" rx="8"/><rect class="w" x="18" y="44" width="28" height="16" rx="7"/><rect class="d" x="84" y="66" width="9" height="20" rx="4.5"/>',
  2501: '<rect class="a" x="18" y="44" width="64" height="44" rx="7"/><rect class="d" x="12" y="30" width="76" height="18" rx="6"/><rect class="w" x="44" y="30" width="12" height="58"/><path class="sd" stroke-width="6" d="M50 30Q26 28 30 16Q38 6 50 30Q62 6 70 16Q74 28 50 30"/>',
};

/** The small signs beside a shop's conditions, on a field of 40 by 40. */
export const icons: Record<string, string> = {
  pin: '<path class="a" d="M20 8A9 9 0 0 1 29 17Q29 24 20 33Q11 24 11 17A9 9 0 0 1 20 8Z"/><circle class="w" cx="20" cy="17" r="3.5"/>',
  calendar:
    '<rect class="a" x="9" y="11" width="22" height="20" rx="4"/><rect class="d" x="9" y="11" width="22" height="6" rx="3"/><path class="sd" stroke-width="2.5" d="M15 8V13M25 8V13"/><circle class="w" cx="20" cy="24" r="2.5"/>',
  cards:
    '<rect class="d" x="13" y="10" width="20" height="14" rx="3"/><rect class="a" x="8" y="16" width="20" height="14" rx="3"/><path class="sw" stroke-width="2.5" d="M12 25H18"/>',
};
