/*
 * Adds state names for hit reactions; note that the text of HitFloatDrop is hitFloatDown.
 */
namespace Game.Battle;

partial class State
{
    public const string HitFlyOver = "hitFlyOver";
    public const string HitFloatPrepare = "hitFloatPrepare";
    public const string HitFloatDrop = "hitFloatDown";
    public const string HitFloatOver = "hitFloatOver";
}
