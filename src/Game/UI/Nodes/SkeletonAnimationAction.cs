namespace Game.UI;

public static class SkeletonAnimationAction
{
    /// <param name="setUpdate">Counts real time.</param>
    public static TweenSequence createSequence(SkeletonAnimation sa, bool setUpdate = true) =>
        new() { Target = sa, Clock = setUpdate ? Clock.Real : Clock.Game };
}
