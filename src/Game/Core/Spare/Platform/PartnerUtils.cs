namespace Game.Core;

/// <summary>The publisher of this build.</summary>
public static class PartnerUtils
{
    public const PartnerType partnerType = PartnerType.None;
}
