namespace Game.Core;

/// <summary>What covers what among the effects of the background.</summary>
public static class BackgroundEffectZorder
{
    public const int Moon = 10;
}
