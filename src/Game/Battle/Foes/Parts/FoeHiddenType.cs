/*
 * Holds the choices as text rather than as an enum, so code that picks a place matches these exact
 * strings; a changed value no longer matches text that spells the old one.
 */
namespace Game.Battle;

/// <summary>How a place on the field is chosen.</summary>
public static class FoeHiddenType
{
    public const string Random = "random";
    public const string Sequence = "sequence";
    public const string Balance = "balance";
    public const string EdgeAway = "edgeAway";
    public const string BalanceSide = "balanceSide";
    public const string NoFoeSide = "noFoeSide";
    public const string TargetSide = "targetSide";
    public const string MoreFoeSide = "moreFoeSide";
    public const string TargetBase = "targetBase";
    public const string Front = "front";
    public const string Back = "back";
}
