/*
 * Closes the generic data root over the hero's config, data and config root.
 */
namespace Game.Battle;

public sealed class HeroDataRoot : SimpleDataRoot<HeroConfig, HeroData, HeroConfigRoot>;
