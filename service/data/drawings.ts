/**
 * Drawings as tables, from the back to the front. A line is a shape: its paint, then a path, `rect x y width height
 * corner` or `circle x y radius`. `wood/6` is a pen of 6, and `@tree 40 0 0.8` another drawing at 40, 0 and 0.8 its size,
 * looking the other way below 0. All stand on the ground at 0, 0; a grown-up is 100 tall.
 */
export const drawings = {
  // ---- trees ----
  crown: `
    #3E8F6A M0 0Q-26-13-52 14Q-43 10-39 14Q-35 8-29 10Q-24 5-18 7Q-10 0 0 0zM0 0Q26-13 52 14Q43 10 39 14Q35 8 29 10Q24 5 18 7Q10 0 0 0z
    #3E8F6A M0 0Q-27 0-42 31Q-36 24-31 27Q-30 19-24 20Q-21 13-15 13Q-9 4 0 0zM0 0Q27 0 42 31Q36 24 31 27Q30 19 24 20Q21 13 15 13Q9 4 0 0z
    #5FB07C M0 0Q-19-27-48-17Q-39-17-37-12Q-31-16-27-11Q-21-13-17-8Q-8-8 0 0zM0 0Q19-27 48-17Q39-17 37-12Q31-16 27-11Q21-13 17-8Q8-8 0 0z
    #5FB07C M0 0Q-14-26 3-46Q1-38 6-35Q2-30 6-25Q3-20 6-15Q4-6 0 0z
    wood circle -4 5 4
    wood circle 4 6 4`,
  palm: `
    #94664A/6 M0 0Q2-60 9-96
    @crown 9 -96`,
  coconut: `
    #94664A/6 M0 0Q6-60 34-94
    @crown 34 -94`,
  acacia: `
    #7A5643/4.5 M0 0C2-26-2-36-18-60M0-30C6-44 14-48 24-62M-4-42L2-64
    #6F9C4F M-52-62C-44-82-18-86 2-82C24-88 52-78 56-60C30-66-26-66-52-62z
    #8DB765 M-40-70C-28-84-4-84 10-79C-8-80-26-77-40-70z`,
  baobab: `
    #A97F66 M-13 0C-8-24-14-46-9-62H9C13-44 8-22 14 0z
    #A97F66/5 M-6-60C-12-72-24-74-32-84M0-60V-88M6-60C12-72 24-72 34-82
    #7FA35B circle -34 -88 12
    #7FA35B circle -14 -94 12
    #7FA35B circle 2 -99 12
    #7FA35B circle 20 -94 12
    #7FA35B circle 37 -86 12`,
  cypress: `
    wood rect -2 -10 4 10
    #3F7F62 M0-98C12-66 13-30 0-6C-13-30-12-66 0-98z
    dark M0-98C12-66 13-30 0-6z`,
  olive: `
    #8A6B55/6 M0 0C-4-14 4-22 0-34M0-20L12-36
    #7E9F77 circle -17 -44 16
    #7E9F77 circle 14 -46 18
    #95B389 circle -2 -58 18`,
  fir: `
    wood rect -3 -10 6 10
    #2F7A64 M0-96L17-58H8L24-30H12L29-6H-29L-12-30H-24L-8-58H-17z
    dark M0-96L17-58H8L24-30H12L29-6H0z`,
  poplar: `
    wood rect -2 -16 4 16
    #7DB35F M0-100C18-78 18-24 0-10C-18-24-18-78 0-100z
    dark M0-100C18-78 18-24 0-10z`,

  // ---- houses ----
  hut: `
    #D9A878 M-38 0V-34H38V0z
    dark M12 0V-34H38V0z
    #7A4A34 M-10 0V-24Q0-34 10-24V0z
    #C79A55 M0-88L54-28Q0-20-54-28z
    dark M0-88L54-28Q30-24 12-23z
    #A87C3F/2 M-22-58L-30-27M0-82V-24M22-58L30-27`,
  cube: `
    #F3E2C4 rect -48 -52 64 52
    #E7CFA7 rect 16 -36 34 36
    dark M2 0V-52H16V0z
    #D6B98A M-51-56h70v6h-70zM14-40h39v5h-39z
    blue M-8 0V-22Q2-32 12-22V0z
    glass M-38-40h12v14h-12zM-20-40h12v14h-12zM27-26h12v12h-12z`,
  dome: `
    #F6E8D0 rect -46 -44 92 44
    #F0D9B2 M-30-44A30 26 0 0 1 30-44z
    dark M0-70A30 26 0 0 1 30-44H0zM18 0V-44H46V0z
    mint M-9 0V-24Q0-36 9-24V0z
    glass M-34-32h12v14h-12zM22-32h12v14h-12z`,
  tower: `
    #C98B5E rect -30 -104 46 104
    #B97B50 rect 16 -72 30 72
    cream M-33-108h52v6h-52zM14-76h35v5h-35zM-30-80h46v3h-46zM-30-56h46v3h-46zM-30-32h46v3h-46z
    glass M-24-84v-8a4.5 4.5 0 0 1 9 0v8zM-9-84v-8a4.5 4.5 0 0 1 9 0v8zM5-84v-8a4.5 4.5 0 0 1 9 0v8z
    glass M-24-60v-8a4.5 4.5 0 0 1 9 0v8zM-9-60v-8a4.5 4.5 0 0 1 9 0v8zM5-60v-8a4.5 4.5 0 0 1 9 0v8z
    glass M-24-36v-8a4.5 4.5 0 0 1 9 0v8zM-9-36v-8a4.5 4.5 0 0 1 9 0v8zM5-36v-8a4.5 4.5 0 0 1 9 0v8zM26-60h10v12h-10z
    blue M-14 0V-18Q-7-26 0-18V0z`,
  gable: `
    #FBF0DD rect -40 -44 80 44
    dark M12 0V-44H40V0z
    #B05A48 rect 14 -88 9 16
    #C85B45 M-50-42L-28-78H28L50-42z
    dark M8-42V-78H28L50-42z
    blue rect -7 -26 14 26
    glass M-30-32h13v13h-13zM17-32h13v13h-13z`,
  stilts: `
    wood/4 M-36 0V-20M-12 0V-20M12 0V-20M36 0V-20
    #C9935F rect -44 -54 88 34
    #A87347/1.5 M-44-43H44M-44-32H44
    dark M14-20V-54H44V-20z
    #A98347 M-58-48L-34-86H34L58-48z
    dark M6-48V-86H34L58-48z
    #6E4630 rect -7 -46 14 26
    glass M-34-46h13v12h-13zM21-46h13v12h-13z
    wood/2.5 M-9-18L-22 0M7-18L-8 0`,
  block: `
    #F4E9DA rect -44 -84 50 84
    #E9D6BF rect 8 -62 36 62
    dark M-8 0V-84H6V0z
    glass M-37-74h9v10h-9zM-23-74h9v10h-9zM-9-74h9v10h-9zM-37-56h9v10h-9zM-23-56h9v10h-9zM-9-56h9v10h-9z
    glass M-37-38h9v10h-9zM-23-38h9v10h-9zM-9-38h9v10h-9zM14-50h9v10h-9zM29-50h9v10h-9zM14-32h9v10h-9zM29-32h9v10h-9z`,

  // ---- mosques, as they are built in different parts of the world ----
  crescent: `
    sun/2 M0 0V-9
    sun M2-19a6 6 0 1 0 4 8a4.7 4.7 0 1 1-4-8z`,
  onion: `
    accent M-50 0C-66-42-20-52 0-80C20-52 66-42 50 0z
    dark M14 0C30-40 10-60 0-80C20-52 66-42 50 0z`,
  arch: `
    glass M-5 0v-20q0-5 5-8q5 3 5 8v20z`,
  domes: `
    #FFF9EC rect 66 -150 20 150
    dark M78 0V-150H86V0z
    accent rect 62 -116 28 6 2
    @onion 76 -149 0.25
    @crescent 76 -167 0.7
    #FFF9EC rect -84 -66 140 66
    dark M24 0V-66H56V0z
    #F6EAD2 rect -44 -82 60 18
    @onion -14 -80 0.76
    @crescent -14 -139
    @onion -70 -66 0.24
    @onion 42 -66 0.24
    sun rect -88 -68 148 6 2
    blue M-30 0v-27q0-12 16-24q16 12 16 24v27z
    @arch -64 -12
    @arch -46 -12
    @arch 18 -12
    @arch 38 -12`,
  cascade: `
    #F7F3EA M-98-138h12v138h-12zM86-138h12v138h-12z
    accent M-100-136L-92-172L-84-136zM84-136L92-172L100-136zM-101-104h18v5h-18zM83-104h18v5h-18z
    #FBF6EA rect -74 -54 148 54
    #F1E7D3 rect -46 -74 92 22
    accent M-74-54a24 22 0 0 1 44 0zM74-54a24 22 0 0 0-44 0zM-44-74a44 42 0 0 1 88 0z
    dark M10-115a44 42 0 0 1 34 41H18z
    @crescent 0 -115
    blue M-15 0v-24q0-12 15-22q15 10 15 22v24z
    @arch -54 -12
    @arch -34 -12
    @arch 34 -12
    @arch 54 -12`,
  earthen: `
    #D79B67 M-92 0L-88-62Q-80-74-72-62V-58H72V-62Q80-74 88-62L92 0z
    #DFA773 M-22 0L-18-122Q0-150 18-122L22 0z
    #DFA773 M-62 0L-59-88Q-50-104-41-88L-38 0zM62 0L59-88Q50-104 41-88L38 0z
    dark M6 0L4-134Q14-130 18-122L22 0zM52 0V-98Q57-96 59-88L62 0z
    wood/3.5 M-24-104h10M14-104h10M-24-84h10M14-84h10M-24-64h10M14-64h10M-66-72h9M-43-72h9M34-72h9M57-72h9M-66-52h9M-43-52h9M34-52h9M57-52h9
    @crescent 0 -136
    #7A4A34 M-11 0v-25q0-8 11-16q11 8 11 16v25z
    @arch -74 -14
    @arch 74 -14`,
  tiers: `
    cream rect -62 -52 124 52
    dark M24 0V-52H62V0z
    accent M-88-48Q-60-58-48-78H48Q60-58 88-48z
    cream rect -36 -90 72 14
    accent M-58-86Q-36-96-26-114H26Q36-96 58-86z
    cream rect -18 -124 36 12
    accent M-34-120Q-10-132 0-156Q10-132 34-120z
    dark M20-48V-78H48Q60-58 88-48zM14-86V-114H26Q36-96 58-86zM0-156Q10-132 34-120H8z
    @crescent 0 -153
    blue M-13 0v-26q0-10 13-20q13 10 13 20v26z
    @arch -44 -12
    @arch -27 -12
    @arch 27 -12
    @arch 44 -12`,

  // ---- what people hold ----
  jar: `
    clay M-9 0C-15-8-12-18-5-20V-24H5V-20C12-18 15-8 9 0z
    dark M3 0C9-8 8-18 2-24H5V-20C12-18 15-8 9 0z`,
  reader: `
    white M0 2L-11-1V-14L0-11L11-14V-1z
    stone/1 M0-11V2
    berry/2 M-11-1L0 2L11-1`,
  satchel: `
    sun rect -9 -18 12 18 4
    wood rect -9 -10 12 2`,
  fruit: `
    coral circle -5 -11 4
    leaf circle 3 -12 4.5
    clay M-13-10H13L9 3H-9z
    wood/1.5 M-12-5H12`,
  parcel: `
    clay rect -12 -14 24 17 1.5
    sun rect -3 -14 6 17`,

  // ---- parts of the scenes ----
  drop: `
    #5CC1E0 M0-14C8-3 10 2 10 6a10 10 0 0 1-20 0C-10 2-8-3 0-14z`,
  can: `
    sun rect -8 -19 16 19 3
    night rect -5 -23 5 5 1
    sun/2.5 M1-20V-23H6V-18
    dark/1.8 M-4-5L4-14M4-5L-4-14`,
  book: `
    white M0 4C-14-5-30-5-44 1v-34c14-6 30-6 44 3z
    #FBF1DF M0 4C14-5 30-5 44 1v-34c-14-6-30-6-44 3z
    #D5C7AC/1.8 M-36-24q14-4 28 2M-36-16q14-4 28 2M-36-8q14-4 28 2M36-24q-14-4-28 2M36-16q-14-4-28 2M36-8q-14-4-28 2
    #1F7F78/5 M-44 2C-30-4-14-4 0 5C14-4 30-4 44 2`,
  rug: `
    second M-68-12H68L85 10H-85z
    sun/1.8 M-63-7H63M-75 5H75`,
  bowl: `
    white M-31 0h62q-6 20-18 21h-26q-12-1-18-21z
    dark M8 21Q16 14 18 0H31q-6 20-18 21z`,
  cross: `
    coral M-4.5-13h9v26h-9zM-13-4.5h26v9h-26z`,
  wheel: `
    night circle 0 0 15
    stone circle 0 0 6.5`,
  lamb: `
    #3B3A46/4 M-14-14V-1M-5-13V-1M10-13V-1M18-14V-1
    white circle -16 -26 11
    white circle -6 -33 12
    white circle 8 -34 12
    white circle 19 -27 11
    white circle -2 -22 13
    white circle 11 -21 12
    dark M-24-20Q0 0 28-20Q20-8 2-8T-24-20z
    #3B3A46 M24-40Q38-42 41-30Q40-20 31-21Q23-26 24-40zM25-38L16-35L23-31z
    white circle 34 -32 1.5`,
  plant: `
    earth M-24 3Q0-14 24 3z
    #4E9A62/4.5 M0-4V-44
    #5FB374 M0-14Q-22-14-24-34Q-2-34 0-14zM0-22Q22-22 24-42Q2-42 0-22z
    coral circle 0 -50 8.5
    #4E9A62 M-6-56Q0-62 6-56Q0-52-6-56z`,
  hand: `
    #C9875A M-4 0C-40 4-66-10-72-40C-66-48-58-42-54-34L-36-22C-44-32-44-42-37-45C-24-38-6-26-4 0z
    #A96B42/2 M-36-22L-24-14
    blue M-34 2Q-54-2-64-16L-74 6L-44 14z`,
  heart: `
    accent M0 0C-34-24-38-52-20-60C-8-65 0-54 0-48C0-54 8-65 20-60C38-52 34-24 0 0z`,
  shelf: `
    white rect -44 -4 88 5 1
    accent M-38-30h8v26h-8zM-20-34h8v30h-8z
    second M-29-26h8v22h-8z
    sun M-11-28h7v24h-7z
    clay M12-4L9-18H31L28-4z
    leaf M20-18Q4-22 8-38Q20-34 20-18Q20-38 32-40Q36-24 20-18z`,

  // ---- what is given for ----
  well: `
    wood M-34-112h7v76h-7zM27-112h7v76h-7z
    wood/6 M-32-92H32
    #E8D6B0/2 M0-92V-60
    sun M-9-62H9L6-44H-6z
    wood/1.8 M-9-61a9 9 0 0 1 18 0
    accent M-58-108L0-146L58-108z
    dark M0-146L58-108H12z
    white rect -60 -110 120 5 2
    #CBB9A6 M-44-42H44L40 0H-40z
    dark M14-42H44L40 0H14z
    #A8947F/1.8 M-42-28H42M-41-14H41M-20-42V-28M8-42V-28M-30-28V-14M-4-28V-14M24-28V-14M-18-14V0M10-14V0
    #E9DCCB rect -49 -48 98 9 4`,
  pump: `
    #D8CDBF rect -44 -7 98 7 3
    metal/6 M0-90L-40-104
    sun circle -42 -105 4.5
    accent rect -9 -84 18 78 3
    dark M2-6V-84H9V-6z
    accent rect -13 -92 26 12 4
    metal rect -14 -14 28 8 2
    metal/8 M6-66H30V-56
    #8ED8EC M26-52H34L33-26H27z
    @can 30 0`,
  tap: `
    metal/5 M-46 0L-38-92M18 0L10-92M-44-20L12-70M16-20L-40-70
    accent rect -58 -148 88 54 10
    dark M4-94V-148H20Q30-148 30-138V-104Q30-94 20-94z
    second rect -62 -152 96 8 4
    @drop -14 -118 1.1
    metal/5 M18-104H52V-46
    #D8CDBF rect 46 -44 12 44 2
    night/5 M52-40H66V-34
    @drop 66 -26 0.5
    @can 68 0
    @can 34 0`,
  solar: `
    metal/6 M-52 0V-48M14 0V-48
    #24508C M-86-40L-68-92H-12L-30-40zM-20-40L-2-92H54L36-40z
    #7FB6E0/1.8 M-80-57H-24M-74-75H-18M-67-40L-49-92M-48-40L-30-92M-14-57H42M-8-75H48M-1-40L17-92M18-40L36-92
    accent rect 56 -64 34 64 6
    dark M76 0V-64H84Q90-64 90-58V-6Q90 0 84 0z
    @drop 73 -32
    metal/4 M56-10H44V-4
    @can 42 0`,
  school: `
    #FFF3DA rect -92 -62 184 62
    dark M66 0V-62H92V0z
    accent M-102-58L-88-84H88L102-58z
    dark M34-58V-84H88L102-58z
    #FFFBF0 rect -30 -88 60 88
    second M-40-84L0-116L40-84z
    dark M0-116L40-84H10z
    white circle 0 -92 8
    night/1.8 M0-96V-92H3.5
    accent M-11 0V-36Q0-52 11-36V0z
    sun rect -20 -70 40 10 2
    glass M-84-46h20v22h-20zM-58-46h20v22h-20zM38-46h20v22h-20zM64-46h20v22h-20z
    white/1.8 M-74-46V-24M-84-35H-64M-48-46V-24M-58-35H-38M48-46V-24M38-35H58M74-46V-24M64-35H84
    wood/3 M0-114V-158
    second M1-158Q14-164 24-158T44-158V-140Q34-134 24-140T1-140z`,
  reading: `
    accent rect -44 -14 88 14 3
    cream rect -40 -11 80 8 1
    second rect -36 -28 78 14 3
    cream rect -32 -25 74 8 1
    sun rect -40 -42 76 14 3
    cream rect -36 -39 72 8 1
    @book 0 -52 1.05
    coral circle 58 -11 11
    leaf M58-21Q62-30 70-28Q68-20 58-21z`,
  bag: `
    accent/6 M-14-88a14 13 0 0 1 28 0
    accent rect -36 -90 72 90 18
    dark M14 0V-90H18Q36-90 36-72V-14Q36 0 22 0z
    second rect -26 -42 52 36 8
    white/2 M-26-30H26
    sun rect -5 -34 10 10 2
    sun/4 M-24-64H24
    sun rect 42 -42 12 42 1
    #FFE9C9 M42-42L48-54L54-42z
    coral rect 42 -6 12 6 1
    mint rect -56 -30 16 30 2
    white/2 M-52-24H-44`,
  quran: `
    @rug 0 0
    wood/10 M-36 0L30-58M36 0L-30-58
    #A9744E/4 M-36 0L30-58
    @book 0 -52 1.25
    sun/4 M0-108V-118M-26-104L-31-113M26-104L31-113`,
  clinic: `
    white rect -80 -84 160 84
    dark M46 0V-84H80V0z
    coral rect -86 -94 172 13 4
    dark M46-81V-94H82Q86-94 86-90V-81z
    glass rect -24 -44 48 44 2
    white/3 M0-44V0
    coral rect -32 -52 64 8 3
    glass M-68-66h26v22h-26zM-68-34h26v22h-26zM42-66h26v22h-26zM42-34h26v22h-26z
    white circle 0 -106 24
    #FDE3E5 circle 0 -106 20
    @cross 0 -106`,
  medicine: `
    #A33C48/5 M-14-66V-76Q-14-80-8-80H8Q14-80 14-76V-66
    coral rect -42 -66 84 66 9
    dark M16 0V-66H33Q42-66 42-57V-9Q42 0 33 0z
    white circle 0 -33 21
    @cross 0 -33
    #B9713B rect 48 -40 18 40 4
    white M50-49h14v10h-14zM48-28h18v16h-18z
    mint rect -66 -30 19 30 4
    white M-65-38h17v9h-17zM-66-20h19v11h-19z`,
  wheelchair: `
    steel/5 M-26-66H-18V-26H18L28-6H36M-22-44H8
    second rect -20 -28 40 7 3
    #9AA6B5/1.5 M-4-44V-4M-24-24H16M-18-38L10-10M-18-10L10-38
    night/5 M-26-24a22 22 0 1 1 44 0a22 22 0 1 1-44 0z
    stone circle -4 -24 4
    @wheel 28 -7 0.47`,
  tent: `
    #EAD9BB M-6 0L30-72L78 0z
    #D5BF98 M30-72L78 0H102L64-66z
    #FFF8EA M-86 0L-22-104L42 0z
    #E6D2AE M-22-104L42 0H74L16-96z
    opening M-46 0L-22-62L2 0z
    #FFF8EA/2 M-22-62V0
    wood/3.5 M-22-104V-122M-86 0L-98 4M74 0L86 4
    berry M-20-122H4L-3-115L4-108H-20z`,
  basket: `
    #F7EBD3 M-44-46V-90Q-44-98-34-98H-18Q-8-98-8-90V-46z
    berry/4 M-42-88H-10
    leaf circle -26 -72 8
    sun rect -4 -84 20 40 4
    wood rect 1 -94 10 11 2
    white rect -4 -70 20 14
    coral circle 28 -56 12
    leaf circle 46 -54 11
    #6BB27F M22-62Q30-90 50-92Q38-78 36-60z
    clay M-64-50H64L54 0H-54z
    dark M20-50H64L54 0H20z
    #B0744B/3 M-60-34H60M-58-17H58M-34-48L-30-2M0-48V-2M34-48L30-2
    #C58255 rect -68 -56 136 11 5
    @heart 0 -12 0.42`,
  iftar: `
    @rug 0 0 1.04
    #F6DFA2 M-29-22a29 20 0 0 1 58 0z
    coral circle -12 -36 5
    #C9733F circle 4 -40 5
    leaf circle 15 -35 4.5
    @bowl 0 -22
    #7A4328 M-65-10a13 10 0 0 1 26 0z
    @bowl -52 -10 0.48
    #BFE4EE rect 38 -26 10 20 2
    coral rect 52 -24 10 18 2
    white/2.5 M-10-54q-5-7 0-13t0-12M10-54q-5-7 0-13t0-12`,
  sheep: `
    @lamb -36 -14 0.9
    @lamb 46 -12 -0.8
    @lamb 0 2 1.35`,
  cattle: `
    #E4DACD/7 M-28-28V-2M20-28V-2
    #FFF9F0/7 M-40-30V-2M32-30V-2
    #3B2A26/7 M-40-3h.1M-28-3h.1M20-3h.1M32-3h.1
    #F3C6B4 M2-25Q10-14 20-25z
    #FFF9F0 M-50-62Q-50-70-40-70H30Q44-70 42-52Q40-24 26-24H-38Q-52-24-50-62z
    #A8643F M-36-70H-12Q-8-50-22-46Q-38-48-36-70zM6-24Q2-42 18-42Q30-38 26-24z
    dark M-49-40Q0-26 41-42Q38-24 26-24H-38Q-48-24-49-40z
    #FFF9F0/3 M-49-62Q-58-50-55-34
    #A8643F circle -55 -32 3.5
    #D9B98F/4 M46-86Q40-96 46-101M62-86Q70-96 64-101
    #FFF9F0 M34-72L44-88Q58-94 66-84Q70-68 66-58Q56-52 48-58L36-52z
    #F3C6B4 M54-64Q62-70 69-66Q70-56 62-54Q54-54 54-64z
    #A8643F M45-84L30-88L40-77z
    #2C1F1A circle 57 -77 2.2`,
  sewing: `
    #7A4E35 M-58-34h8v34h-8zM52-34h8v34h-8z
    wood rect -68 -42 138 9 3
    night rect -42 -54 92 12 4
    accent M-36-54V-62H20V-86H-26Q-36-86-36-94Q-36-102-26-102H34Q46-102 46-90V-54z
    dark M30-54V-102H34Q46-102 46-90V-54z
    stone/3.5 M-28-86V-60
    sun circle 52 -78 10
    wood circle 52 -78 4
    sun rect -6 -116 11 14 2
    white/3 M-24-94H12
    second M-46-42C-40-58-20-60-4-58C14-56 4-44 20-42C12-36 8-20-4-16C-22-10-26-28-46-30z
    dark M-4-58C14-56 4-44 20-42C12-36 8-20-4-16C4-30-10-40-4-58z`,
  farm: `
    @plant -62 0
    @plant -22 0
    @plant 22 0
    @plant 62 0`,
  truck: `
    white rect -92 -92 118 74 5
    accent rect -92 -40 118 12
    dark M2-18V-92H21Q26-92 26-87V-18z
    @heart -34 -48 0.62
    second M30-66H62Q66-66 68-63L86-42V-18H30z
    #DDF3F8 M40-58H60L75-40H40z
    lamp rect 80 -34 8 6 2
    night rect -96 -22 184 7 3
    @wheel -62 -15
    @wheel 58 -15`,
  winter: `
    accent M-30 0V-54Q-30-78 0-78T30-54V0z
    accent M-30-58L-48-16L-34-10L-26-30zM30-58L48-16L34-10L26-30z
    dark M6 0V-78Q30-76 30-54V0zM30-58L48-16L34-10L26-30z
    white/3 M0-72V0
    sun circle 6 -48 2.5
    sun circle 6 -32 2.5
    sun circle 6 -16 2.5
    second M-24-80Q0-62 24-80V-66Q0-48-24-66zM-16-66h12v36h-12zM-48-18h14v9h-14zM34-18h14v9h-14z
    second/2 M-14-30V-25M-10-30V-25M-6-30V-25`,
  hands: `
    @heart 0 -50
    @hand 0 0
    @hand 0 0 -1`,
  market: `
    wood M-64-92h6v92h-6zM58-92h6v92h-6z
    #C98A5B rect -68 -38 136 38 3
    #A96C42/2 M-66-24H66M-66-10H66
    coral circle -54 -43 9
    sun circle -34 -44 9
    leaf circle -14 -43 9
    #7A5AA6 circle 8 -44 9
    sun circle 30 -43 9
    coral circle 52 -44 9
    night rect -77 -113 154 8 3
    accent M-75-108h25v20a12.5 10 0 0 1-25 0zM-25-108h25v20a12.5 10 0 0 1-25 0zM25-108h25v20a12.5 10 0 0 1-25 0z
    white M-50-108h25v20a12.5 10 0 0 1-25 0zM0-108h25v20a12.5 10 0 0 1-25 0zM50-108h25v20a12.5 10 0 0 1-25 0z`,
  grove: `
    @palm -46 0 0.7
    @palm 46 0 -0.8
    earth M-28 3Q0-16 28 3z
    @palm 0 0 1.4
    #C8722F M6-128Q-8-120-6-104Q2-100 8-112zM18-128Q32-120 30-104Q22-100 16-112z`,
  lantern: `
    sun/3.5 M0-122a6 6 0 1 1 .1 0
    sun M-14-104Q0-124 14-104z
    accent M-28-88L-14-104H14L28-88z
    lamp M-28-88H28L20-26H-20z
    accent/4.5 M-28-88L-20-26M28-88L20-26M-10-88L-7-26M10-88L7-26
    white M0-72L9-57L0-42L-9-57z
    sun M-30-92h60v8h-60zM-24-30h48v8h-48z
    accent M-20-22H20L28-4H-28z
    sun rect -32 -6 64 6 3`,
  savings: `
    #D3EAF0 M-38-10V-58Q-38-72-28-76H28Q38-72 38-58V-10Q38 0 28 0H-28Q-38 0-38-10z
    #A9D3DF/2 M-38-10V-58Q-38-72-28-76H28Q38-72 38-58V-10Q38 0 28 0H-28Q-38 0-38-10z
    sun circle -20 -12 10
    #E39A1B circle 2 -11 10
    sun circle 23 -13 10
    #E39A1B circle -10 -30 10
    sun circle 13 -31 10
    sun circle -26 -32 9
    accent rect -32 -86 64 12 4
    night rect -11 -86 22 3 1
    @coin 0 -104
    white/3 M-30-58V-46`,
  coin: `
    #E39A1B circle 0 0 13
    sun circle 0 -1 11
    @heart 0 7 0.24`,
  zakat: `
    night rect -52 -98 62 98 9
    #BFE4EE rect -43 -88 44 20 3
    night/3 M-12-78H-6M-9-83V-73
    white M-43-58h11v11h-11zM-26-58h11v11h-11zM-43-40h11v11h-11zM-26-40h11v11h-11zM-43-22h11v11h-11zM-26-22h11v11h-11z
    coral M-9-58h10v11h-10z
    mint M-9-40h10v29h-10z
    #E39A1B M20-10h44v10h-44zM20-32h44v10h-44z
    sun M24-21h44v10h-44zM22-43h44v10h-44z
    @coin 44 -60`,
  memory: `
    earth M-34 3Q0-16 34 3z
    wood/8 M0 0V-52
    wood/5 M0-34L-20-58M0-28L20-54
    #5FA777 M0-32C-50-64-58-100-34-114C-16-123 0-110 0-98C0-110 16-123 34-114C58-100 50-64 0-32z
    dark M0-32C50-64 58-100 34-114C42-92 30-62 0-32z
    @heart -22 -78 0.26
    @heart 20 -84 0.26
    @heart 0 -56 0.26`,
  clothes: `
    metal/3 M-3-112a5 5 0 1 1 5 5V-102L-24-92M2-102L28-92
    accent M-17-98L-42-86L-58-58L-42-50L-34-62V-30H34V-62L42-50L58-58L42-86L17-98Q0-82-17-98z
    dark M17-98L42-86L58-58L42-50L34-62V-30H16z
    white/3 M-17-98Q0-78 17-98
    clay M-56-46H56L48 0H-48z
    dark M18-46H56L48 0H18z
    #C58255 rect -60 -52 120 10 3
    @heart 0 -8 0.44`,
  present: `
    accent rect -44 -60 88 60 4
    dark M16 0V-60H44V0z
    second rect -50 -76 100 22 4
    sun rect -9 -76 18 76
    sun M0-76C-14-108-42-106-38-88C-36-78-16-76 0-76zM0-76C14-108 42-106 38-88C36-78 16-76 0-76z
    #E39A1B M-4-78C-14-94-28-96-28-88C-27-82-14-79-4-78zM4-78C14-94 28-96 28-88C27-82 14-79 4-78z
    #FFE0A0 circle 0 -78 7`,
} satisfies Record<string, string>;

export type DrawingName = keyof typeof drawings;
