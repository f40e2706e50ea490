/*
 * Binds HeroConfig, HeroData and HeroConfigRoot together through SimpleDataRoot, adding nothing
 * itself.
 */
using Game.Data;

namespace Game.Battle.Heroes;

public sealed class HeroDataRoot : SimpleDataRoot<HeroConfig, HeroData, HeroConfigRoot>;
