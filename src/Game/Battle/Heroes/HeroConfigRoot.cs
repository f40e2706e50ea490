/*
 * Closes SimpleConfigRoot over HeroConfig; its behaviour is all inherited.
 */
using Game.Data;

namespace Game.Battle.Heroes;

public sealed class HeroConfigRoot : SimpleConfigRoot<HeroConfig>;
