/*
 * Closes the generic config root over HeroConfig and adds no members.
 */
namespace Game.Battle;

public sealed class HeroConfigRoot : SimpleConfigRoot<HeroConfig>;
