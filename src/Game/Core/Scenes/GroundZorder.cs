namespace Game.Core;

/// <summary>Drawing order on the layers of the ground. Warnings cover everything else there.</summary>
public static partial class GroundZorder
{
    public const int Stone = -2;
    public const int Moon = 3;
    public const int Ripple = 4;
    public const int SkillEmblem = 6;
    public const int WarningBg = 1000;
    public const int WarningBar = 1001;
}
