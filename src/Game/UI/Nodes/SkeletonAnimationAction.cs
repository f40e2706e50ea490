/*
 * Builds tween sequences aimed at a figure, on real time unless told otherwise.
 */
namespace Game.UI;

public static class SkeletonAnimationAction
{
    /// <param name="setUpdate">True for real time.</param>
    public static TweenSequence createSequence(SkeletonAnimation sa, bool setUpdate = true) =>
        new() { Target = sa, Clock = setUpdate ? Clock.Real : Clock.Game };
}
