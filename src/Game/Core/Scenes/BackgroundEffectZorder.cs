namespace Game.Core;

/// <summary>Drawing order of the effects in the background.</summary>
public static class BackgroundEffectZorder
{
    public const int Moon = 10;
}
