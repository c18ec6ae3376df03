/** 106 towns: one branch of each shop per town makes more than 9,999 shops. */
export const towns: readonly string[] =
  `Aix Albi Amiens Angers Annecy Antibes Anvers Arles Arras Auch Aurillac Auxerre Avignon Bastia
Bayonne Beaune Beauvais Belfort Besançon Béziers Biarritz Blois Bordeaux Bourges Brest Briançon
Brive Bruges Bruxelles Caen Cahors Calais Cannes Carcassonne Castres Chambéry Chartres Cherbourg
Cholet Clermont Colmar Compiègne Dax Dieppe Dijon Dole Douai Dunkerque Épinal Évian Évreux Foix
Gand Gap Grenoble Laon Laval Lens Liège Lille Limoges Lorient Lourdes Louvain Lyon Mâcon Marseille
Melun Metz Millau Mons Montpellier Mulhouse Namur Nancy Nantes Narbonne Nevers Nice Nîmes Niort
Orange Orléans Ostende Paris Pau Périgueux Perpignan Poitiers Quimper Reims Rennes Roanne Rodez
Rouen Royan Saumur Sète Strasbourg Tarbes Toulon Toulouse Tours Troyes Valence Vannes`.split(/\s+/);
