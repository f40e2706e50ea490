/*
 * Gives two attacks their own settings types, adding nothing to the bases.
 */
namespace Game.Battle;

public sealed class Foe29Attack1Config : OneBulletConfig;

public sealed class Foe29Attack2Config : ShotSeriesConfig;
