/*
 * Gives the settings of TwoSeriesConfig a type for this attack, without adding any.
 */
namespace Game.Battle;

public sealed class Foe5Attack1Config : TwoSeriesConfig;
